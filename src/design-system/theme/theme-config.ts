import { Appearance } from 'react-native';

import { getItem, setItem, storage, StorageKeys } from '@/storage';

import type { ThemeName } from './themes';

export type ThemePreference = ThemeName | 'system';

type ThemeConfig = {
  /** The dark-mode flag as last seen, so that the next start knows it before the flags arrive. */
  isEnabled: boolean;
  preferredTheme: ThemePreference;
};

export function setThemeConfig(config: ThemeConfig) {
  setItem(StorageKeys.THEME_SCHEME, config);
}

export function getThemeConfig(): ThemeConfig | null {
  const stored = storage.getString(StorageKeys.THEME_SCHEME);

  // Earlier versions stored the bare name of the theme.
  if (stored === 'dark' || stored === 'light') {
    const config: ThemeConfig = { isEnabled: false, preferredTheme: stored };
    setThemeConfig(config);
    return config;
  }
  return stored === undefined ? null : getItem<ThemeConfig>(StorageKeys.THEME_SCHEME);
}

export function resolveThemeName(
  preference: ThemePreference | undefined,
  deviceScheme: string | null | undefined,
): ThemeName {
  const scheme = preference === 'system' ? deviceScheme : preference;
  return scheme === 'dark' ? 'dark' : 'light';
}

/** The theme to start with, as the previous run left it. */
export function getUserPreferredTheme(): ThemeName {
  const config = getThemeConfig();
  return config?.isEnabled ? resolveThemeName(config.preferredTheme, Appearance.getColorScheme()) : 'light';
}
