import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useLatest } from './use-latest';

/** Runs the callback each time the app comes back to the foreground. */
export function useOnForeground(onForeground: () => void): void {
  const latestCallback = useLatest(onForeground);

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && previous !== 'active') latestCallback.current();
      previous = next;
    });
    return () => subscription.remove();
  }, [latestCallback]);
}
