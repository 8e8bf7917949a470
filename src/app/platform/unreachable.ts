/** Props of a view that lies under something, or is closed: screen readers pass over it. */
export const unreachable = (isUnreachable: boolean) => ({ 'aria-hidden': isUnreachable });
