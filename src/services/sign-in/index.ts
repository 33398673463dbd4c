export { appleLoginSDK, IS_APPLE_SIGN_IN_AVAILABLE } from '@/platform/vendors/apple-sign-in';
export { GoogleSignin } from '@/platform/vendors/google-sign-in';

export { googleLoginSDK, setupGoogleSigninSDK } from './google';
