import { View } from 'react-native';

import { MarketingOptOutCheckbox } from '@/features/account/marketing-opt-out';

const MARKETING_PREFERENCE_TEST_ID = {
  checkbox: 'authentication-screen-registration-form-marketing-preference-checkbox',
} as const;

type Props = {
  /** Ticked means that the user declines, so the consent to send is the opposite. */
  marketingPreference: boolean;
  setMarketingPreference: (declines: boolean) => void;
  testID?: string;
};

/** The marketing opt-out as a new account meets it. */
export function MarketingPreference({ marketingPreference, setMarketingPreference, testID }: Props) {
  return (
    <View testID={testID}>
      <MarketingOptOutCheckbox
        testID={MARKETING_PREFERENCE_TEST_ID.checkbox}
        value={marketingPreference}
        onValueChange={setMarketingPreference}
      />
    </View>
  );
}
