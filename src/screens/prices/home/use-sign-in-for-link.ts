import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { navigate, SCREEN } from '@/navigation';

/** The link to the tracked properties needs a user. The first answer decides, once; no answer is no "signed out". */
export function useSignInForLink(isDeepLink: boolean, isSignedIn: boolean | undefined): void {
  const hasDecided = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!isDeepLink) hasDecided.current = false;
      if (!isDeepLink || hasDecided.current || isSignedIn === undefined) return;

      hasDecided.current = true;
      if (isSignedIn) return;
      navigate(SCREEN.AUTHENTICATION, {
        authenticationType: 'sign-in',
        action: { type: 'navigate-to-tracked-properties' },
      });
    }, [isDeepLink, isSignedIn]),
  );
}
