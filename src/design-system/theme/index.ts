export { getThemeConfig, getUserPreferredTheme, setThemeConfig, type ThemePreference } from './theme-config';
export { ThemeController, useThemeController } from './theme-controller';
export type { ThemeName } from './themes';
export { useIsDarkModeEnabled } from './use-is-dark-mode-enabled';
export { useSetTheme } from './use-set-theme';
export { getTheme, useTheme } from './use-theme';
