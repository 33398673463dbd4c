import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Checkbox, type CheckboxProps } from '@/design-system/checkbox';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { MarketingPreference, PartnerList } from '@/features/account/consents';

import type { Choices } from '../consent-hooks';

type Props = {
  choices: Choices;
  showFirstPartyOptIn: boolean;
  onChange: (change: Partial<Choices>) => void;
  testID: string;
};

export function MarketingPreferencesForm({ choices, showFirstPartyOptIn, onChange, testID }: Props) {
  return (
    <Column testID={testID} gap="S500">
      <Topic
        testID="new-homes-checkbox"
        label="Tell me first about new homes"
        accessibilityLabel="Accept new homes marketing preference"
        description="Updates on new build properties in your search area from new build developers"
        value={choices.newHomesConsent}
        onValueChange={(newHomesConsent) => onChange({ newHomesConsent })}
      />
      <Topic
        testID="partner-offers-checkbox"
        label="Send me money saving offers"
        accessibilityLabel="Accept partner offers marketing preference"
        description="Latest money-saving offers from Quarvo’s chosen partners"
        value={choices.partnerOffersConsent}
        onValueChange={(partnerOffersConsent) => onChange({ partnerOffersConsent })}
      />
      <PartnerList />
      {showFirstPartyOptIn && (
        <MarketingPreference
          marketingPreference={choices.softOptIn}
          setMarketingPreference={(softOptIn) => onChange({ softOptIn })}
        />
      )}
    </Column>
  );
}

function Topic({ description, ...checkbox }: CheckboxProps & { description: string }) {
  return (
    <View>
      <Checkbox labelFontGroup="whisk" {...checkbox} />
      <Text fontGroup="fork" style={styles.description}>
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create(({ sizes, space }) => ({
  // In line with the label, past the box.
  description: { marginLeft: sizes.M200 + space.S200 },
}));
