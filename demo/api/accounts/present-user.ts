import type { Account } from '../../world/accounts';
import { presentTrackedHomes } from '../my-home';
import { presentSavedSearch } from '../saved-searches';

const FIRST_PARTY_CONSENT_ID = 22;
const EMAIL_CONSENT_IDS = { email_newsletter: 18, email_new_homes_offers: 19, email_offers: 20 };

const SIGNED_OUT = {
  loggedIn: false,
  registered: false,
  registrationSources: [],
  emailPreferences: [],
  hasOptedOutOfFirstParty: false,
  trackedProperties: { total: 0, items: [] },
  savedSearches: [],
};

/** The questions that the user has not answered yet. */
function nextBestActions({ consents, situation }: Account) {
  const actions: object[] = [];
  if (!Object.values(EMAIL_CONSENT_IDS).some((id) => consents.has(id))) {
    // A sign-in that made the account may have asked about our own marketing already.
    const isFirstPartyKnown = consents.has(FIRST_PARTY_CONSENT_ID);
    actions.push({ action: isFirstPartyKnown ? 'THIRD_PARTY_MARKETING_CONSENTS' : 'ALL_MARKETING_CONSENT' });
  }
  if (Object.keys(situation).length === 0) {
    actions.push({
      action: 'UPDATE_YOUR_SITUATION',
      extraDetails: {
        __typename: 'NextBestActionUpdateYourSituationExtraDetails',
        updateYourSituationType: 'NO_ANSWER',
      },
    });
  }
  return actions;
}

/** Until the newsletter's own box is changed, the answer given on the way in stands for it. */
function isSubscribed({ consents }: Account, id: number): boolean {
  const answer =
    consents.get(id) ?? (id === EMAIL_CONSENT_IDS.email_newsletter && consents.get(FIRST_PARTY_CONSENT_ID));
  return answer ?? false;
}

export function presentUser(account: Account | null) {
  if (!account) return SIGNED_OUT;
  return {
    loggedIn: true,
    registered: true,
    status: 'active',
    userId: account.userId,
    userUuid: account.userUuid,
    name: account.name,
    email: account.email,
    creationDate: account.createdAt.toISOString(),
    registrationSources: [account.source],
    emailPreferences: Object.entries(EMAIL_CONSENT_IDS).map(([name, id]) => ({
      name,
      selected: isSubscribed(account, id),
    })),
    hasOptedOutOfFirstParty: account.consents.get(FIRST_PARTY_CONSENT_ID) === false,
    nextBestAction: { actions: nextBestActions(account) },
    trackedProperties: presentTrackedHomes.bind(null, account),
    savedSearches: () => account.savedSearches.map(presentSavedSearch),
  };
}
