import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { SCREEN, useAppNavigation, type PostAuthenticationAction } from '@/navigation';
import { useIsSignedIn } from '@/services/current-user';
import { useLatest } from '@/utils/hooks';

type Options = {
  /** What the user takes up again after the sign-in. */
  action?: PostAuthenticationAction;
  /** False while the screen needs no user. */
  when?: boolean;
  /**
   * Where closing sign-in leads. A screen that has something to show without a user stays below; one that has nothing is
   * closed too, and asks whenever it comes into view.
   */
  closesTo?: 'this-screen' | 'screen-below' | 'account-tab';
};

/**
 * Opens sign-in over a screen that needs a user: as the screen opens, and when the session ends while it is on show.
 * Without options it serves the screens behind the Account tab.
 */
export function useSignInFirst({
  action = { type: 'navigate-to-account' },
  when = true,
  closesTo = 'account-tab',
}: Options = {}): void {
  const navigation = useAppNavigation();
  const { hideSheet } = useSheetManager();
  const isSignedIn = useIsSignedIn();
  const latestAction = useLatest(action);
  const isFocused = useIsFocused();
  // Coming back is no reason to ask again: sign-in may just have been closed.
  const isInView = closesTo === 'this-screen' || isFocused;

  useEffect(() => {
    if (!when || isSignedIn || !isInView || !navigation.isFocused()) return;
    const params = { authenticationType: 'sign-in', action: latestAction.current } as const;
    hideSheet();
    if (closesTo === 'account-tab') navigation.navigate(SCREEN.TABS, { screen: SCREEN.ACCOUNT });
    if (closesTo === 'screen-below') navigation.replace(SCREEN.AUTHENTICATION, params);
    else navigation.navigate(SCREEN.AUTHENTICATION, params);
  }, [when, isSignedIn, isInView, closesTo, latestAction, navigation, hideSheet]);
}
