import { useEffect } from 'react';

import { notify } from '@/design-system/toast';
import { onSessionRefused } from '@/services/network';

import { forgetUser, isSigningOut } from './sign-out';

function endRefusedSession() {
  if (isSigningOut()) return;
  notify({ type: 'info', heading: 'You have been signed out', text: 'Please sign in again.' });
  void forgetUser();
}

/** Tokens are never refreshed: once the server refuses the session, the user is signed out and told so. */
export function useSignOutWhenSessionEnds(): void {
  useEffect(() => onSessionRefused(endRefusedSession), []);
}
