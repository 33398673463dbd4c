import { useEffect } from 'react';

import { SCREEN, useAppNavigation } from '@/navigation';
import { fetchUser, isSignedIn } from '@/services/current-user';
import { logger } from '@/utils/logger';

/** Asks a visitor who came by a link to sign in, once. Closing sign-in leaves them on the question. */
export function useSignInForLink(uprn: string, isDeepLink: boolean) {
  const navigation = useAppNavigation();

  useEffect(() => {
    if (!isDeepLink) return;
    let isCurrent = true;

    void fetchUser({ fetchPolicy: 'network-only' })
      // Without an answer, what was last known of the user decides.
      .catch((error: unknown) =>
        logger.warning('Could not check who opened the remortgage question', { error }),
      )
      .then(() => {
        if (!isCurrent || isSignedIn()) return;
        navigation.navigate(SCREEN.AUTHENTICATION, {
          authenticationType: 'sign-in',
          action: { type: 'navigate-to-remortgage', meta: { uprn } },
        });
      });

    return () => {
      isCurrent = false;
    };
  }, [isDeepLink, navigation, uprn]);
}
