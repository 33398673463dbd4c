import { useAppState } from './use-app-state';

/** Runs the callback each time the app comes back to the foreground. */
export function useOnForeground(onForeground: () => void) {
  useAppState({ onForeground });
}
