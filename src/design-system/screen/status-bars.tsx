import { StatusBar, type StatusBarProps } from 'react-native';

import { useTheme } from '@/design-system/theme';
import { useIsOnShow } from '@/utils/hooks';

/** A status bar that contrasts with the active theme, unless it is given a style. */
export function ThemedStatusBar({ barStyle, ...props }: StatusBarProps) {
  const { isDark } = useTheme();
  return <StatusBar {...props} barStyle={barStyle ?? (isDark ? 'light-content' : 'dark-content')} />;
}

/** Covered screens stay mounted, so only the focused one may have a say. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  return useIsOnShow() ? <ThemedStatusBar {...props} /> : null;
}
