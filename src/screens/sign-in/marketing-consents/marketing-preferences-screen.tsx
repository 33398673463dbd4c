import { useState } from 'react';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { TermsAndPolicy } from '@/features/account/consents';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';

import { QuestionPage } from '../components/question-page';
import { MarketingPreferencesForm } from './components/marketing-preferences-form';
import { PREFERENCES_SCREEN_TAXONOMY, useUpdateConsents, type Choices } from './consent-hooks';

const MARKETING_PREFERENCES_TEST_ID = {
  screen: 'marketing-preferences-screen',
  form: 'marketing-preferences-form',
  termsAndPolicy: 'marketing-preferences-terms-and-policy',
} as const;

const NOTHING_TICKED: Choices = { newHomesConsent: false, partnerOffersConsent: false, softOptIn: false };

/** Asks a user who has just registered which marketing they want. */
export function MarketingPreferencesScreen({ route }: ScreenProps<typeof SCREEN.MARKETING_PREFERENCES>) {
  const { hasMyHomeProperty, showFirstPartyOptIn = false } = route.params;
  useAnalytics({ eventName: 'Viewed Page', taxonomy: PREFERENCES_SCREEN_TAXONOMY });

  const [choices, setChoices] = useState(NOTHING_TICKED);
  const { save, isSaving, failure } = useUpdateConsents(showFirstPartyOptIn, hasMyHomeProperty);

  return (
    <QuestionPage
      testID={MARKETING_PREFERENCES_TEST_ID.screen}
      footer={
        <>
          <ErrorLine fontFamily="bodySemiBold" message={failure} typed={choices} />
          <Button testID="continue-button" loading={isSaving} onPress={() => save(choices)}>
            Continue
          </Button>
        </>
      }
    >
      <Column gap="S500">
        <Text role="heading" fontFamily="bodySemiBold" fontGroup="plate">
          Great, you have registered!
        </Text>
        <MarketingPreferencesForm
          testID={MARKETING_PREFERENCES_TEST_ID.form}
          choices={choices}
          showFirstPartyOptIn={showFirstPartyOptIn}
          onChange={(change) => setChoices((current) => ({ ...current, ...change }))}
        />
        <TermsAndPolicy testID={MARKETING_PREFERENCES_TEST_ID.termsAndPolicy} />
      </Column>
    </QuestionPage>
  );
}
