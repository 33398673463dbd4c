import { SystemBars } from 'react-native-edge-to-edge';

import { useTheme } from '@/design-system/theme';
import { useIsOnShow } from '@/utils/hooks';

export type BarStyle = 'light-content' | 'dark-content';

type Props = {
  barStyle?: BarStyle;
  /** Of the buttons at the foot of the screen, for what isn't in the theme's colours down there. */
  navigationBarStyle?: BarStyle;
};

/** Android's bars are clear, and what stands in them contrasts with the active theme unless it is given a style. */
export function ThemedStatusBar({ barStyle, navigationBarStyle }: Props) {
  const { isDark } = useTheme();
  const toStyle = (style: BarStyle = isDark ? 'light-content' : 'dark-content') =>
    style === 'light-content' ? 'light' : 'dark';

  return <SystemBars style={{ statusBar: toStyle(barStyle), navigationBar: toStyle(navigationBarStyle) }} />;
}

/** Covered screens stay mounted, so only the focused one may have a say. */
export function FocusAwareStatusBar(props: Props) {
  return useIsOnShow() ? <ThemedStatusBar {...props} /> : null;
}
