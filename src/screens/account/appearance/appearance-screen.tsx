import { useState } from 'react';

import { Column } from '@/design-system/layout';
import { RadioButton, RadioButtonGroup } from '@/design-system/radio-button';
import { Text } from '@/design-system/text';
import { getThemeConfig, useSetTheme, type ThemePreference } from '@/design-system/theme';
import { space } from '@/design-system/tokens';

import { Page } from '../page';

const APPEARANCE_OPTIONS: { label: string; value: ThemePreference }[] = [
  { label: 'Light', value: 'light' },
  { label: 'Dark', value: 'dark' },
  { label: 'System', value: 'system' },
];

const OPTION_SPACING = { marginVertical: space.S300 };

export function AppearanceScreen() {
  const setTheme = useSetTheme();
  const [selected, setSelected] = useState(() => getThemeConfig()?.preferredTheme ?? 'light');

  function select(preference: ThemePreference) {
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
        <RadioButtonGroup value={selected} onSelect={select} accessibilityLabel="Appearance">
          {APPEARANCE_OPTIONS.map(({ label, value }) => (
            <RadioButton
              key={value}
              label={label}
              value={value}
              testID={`appearance-screen-row-${value}`}
              style={OPTION_SPACING}
            />
          ))}
        </RadioButtonGroup>
      </Column>
    </Page>
  );
}
