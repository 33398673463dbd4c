import { useEffect } from 'react';

import { useLatest } from '@/utils/hooks';

import { useSignInState } from './sign-in-state';
import type { useFetchUser } from './use-fetch-user';

/**
 * For a screen that stays open with the failure of its `useFetchUser`. Once another query has found out who the
 * user is, it asks again by itself.
 */
export function useRetryOnceKnown(
  request: Pick<ReturnType<typeof useFetchUser>, 'userResponse' | 'refetch'>,
) {
  const isKnown = useSignInState() !== 'unknown';
  const latest = useLatest(request);

  useEffect(() => {
    const { userResponse, refetch } = latest.current;
    // Another failure leaves the screen as it is.
    if (isKnown && !userResponse) void refetch();
  }, [isKnown, latest]);
}
