import { useState } from 'react';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { TermsAndPolicy } from '@/features/account/consents';
import type { SCREEN, ScreenProps } from '@/navigation';
import { ANALYTICS_EVENT, trackEvent, useAnalytics } from '@/services/analytics';
import { useSingleRun } from '@/utils/hooks';

import { QuestionPage } from '../components/question-page';
import { MarketingPreferencesForm } from './components/marketing-preferences-form';
import { useNavigateAfterConsentUpdate, useUpdateConsents, type Choices } from './consent-hooks';

const MARKETING_PREFERENCES_TEST_ID = {
  screen: 'marketing-preferences-screen',
  form: 'marketing-preferences-form',
  termsAndPolicy: 'marketing-preferences-terms-and-policy',
} as const;

const PREFERENCES_SCREEN_TAXONOMY = { screen: 'marketingPreferences', activity: 'marketing_preferences' };

const NOTHING_TICKED: Choices = { newHomesConsent: false, partnerOffersConsent: false, softOptIn: false };

/** Asks a user who has just registered which marketing they want. */
export function MarketingPreferencesScreen({ route }: ScreenProps<typeof SCREEN.MARKETING_PREFERENCES>) {
  const { hasMyHomeProperty, showFirstPartyOptIn = false } = route.params;
  useAnalytics({ eventName: ANALYTICS_EVENT.viewedPageCaps, taxonomy: PREFERENCES_SCREEN_TAXONOMY });

  const [choices, setChoices] = useState(NOTHING_TICKED);
  const { updateConsents, status } = useUpdateConsents(showFirstPartyOptIn);
  const { navigateAfterConsentUpdate } = useNavigateAfterConsentUpdate();

  const submit = useSingleRun(async () => {
    trackEvent({ eventName: 'Marketing Preferences Submission', taxonomy: PREFERENCES_SCREEN_TAXONOMY });
    if (await updateConsents(choices)) navigateAfterConsentUpdate(hasMyHomeProperty);
  });

  return (
    <QuestionPage
      testID={MARKETING_PREFERENCES_TEST_ID.screen}
      footer={
        <>
          {status === 'error' && (
            <ErrorLine fontFamily="bodySemiBold" message="Something went wrong. Please try again." />
          )}
          <Button testID="continue-button" loading={status === 'in-progress'} onPress={submit}>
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
          onChange={(change) => setChoices((now) => ({ ...now, ...change }))}
        />
        <TermsAndPolicy testID={MARKETING_PREFERENCES_TEST_ID.termsAndPolicy} />
      </Column>
    </QuestionPage>
  );
}
