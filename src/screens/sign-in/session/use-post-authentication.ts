import { AuthenticationType, QUERY_TIMEOUT, type AuthenticationNetwork } from '@/config';
import { useSheetManager, type SheetManager } from '@/design-system/sheet';
import { rememberSearch } from '@/features/search/recent';
import type { FetchUserWithListsQuery } from '@/graphql';
import { SCREEN, type PostAuthenticationAction, type RootRoute } from '@/navigation';
import { identifyUser, trackEvent } from '@/services/analytics';
import { getShownUprn, initializeUser, USER_WITH_LISTS } from '@/services/current-user';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { askAfresh, client, watchSession } from '@/services/network';
import { delay } from '@/utils/async';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

import {
  getHasMyHomeProperty,
  shouldShowFirstPartyOptIn,
  shouldWeShowMarketingPreferences,
  shouldWeShowMySituation,
  type NextBestActions,
} from './landing';
import { closeSignIn, findNewestErrand, resetTo } from './leave-sign-in';
import { carryOutPendingAction, carryOutQuietly } from './pending-action';

const SIDE_STEP_WAIT_MS = 2000;

export type Authentication = {
  action?: PostAuthenticationAction;
  type: AuthenticationType;
  network: AuthenticationNetwork;
  user: { userId?: number | null; nextBestAction?: NextBestActions };
};

/** The user is signed in by now, and is led on. A slow step ends behind the next screen, and tells a failure itself. */
const inTime = <Result>(step: Promise<Result>, longest = SIDE_STEP_WAIT_MS) =>
  Promise.race([step, delay(longest)]);

async function fetchFreshUser(): Promise<FetchUserWithListsQuery | undefined> {
  const { data, error } = await askAfresh({ ...USER_WITH_LISTS, errorPolicy: 'all' });
  if (error) logger.captureException(error);
  return data?.user ? data : undefined;
}

/** The cache still says "signed out". Without that answer, the screens that watch the user ask again. */
function dropSignedOutUser() {
  client.cache.evict({ fieldName: 'favourites', broadcast: false });
  client.cache.evict({ fieldName: 'user' });
}

function trackAuthentication({ type, network }: Authentication) {
  const isSignIn = type === AuthenticationType.SIGN_IN;
  trackEvent({
    eventName: isSignIn ? 'Sign In' : 'Registration',
    taxonomy: { signed_in_network: network, activity: isSignIn ? 'signin' : 'registration' },
  });
}

/**
 * Exactly one landing: a question that comes first costs the pending action, unless that needs no screen.
 * The user's record is missing when it could not be loaded.
 */
async function land(
  { action: given, type, user: { nextBestAction } }: Authentication,
  fresh: FetchUserWithListsQuery | undefined,
  asksForSituation: boolean,
  sheets: SheetManager,
) {
  const action = findNewestErrand(given);
  const savedListingIds = compact(fresh?.favourites?.listings);
  const quietErrands = [...new Set([given, action])].map((errand) =>
    carryOutQuietly(errand, savedListingIds),
  );
  await inTime(Promise.all(quietErrands));

  const hasMyHomeOperations = action?.type === 'track-property' && action.isMyHome;
  // The query brings the first tracked property only; the hand-off has looked through the others.
  const hasMyHomeProperty =
    getHasMyHomeProperty(fresh?.user.trackedProperties.items) || getShownUprn() !== undefined;

  let question: RootRoute | undefined;
  if (shouldWeShowMarketingPreferences({ nextBestAction, type, hasMyHomeOperations })) {
    const showFirstPartyOptIn = shouldShowFirstPartyOptIn({ nextBestAction });
    question = { name: SCREEN.MARKETING_PREFERENCES, params: { hasMyHomeProperty, showFirstPartyOptIn } };
  } else if (asksForSituation && shouldWeShowMySituation({ nextBestAction, hasMyHomeOperations })) {
    question = { name: SCREEN.MY_SITUATION, params: { hasMyHomeProperty } };
  }
  if (!question) return carryOutPendingAction(action, sheets);

  // The results go with all other screens, and the user will look for the search that they wanted to keep.
  if (action?.type === 'save-search') rememberSearch(action.filters);
  resetTo(question);
}

export function usePostAuthentication() {
  const asksForSituation = useIsFlagOn(AmplitudeFlag.MY_SITUATION);
  const sheets = useSheetManager();

  /**
   * Takes over once the server has accepted a sign-in, and leaves the sign-in screen whichever side step
   * fails. It rejects only when the server, asked again, says that nobody is signed in.
   */
  async function handlePostAuthentication(authentication: Authentication): Promise<void> {
    const { type, network, user } = authentication;
    const hasSessionEnded = watchSession();

    const answer = fetchFreshUser().catch(logger.captureException);
    const handOff = answer.then(async (known) => {
      if (!known?.user.loggedIn || hasSessionEnded()) return;
      // First, as the event of the sign-in is theirs.
      await identifyUser({ userId: user.userId, userUuid: known.user.userUuid });
      await initializeUser({ method: type, network }, known).catch(logger.captureException);
    });

    const fresh = (await inTime(answer, QUERY_TIMEOUT.DEFAULT)) || undefined;
    if (hasSessionEnded() || fresh?.user.loggedIn === false)
      throw new Error(`A sign-in through ${network} was accepted but gave no session`);

    if (fresh) await inTime(handOff);
    else dropSignedOutUser();
    trackAuthentication(authentication);
    if (hasSessionEnded()) return;

    await land(authentication, fresh, asksForSituation, sheets).catch((error) => {
      logger.captureException(error);
      closeSignIn();
    });
  }

  return { handlePostAuthentication };
}
