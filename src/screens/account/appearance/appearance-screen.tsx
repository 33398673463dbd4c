/*
 * Lets the user pick light, dark or system appearance. The stored theme gives the row marked at
 * first; a choice then goes both to local state, which moves the mark, and to the theme.
 */
import { useState } from 'react';

import { Column } from '@/design-system/layout';
import { RadioList } from '@/design-system/radio-button';
import { Text } from '@/design-system/text';
import { getThemeConfig, useSetTheme, type ThemePreference } from '@/design-system/theme';

import { Page } from '../page';

const APPEARANCE_OPTIONS: { label: string; value: ThemePreference; testID: string }[] = [
  { label: 'Light', value: 'light', testID: 'appearance-screen-row-light' },
  { label: 'Dark', value: 'dark', testID: 'appearance-screen-row-dark' },
  { label: 'System', value: 'system', testID: 'appearance-screen-row-system' },
];

export function AppearanceScreen() {
  const setTheme = useSetTheme();
  // Read once, when the screen mounts. With no stored configuration, light is marked.
  const [selected, setSelected] = useState(() => getThemeConfig()?.preferredTheme ?? 'light');

  function select(preference: ThemePreference) {
    // The stored theme is not read again while the screen is open, so without this the mark would
    // stay on the old row.
    setSelected(preference);
    setTheme(preference);
  }

  return (
    <Page testID="appearance-screen">
      <Column testID="appearance-screen-radio-group" gap="S300">
        <Text>
          {
            "Choose how Quarvo looks to you. Select System to follow your device's appearance setting automatically."
          }
        </Text>
        <RadioList question="Appearance" options={APPEARANCE_OPTIONS} value={selected} onSelect={select} />
      </Column>
    </Page>
  );
}
