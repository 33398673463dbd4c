import { useEffect } from 'react';

import { useFetchUserWithFavourites } from '@/features/listing/saved';
import { SCREEN, useAppNavigation } from '@/navigation';

type WayBack = 'navigate-to-local-market-stats' | 'navigate-to-my-home-local-activity-map';

/** Opens sign-in over the screen, once the server has said that nobody is signed in. Closing it is accepted. */
export function useSignInGate(type: WayBack): { loading: boolean } {
  const navigation = useAppNavigation();
  const { user, loading } = useFetchUserWithFavourites();
  const isSignedOut = !loading && user?.user?.loggedIn === false;

  useEffect(() => {
    if (isSignedOut)
      navigation.navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', action: { type } });
  }, [isSignedOut, navigation, type]);

  return { loading };
}
