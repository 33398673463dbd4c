import { useEffect, useState } from 'react';

import { getSession, onSessionChange } from '@/services/network';

import { useSignInState } from './use-fetch-user';

/**
 * For an invitation to sign in. Whoever has a session has signed in, and need not do so again because the
 * server gave no answer. Undefined until the device has been asked.
 */
export function useIsStranger(): boolean | undefined {
  const state = useSignInState();
  const [hasSession, setHasSession] = useState<boolean>();
  useEffect(() => {
    const read = () => void getSession().then((session) => setHasSession(session !== undefined));
    read();
    return onSessionChange(read);
  }, []);

  if (state !== 'unknown') return state === 'out';
  return hasSession === undefined ? undefined : !hasSession;
}
