import { useEffect } from 'react';

import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { getThemeConfig, setThemeConfig } from './theme-config';

export function useIsDarkModeEnabled() {
  const isEnabled = useIsFlagOn(AmplitudeFlag.DARK_MODE);

  useEffect(() => {
    setThemeConfig({ isEnabled, preferredTheme: getThemeConfig()?.preferredTheme ?? 'light' });
  }, [isEnabled]);

  return isEnabled;
}
