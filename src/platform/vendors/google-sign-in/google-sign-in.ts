import type * as Library from '@react-native-google-signin/google-signin';

import { GOOGLE_WEB_CLIENT_ID } from '@/config';

import type { GoogleClient } from './types';

const loadClient = () =>
  (require('@react-native-google-signin/google-signin') as typeof Library).GoogleSignin;

export const GoogleSignin: GoogleClient = {
  async configure() {
    if (GOOGLE_WEB_CLIENT_ID) loadClient().configure({ webClientId: GOOGLE_WEB_CLIENT_ID });
  },

  async signIn() {
    if (!GOOGLE_WEB_CLIENT_ID) throw new Error('Google sign-in has no client id');

    const client = loadClient();
    await client.hasPlayServices({ showPlayServicesUpdateDialog: true });
    // The client would skip the picker and answer with the last account, even one that our server refused.
    if (client.hasPreviousSignIn()) await client.signOut();

    const { type } = await client.signIn();
    if (type === 'cancelled') return { status: 'cancelled' };
    const { accessToken } = await client.getTokens();
    return { accessToken };
  },

  hasPreviousSignIn: () => Boolean(GOOGLE_WEB_CLIENT_ID) && loadClient().hasPreviousSignIn(),

  async signOut() {
    await loadClient().signOut();
  },
};
