import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

/** Whether the tab around is the open one. Provided by tab views that keep their other tabs mounted. */
export const IsTabOpenContext = createContext(true);

/** Whether the caller can be seen: no screen covers it, and its tab is open. Outside the navigator it always can. */
export function useIsOnShow(): boolean {
  const isTabOpen = use(IsTabOpenContext);
  // The navigator's `useIsFocused` throws where there is none, as in a sheet or on the crash screen.
  const navigation = use(NavigationContext);

  const subscribe = useCallback(
    (onChange: () => void) => {
      const removers = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => removers.forEach((remove) => remove?.());
    },
    [navigation],
  );
  const isFocused = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);

  return isFocused && isTabOpen;
}
