import { UnistylesRuntime } from 'react-native-unistyles';

import { setSystemUIBackgroundColor, setSystemUIColorScheme } from '@/platform/system/system-ui';

import { resolveThemeName, type ThemePreference } from './theme-config';
import { themes } from './themes';

export function applyTheme(preference: ThemePreference | undefined) {
  const name = resolveThemeName(preference, UnistylesRuntime.colorScheme);
  UnistylesRuntime.setTheme(name);

  // What no style sheet reaches.
  setSystemUIBackgroundColor(themes[name].colors.background);
  setSystemUIColorScheme(preference === 'system' ? 'unspecified' : name);
}
