export { getThemeConfig, type ThemePreference } from './theme-config';
export { ThemeController } from './theme-controller';
export { useIsDarkModeEnabled } from './use-is-dark-mode-enabled';
export { useSetTheme } from './use-set-theme';
export { getTheme, useTheme } from './use-theme';
