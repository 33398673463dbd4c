import { IS_DEMO } from '@/config';
import { reportToDemo } from '@/platform/vendors/demo-services';

import { chooseDemoAccount } from './choose-demo-account';
import type { GoogleClient } from './types';

let hasAccount = false;

export const GoogleSignin: GoogleClient = {
  async configure() {
    reportToDemo('google-sign-in', 'configure', {});
  },

  async signIn() {
    if (!IS_DEMO) throw new Error('Google sign-in needs the Android app');

    const email = await chooseDemoAccount();
    if (!email) return { status: 'cancelled' };
    hasAccount = true;
    reportToDemo('google-sign-in', 'signIn', { email });
    return { accessToken: `demo:${email}` };
  },

  hasPreviousSignIn: () => hasAccount,

  async signOut() {
    hasAccount = false;
    reportToDemo('google-sign-in', 'signOut', {});
  },
};
