import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { StatusBar, type StatusBarProps } from 'react-native';

import { useTheme } from '@/design-system/theme';

/** The navigator's `useIsFocused` throws where there is none, as on the crash screen. That counts as focused. */
function useIsFocusedOrAlone() {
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

  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/** A status bar that contrasts with the active theme, unless it is given a style. */
export function ThemedStatusBar({ barStyle, ...props }: StatusBarProps) {
  const { isDark } = useTheme();
  return <StatusBar {...props} barStyle={barStyle ?? (isDark ? 'light-content' : 'dark-content')} />;
}

/** Covered screens stay mounted, so only the focused one may have a say. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocusedOrAlone() ? <ThemedStatusBar {...props} /> : null;
}
