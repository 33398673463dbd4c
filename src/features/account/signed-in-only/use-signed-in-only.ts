import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCREEN, useAppNavigation } from '@/navigation';
import { useFetchUser } from '@/services/current-user';

/**
 * For a screen that has nothing to show without a user: it gives way to sign-in when it is opened signed
 * out, and when the session ends. Closing sign-in ends on the Account tab.
 */
export function useSignedInOnly({ isPaused = false } = {}): void {
  const navigation = useAppNavigation();
  const isSignedOut = useFetchUser().userResponse?.user.loggedIn === false && !isPaused;

  useFocusEffect(
    useCallback(() => {
      if (!isSignedOut) return;
      navigation.navigate(SCREEN.TABS, { screen: SCREEN.ACCOUNT });
      navigation.navigate(SCREEN.AUTHENTICATION, {
        authenticationType: 'sign-in',
        action: { type: 'navigate-to-account' },
      });
    }, [isSignedOut, navigation]),
  );
}
