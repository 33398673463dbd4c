import { useState } from 'react';

import { Button } from '@/design-system/button';
import { useTheme } from '@/design-system/theme';
import { notifyFailure } from '@/design-system/toast';
import { signOut } from '@/features/account/session';
import { clearUserCache, trackEvent } from '@/services/analytics';
import { useSingleRun } from '@/utils/hooks';

import { LANDING_TAXONOMY } from '../../account-events';

export function SignOutButton({ userId }: { userId: number | null }) {
  const { isDark } = useTheme();
  const [isSigningOut, setIsSigningOut] = useState(false);

  const press = useSingleRun(async () => {
    trackEvent({
      eventName: 'Sign Out',
      eventCategory: 'settings',
      eventAction: 'click',
      eventLabel: 'sign_out',
      taxonomy: LANDING_TAXONOMY,
    });
    if (!userId) return notifyFailure();

    setIsSigningOut(true);
    const signingOut = signOut();
    clearUserCache();
    await signingOut;
    setIsSigningOut(false);
  });

  return (
    <Button
      testID="account-screen-sign-out-button"
      variant={isDark ? 'filled' : 'outlined'}
      startIcon="exit"
      accessibilityLabel="Sign out"
      accessibilityHint="Logs the user out of the app"
      loading={isSigningOut}
      onPress={press}
    >
      Sign out
    </Button>
  );
}
