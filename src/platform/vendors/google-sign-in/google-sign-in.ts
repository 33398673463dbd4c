import type * as Library from '@react-native-google-signin/google-signin';

import { GOOGLE_WEB_CLIENT_ID } from '@/config';

export async function configureGoogleSignIn(): Promise<void> {
  if (!GOOGLE_WEB_CLIENT_ID) return;

  const { GoogleSignin }: typeof Library = require('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId: GOOGLE_WEB_CLIENT_ID });
}
