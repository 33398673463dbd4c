import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Text } from '@/design-system/text';
import { getCookieConsent, type CookieConsent } from '@/services/cookie-consent';

import { PRIVACY_SETTINGS_SCREEN_TESTID } from '../constants';
import { useSaveCookiePreference } from '../use-save-cookie-preference';
import { Preference } from './preference';

const CATEGORIES = ['necessary', 'personalised', 'advertising'] as const;

const readSelection = (): CookieConsent => ({ ...getCookieConsent(), necessary: true });

export function CookiePreferences({ isOnboardingFlow }: { isOnboardingFlow: boolean }) {
  const [selection, setSelection] = useState(readSelection);
  const { saveCookiePreference, isWaiting } = useSaveCookiePreference(isOnboardingFlow);

  const updateCookiePreference = (category: keyof CookieConsent) => (selected: boolean) =>
    setSelection((current) => ({ ...current, [category]: selected }));

  return (
    <View style={styles.block}>
      <View>
        <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold" style={styles.heading}>
          Cookie preferences
        </Text>
        {CATEGORIES.map((category) => (
          <Preference
            key={category}
            type={category}
            testID={category}
            selected={selection[category]}
            disabled={category === 'necessary'}
            onValueChanged={updateCookiePreference(category)}
          />
        ))}
      </View>
      <Button
        testID={PRIVACY_SETTINGS_SCREEN_TESTID.saveButton}
        accessibilityLabel="Save"
        accessibilityHint="Saves the privacy preferences"
        loading={isWaiting}
        onPress={() => saveCookiePreference(selection)}
      >
        Save
      </Button>
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  block: { flexGrow: 1, justifyContent: 'space-between', gap: space.S500 },
  heading: { marginBottom: space.S200 },
}));
