import { UnistylesRuntime } from 'react-native-unistyles';

import { applyTheme } from './apply-theme';
import { getThemeConfig, resolveThemeName, setThemeConfig, type ThemePreference } from './theme-config';

function setTheme(preferredTheme: ThemePreference) {
  applyTheme(resolveThemeName(preferredTheme, UnistylesRuntime.colorScheme));
  setThemeConfig({ isEnabled: getThemeConfig()?.isEnabled ?? false, preferredTheme });
}

/** Gives the function that applies a preference at once and stores it. */
export function useSetTheme() {
  return setTheme;
}
