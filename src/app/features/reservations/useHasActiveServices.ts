/** Whether the app-wide sheet of active services is offered. It is not: the bar under the tabs shows them. */
export const useHasActiveServices = (): boolean => false;
