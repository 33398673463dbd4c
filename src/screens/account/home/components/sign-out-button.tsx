/*
 * Renders the sign-out control of the account screen, or nothing when nobody is signed in. A press
 * reports the analytics event, starts the sign-out, and announces it and clears the analytics user
 * cache while that is still running. The loading state spans the whole sign-out.
 */
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { Button, type ButtonProps } from '@/design-system/button';
import { useTheme } from '@/design-system/theme';
import { signOut } from '@/features/account/sign-out';
import { clearUserCache, trackEvent } from '@/services/analytics';
import { useIsSignedIn } from '@/services/current-user';

import { LANDING_TAXONOMY } from '../../account-events';

/** Shown for any session, also while the user's record can't be loaded. Phones are shared, and get lost. */
export function SignOutButton({ style }: Pick<ButtonProps, 'style'>) {
  const { isDark } = useTheme();
  const isSignedIn = useIsSignedIn();
  const [isSigningOut, setIsSigningOut] = useState(false);

  async function press() {
    trackEvent({
      eventName: 'Sign Out',
      eventCategory: 'settings',
      eventAction: 'click',
      eventLabel: 'sign_out',
      taxonomy: LANDING_TAXONOMY,
    });
    setIsSigningOut(true);
    // The promise is held and awaited only at the end, so that the announcement and the cache
    // clearing don't wait for the sign-out to finish.
    const signingOut = signOut();
    AccessibilityInfo.announceForAccessibility('Signed out');
    clearUserCache();
    await signingOut;
    setIsSigningOut(false);
  }

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!isSignedIn) return null;
  return (
    <Button
      testID="account-screen-sign-out-button"
      variant={isDark ? 'filled' : 'outlined'}
      startIcon="exit"
      accessibilityLabel="Sign out"
      accessibilityHint="Logs the user out of the app"
      loading={isSigningOut}
      onPress={press}
      style={style}
    >
      Sign out
    </Button>
  );
}
