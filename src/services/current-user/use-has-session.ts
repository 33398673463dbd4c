import { useEffect, useState } from 'react';

import { getSession } from '@/services/network';

/**
 * For an invitation to sign in: whoever has a session has signed in, and need not do so again because the
 * server gave no answer. Undefined until the device has been asked.
 */
export function useHasSession(): boolean | undefined {
  const [hasSession, setHasSession] = useState<boolean>();
  useEffect(() => {
    void getSession().then((session) => setHasSession(session !== undefined));
  }, []);
  return hasSession;
}
