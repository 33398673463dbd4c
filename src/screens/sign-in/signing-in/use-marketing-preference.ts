import { useState } from 'react';

import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import type { AuthenticationRouteParams } from '@/navigation';

/**
 * The marketing opt-out, ticked where the user declines. Each screen that signs in holds it itself and not in a step, so
 * that it stands for whatever address they give next, until they leave sign-in.
 */
export function useMarketingPreference({ hasOptedOut }: AuthenticationRouteParams) {
  const [marketingPreference, setMarketingPreference] = useState(
    () => hasOptedOut ?? unfinishedSignIn.read()?.hasOptedOut ?? false,
  );
  return { marketingPreference, setMarketingPreference };
}

export type MarketingPreferenceState = ReturnType<typeof useMarketingPreference>;
