import type { Account } from '../../world/accounts';
import { presentTrackedHomes } from '../my-home';
import { presentSavedSearch } from '../saved-searches';
import { TOPICS } from './consents';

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
  if (!consents.has(TOPICS.email_new_homes_offers) && !consents.has(TOPICS.email_offers)) {
    // A sign-in that made the account may have asked about our own marketing already.
    const isFirstPartyKnown = consents.has(TOPICS.email_newsletter);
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
    emailPreferences: Object.entries(TOPICS).map(([name, id]) => ({
      name,
      selected: account.consents.get(id) ?? false,
    })),
    // Not the same as no subscription: somebody who was never asked has not said no.
    hasOptedOutOfFirstParty: account.consents.get(TOPICS.email_newsletter) === false,
    nextBestAction: { actions: nextBestActions(account) },
    trackedProperties: presentTrackedHomes.bind(null, account),
    savedSearches: () => account.savedSearches.map(presentSavedSearch),
  };
}
