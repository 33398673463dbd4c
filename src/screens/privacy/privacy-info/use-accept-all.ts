import { QUERY_TIMEOUT } from '@/config';
import { useWhereabouts } from '@/features/common/whereabouts';
import { navigateToHomeScreen, reset, SCREEN, useAppNavigation } from '@/navigation';
import { requestUserTrackingPermissions, type Taxonomy } from '@/services/analytics';
import { fetchUser, isSignedIn } from '@/services/current-user';
import { getItem, StorageKeys } from '@/storage';
import { withTimeout } from '@/utils/async';

import { leaveConsent, saveConsent } from '../consent';

/** Analytics identifies a user by ids that only the server tells. Joins the request that is on its way, if any. */
async function getUser() {
  if (!isSignedIn()) return undefined;
  const answer = await withTimeout(fetchUser(), QUERY_TIMEOUT.DEFAULT).catch(() => undefined);
  return answer?.user;
}

export function useAcceptAll(screenTaxonomy: Taxonomy) {
  const navigation = useAppNavigation();
  const { isHere } = useWhereabouts();

  return async () => {
    const pendingUser = getUser();
    const advertising = await requestUserTrackingPermissions();
    await saveConsent({ personalised: true, advertising }, screenTaxonomy, pendingUser);

    // A user who has opened another screen in the meantime stays there.
    if (!isHere()) return;
    leaveConsent(() => {
      if (isSignedIn() || getItem(StorageKeys.IS_USER_ONBOARDED)) navigateToHomeScreen(navigation);
      else reset({ name: SCREEN.MY_HOME_ONBOARDING });
    });
  };
}
