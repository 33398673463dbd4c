import { Column } from '@/design-system/layout';
import { MarketingPreference, MarketingTopic, PartnerList } from '@/features/account/consents';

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
      <MarketingTopic
        labelFontGroup="whisk"
        testID="new-homes-checkbox"
        label="Tell me first about new homes"
        accessibilityLabel="Accept new homes marketing preference"
        description="Updates on new build properties in your search area from new build developers"
        value={choices.newHomesConsent}
        onValueChange={(newHomesConsent) => onChange({ newHomesConsent })}
      />
      <MarketingTopic
        labelFontGroup="whisk"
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
