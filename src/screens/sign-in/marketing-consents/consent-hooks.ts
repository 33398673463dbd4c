import { useRef } from 'react';

import { changeConsents } from '@/features/account/newsletter-consent';
import { useSave } from '@/features/common/saving';
import type { ConsentInput } from '@/graphql';
import { navigateToHomeScreen, SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { logger } from '@/utils/logger';

export const PREFERENCES_SCREEN_TAXONOMY = {
  screen: 'marketingPreferences',
  activity: 'marketing_preferences',
};

/** The ids of this screen. The account's settings ask about the same topics under others. */
const MarketingConsentId = { NEW_HOMES: 23, PARTNER_OFFERS: 26, FIRST_PARTY: 22 } as const;

export type Choices = {
  newHomesConsent: boolean;
  partnerOffersConsent: boolean;
  /** Whether the opt-out is ticked. */
  softOptIn: boolean;
};

function toConsents(choices: Choices, showFirstPartyOptIn: boolean): ConsentInput[] {
  return [
    { id: MarketingConsentId.NEW_HOMES, agreed: choices.newHomesConsent },
    { id: MarketingConsentId.PARTNER_OFFERS, agreed: choices.partnerOffersConsent },
    ...(showFirstPartyOptIn ? [{ id: MarketingConsentId.FIRST_PARTY, agreed: !choices.softOptIn }] : []),
  ];
}

/** Leads on once the choices are stored. */
export function useUpdateConsents(showFirstPartyOptIn: boolean, hasMyHomeProperty: boolean) {
  const navigation = useAppNavigation();
  const asksForSituation = useIsFlagOn(AmplitudeFlag.MY_SITUATION);

  const stored = useRef(new Map<number, boolean>());

  return useSave(
    async (choices: Choices) => {
      trackEvent({ eventName: 'Marketing Preferences Submission', taxonomy: PREFERENCES_SCREEN_TAXONOMY });
      // Sends only what differs from the last save here, or it would undo what was changed elsewhere since.
      const consents = toConsents(choices, showFirstPartyOptIn).filter(
        ({ id, agreed }) => stored.current.get(id) !== agreed,
      );
      if (consents.length === 0) return;
      logger.info('Updating user consents', { consents });
      await changeConsents(consents);
      consents.forEach(({ id, agreed }) => stored.current.set(id, agreed));
    },
    {
      next: () => {
        if (asksForSituation) navigation.navigate(SCREEN.MY_SITUATION, { hasMyHomeProperty });
        else navigateToHomeScreen(navigation, 'reset');
      },
      explain: () => 'Something went wrong. Please try again.',
    },
  );
}
