import { useEffect } from 'react';
import { useUnistyles } from 'react-native-unistyles';

import { applyTheme } from './apply-theme';
import { getThemeConfig } from './theme-config';
import { useIsDarkModeEnabled } from './use-is-dark-mode-enabled';

/** Applies the theme whenever the dark-mode flag or the device's colour scheme changes. */
export function useThemeController() {
  const isEnabled = useIsDarkModeEnabled();
  const { colorScheme } = useUnistyles().rt;

  useEffect(() => {
    applyTheme(isEnabled ? getThemeConfig()?.preferredTheme : 'light');
  }, [isEnabled, colorScheme]);
}

export function ThemeController() {
  useThemeController();
  return null;
}
