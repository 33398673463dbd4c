import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { signInAgain } from '@/features/common/sign-in-again';
import { SCREEN, useAppNavigation, type PostAuthenticationAction } from '@/navigation';
import { useIsSignedIn, useLastUserId } from '@/services/current-user';
import { useLatest } from '@/utils/hooks';

type Options = {
  /** What whoever opens the screen without being signed in takes up after the sign-in. */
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
 * Opens sign-in over a screen that needs a user: as the screen opens, and when the session ends while it is on show. Then
 * the same user comes back to the screen as it was. Without options it serves the screens behind the Account tab.
 */
export function useSignInFirst({
  action = { type: 'navigate-to-account' },
  when = true,
  closesTo = 'account-tab',
}: Options = {}): void {
  const navigation = useAppNavigation();
  const sheets = useSheetManager();
  const isSignedIn = useIsSignedIn();
  const latest = useLatest({ action, userId: useLastUserId() });
  const isFocused = useIsFocused();
  // Coming back is no reason to ask again: sign-in may just have been closed.
  const isInView = closesTo === 'this-screen' || isFocused;
  const hasAskedAgain = useRef(false);

  useEffect(() => {
    if (!when || isSignedIn) {
      hasAskedAgain.current = false;
      return;
    }
    if (!isInView || !navigation.isFocused()) return;

    const { userId } = latest.current;
    const canComeBack = userId !== undefined && closesTo !== 'screen-below';
    if (canComeBack && !hasAskedAgain.current) {
      hasAskedAgain.current = true;
      return signInAgain({ sheets, userId });
    }
    if (closesTo === 'account-tab') navigation.navigate(SCREEN.TABS, { screen: SCREEN.ACCOUNT });
    // They have closed sign-in.
    if (canComeBack) return;

    const errand = { ...latest.current.action, userId };
    const params = { authenticationType: 'sign-in', action: errand } as const;
    sheets.hideSheet();
    if (closesTo === 'screen-below') navigation.replace(SCREEN.AUTHENTICATION, params);
    else navigation.navigate(SCREEN.AUTHENTICATION, params);
  }, [when, isSignedIn, isInView, closesTo, latest, navigation, sheets]);
}
