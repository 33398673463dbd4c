import { applyTheme } from './apply-theme';
import { getThemeConfig, setThemeConfig, type ThemePreference } from './theme-config';

function setTheme(preferredTheme: ThemePreference) {
  applyTheme(preferredTheme);
  setThemeConfig({ isEnabled: getThemeConfig()?.isEnabled ?? false, preferredTheme });
}

/** Gives the function that applies a preference at once and stores it. */
export function useSetTheme() {
  return setTheme;
}
