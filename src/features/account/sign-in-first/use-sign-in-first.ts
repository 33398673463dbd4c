import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { SCREEN, useAppNavigation, type PostAuthenticationAction } from '@/navigation';
import { useIsSignedIn } from '@/services/current-user';
import { useLatest } from '@/utils/hooks';

type Options = {
  /** What the user takes up again after the sign-in. */
  action?: PostAuthenticationAction;
  /** False while the screen needs no user. */
  when?: boolean;
  /**
   * Where closing sign-in leads. A screen that has something to show without a user asks once and stays below; one that
   * has nothing is closed too, now and whenever the session ends.
   */
  closesTo?: 'this-screen' | 'screen-below' | 'account-tab';
};

/**
 * Opens sign-in over a screen that needs a user. Without options it serves the screens behind the Account tab.
 */
export function useSignInFirst({
  action = { type: 'navigate-to-account' },
  when = true,
  closesTo = 'account-tab',
}: Options = {}): void {
  const navigation = useAppNavigation();
  const isSignedIn = useIsSignedIn();
  const latestAction = useLatest(action);
  const hasDecided = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!when) hasDecided.current = false;
      if (!when) return;
      if (closesTo === 'this-screen' && hasDecided.current) return;

      hasDecided.current = true;
      if (isSignedIn) return;
      const params = { authenticationType: 'sign-in', action: latestAction.current } as const;
      if (closesTo === 'account-tab') navigation.navigate(SCREEN.TABS, { screen: SCREEN.ACCOUNT });
      if (closesTo === 'screen-below') navigation.replace(SCREEN.AUTHENTICATION, params);
      else navigation.navigate(SCREEN.AUTHENTICATION, params);
    }, [when, isSignedIn, closesTo, latestAction, navigation]),
  );
}
