import { useState } from 'react';

import { QUERY_TIMEOUT } from '@/config';
import { useWhereabouts } from '@/features/common/whereabouts';
import { GET_TRACKED_PROPERTIES } from '@/graphql';
import { navigateToHomeScreen, reset, SCREEN, useAppNavigation } from '@/navigation';
import { requestUserTrackingPermissions } from '@/services/analytics';
import { getCookieConsent, type CookieConsent } from '@/services/cookie-consent';
import { isSignedIn } from '@/services/current-user';
import { useQuery } from '@/services/network';
import { isMyHomeRelationship } from '@/services/property';
import { getItem, setItem, storage, StorageKeys } from '@/storage';
import { withTimeout } from '@/utils/async';

import { leaveConsent, saveConsent } from '../consent';
import { SCREEN_TAXONOMY } from './constants';

const FIRST_PROPERTY = { offset: 0, limit: 1 };

const wasAskedAboutTracking = () =>
  storage.contains(StorageKeys.ATT_AUTHORISATION_STATUS) || getCookieConsent().advertising;

export function useSaveCookiePreference(isOnboardingFlow: boolean) {
  const navigation = useAppNavigation();
  const { isHere } = useWhereabouts();
  const { client, data, loading } = useQuery(GET_TRACKED_PROPERTIES, { variables: FIRST_PROPERTY });
  const [hasSaved, setHasSaved] = useState(false);

  async function getUser() {
    if (!loading) return data?.user;
    if (!isSignedIn()) return undefined;
    // While the watched query runs, asking again joins its request.
    const request = client.query({ query: GET_TRACKED_PROPERTIES, variables: FIRST_PROPERTY });
    const answer = await withTimeout(request, QUERY_TIMEOUT.DEFAULT).catch(() => undefined);
    return answer?.data?.user;
  }

  function continueOnboarding(user: Awaited<ReturnType<typeof getUser>>) {
    const relationship = user?.trackedProperties?.items[0]?.property.trackedProperty?.relationship;
    const ownsMyHome = user?.loggedIn && isMyHomeRelationship(relationship);

    if (ownsMyHome || getItem(StorageKeys.IS_USER_ONBOARDED)) {
      if (user?.loggedIn) setItem(StorageKeys.IS_USER_ONBOARDED, true);
      navigateToHomeScreen(navigation, 'reset');
    } else {
      reset({ name: SCREEN.MY_HOME_ONBOARDING });
    }
  }

  async function saveCookiePreference(selection: CookieConsent) {
    setHasSaved(true);
    const pendingUser = getUser();
    if (selection.advertising && !wasAskedAboutTracking()) await requestUserTrackingPermissions();
    await saveConsent(selection, SCREEN_TAXONOMY, pendingUser);
    const user = await pendingUser;

    // A user who has gone to another screen in the meantime stays there.
    if (!isHere()) return;
    if (isOnboardingFlow) leaveConsent(() => continueOnboarding(user));
    else navigation.goBack();
  }

  return { saveCookiePreference, isWaiting: hasSaved && loading };
}
