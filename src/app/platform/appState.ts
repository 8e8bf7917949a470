import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

/** Whether the app is in the foreground ("active"), behind another one or on its way there. */
export const appState = {
  getCurrent: (): AppStateStatus => AppState.currentState,
  subscribe: (listener: (state: AppStateStatus) => void): (() => void) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription?.remove();
  },
};
