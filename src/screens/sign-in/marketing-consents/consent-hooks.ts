import { UPDATE_USER_PREFERENCES_MUTATION, type ConsentInput } from '@/graphql';
import { navigateToHomeScreen, SCREEN, useAppNavigation } from '@/navigation';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { client } from '@/services/network';
import { useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';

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

async function storeConsents(consents: ConsentInput[]): Promise<boolean> {
  try {
    const { data } = await client.mutate({
      mutation: UPDATE_USER_PREFERENCES_MUTATION,
      variables: { input: { consents, isLegacyConsents: false } },
      fetchPolicy: 'network-only',
    });
    if (data?.updateUserConsents) return true;
    logger.error('User consents not updated');
  } catch (error) {
    logger.captureException(error);
  }
  return false;
}

export function useUpdateConsents(showFirstPartyOptIn: boolean) {
  const { status, updateStatus } = useStatus();

  /** Answers whether the choices were stored. Never rejects. */
  async function updateConsents(choices: Choices): Promise<boolean> {
    logger.info('Updating user consents', {
      newHomesConsentId: MarketingConsentId.NEW_HOMES,
      newHomesConsent: choices.newHomesConsent,
      partnerOffersConsentId: MarketingConsentId.PARTNER_OFFERS,
      partnerOffersConsent: choices.partnerOffersConsent,
    });
    updateStatus('in-progress');
    const isStored = await storeConsents(toConsents(choices, showFirstPartyOptIn));
    updateStatus(isStored ? 'success' : 'error');
    return isStored;
  }

  return { updateConsents, status };
}

export function useNavigateAfterConsentUpdate() {
  const navigation = useAppNavigation();
  const asksForSituation = useIsFlagOn(AmplitudeFlag.MY_SITUATION);

  function navigateAfterConsentUpdate(hasMyHomeProperty: boolean) {
    // Whoever is reading the terms by now goes on with the next press.
    if (!navigation.isFocused()) return;
    if (asksForSituation) navigation.navigate(SCREEN.MY_SITUATION, { hasMyHomeProperty });
    else navigateToHomeScreen(navigation, 'reset');
  }

  return { navigateAfterConsentUpdate };
}
