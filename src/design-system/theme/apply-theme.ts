import { UnistylesRuntime } from 'react-native-unistyles';

import type { AppTheme } from '@/design-system/tokens';
import { setSystemUIBackgroundColor } from '@/platform/system/system-ui';

import { themes, type ThemeName } from './themes';

/** Themes what no style sheet reaches. */
function setImperativeTheming(theme: AppTheme) {
  setSystemUIBackgroundColor(theme.colors.background);
}

export function applyTheme(name: ThemeName) {
  UnistylesRuntime.setTheme(name);
  setImperativeTheming(themes[name]);
}
