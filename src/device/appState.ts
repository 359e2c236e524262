import { AppState, type AppStateStatus } from 'react-native';

export type ForegroundState = AppStateStatus;

export const appState = {
  current: () => AppState.currentState as ForegroundState,
  /** Returns the function that stops listening. */
  onChange(listener: (state: ForegroundState) => void) {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
