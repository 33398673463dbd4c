import { useState } from 'react';

import { isSignIn } from '@/features/account/sign-in-first';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { useAppNavigation, type AuthenticationRouteParams } from '@/navigation';

/**
 * The marketing opt-out, ticked where the user declines. Each screen that signs in holds it itself and not in a step, so
 * that it stands for whatever address they give next, until they leave sign-in.
 */
export function useMarketingPreference({ hasOptedOut }: AuthenticationRouteParams) {
  const { getState, setParams } = useAppNavigation();

  /** A link can open a second sign-in screen above the one by password. */
  function hasOptedOutBelow(): boolean {
    const open = getState().routes.filter(isSignIn);
    return open.some(({ params }) => (params as AuthenticationRouteParams | undefined)?.hasOptedOut);
  }

  const [marketingPreference, setPreference] = useState(
    () => hasOptedOut ?? unfinishedSignIn.read()?.hasOptedOut ?? hasOptedOutBelow(),
  );

  function setMarketingPreference(isTicked: boolean) {
    setPreference(isTicked);
    setParams({ hasOptedOut: isTicked });
  }
  return { marketingPreference, setMarketingPreference };
}

export type MarketingPreferenceState = ReturnType<typeof useMarketingPreference>;
