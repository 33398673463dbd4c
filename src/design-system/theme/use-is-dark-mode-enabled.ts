import { useEffect } from 'react';

import { AmplitudeFlag, useFlag } from '@/services/flags';

import { getThemeConfig, setThemeConfig } from './theme-config';

export function useIsDarkModeEnabled() {
  const isEnabled = useFlag(AmplitudeFlag.DARK_MODE).value === 'on';

  useEffect(() => {
    setThemeConfig({ isEnabled, preferredTheme: getThemeConfig()?.preferredTheme ?? 'light' });
  }, [isEnabled]);

  return isEnabled;
}
