import { useState } from 'react';

import { useWhereabouts } from '@/features/common/whereabouts';
import { navigateToHomeScreen, SCREEN, useAppNavigation } from '@/navigation';
import { requestUserTrackingPermissions, type Taxonomy } from '@/services/analytics';
import { joinUserRequest, useFetchUser } from '@/services/current-user';
import { getItem, StorageKeys } from '@/storage';
import { useSingleRun } from '@/utils/hooks';

import { leaveConsent, saveConsent } from '../consent';

export function useAcceptAll(screenTaxonomy: Taxonomy) {
  const navigation = useAppNavigation();
  const { isHere } = useWhereabouts();
  const { userResponse, loading } = useFetchUser();
  const [hasAccepted, setHasAccepted] = useState(false);

  const getUser = async () => (userResponse ?? (await joinUserRequest()))?.user;

  const handleContinue = useSingleRun(async () => {
    setHasAccepted(true);
    const pendingUser = getUser();
    const advertising = await requestUserTrackingPermissions();
    await saveConsent({ personalised: true, advertising }, screenTaxonomy, pendingUser);
    const user = await pendingUser;

    // Whoever has opened another screen in the meantime is not pulled away from it.
    if (!isHere()) return;
    leaveConsent(() => {
      if (user?.loggedIn || getItem(StorageKeys.IS_USER_ONBOARDED)) navigateToHomeScreen(navigation);
      else navigation.navigate(SCREEN.MY_HOME_ONBOARDING);
    });
  });

  return { handleContinue, isWaiting: hasAccepted && loading };
}
