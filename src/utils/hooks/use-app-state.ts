/*
 * Follows the platform's app state with one listener for each mounted caller, which renders again
 * with the new state. The callbacks are read through `useLatest` at each event, so a caller may
 * pass new ones at every render without a new subscription.
 */
import { useEffect, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { useLatest } from './use-latest';

type AppStateCallbacks = {
  onChange?: (state: AppStateStatus) => void;
  onForeground?: () => void;
  onBackground?: () => void;
};

export function useAppState(callbacks: AppStateCallbacks = {}): AppStateStatus {
  const [appState, setAppState] = useState(AppState.currentState);
  const latestCallbacks = useLatest(callbacks);

  useEffect(() => {
    // A plain variable, so that each event is compared with the one before it even if no render
    // came between.
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      const { onChange, onForeground, onBackground } = latestCallbacks.current;
      // Only a step into or out of "active" counts: "inactive" followed by "background" calls
      // `onBackground` once.
      if (next === 'active' && previous !== 'active') onForeground?.();
      else if (previous === 'active' && (next === 'inactive' || next === 'background')) onBackground?.();
      previous = next;
      setAppState(next);
      onChange?.(next);
    });
    return () => subscription.remove();
  }, [latestCallbacks]);

  return appState;
}
