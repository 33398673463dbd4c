export { configureGoogleSignIn as setupGoogleSigninSDK } from '@/platform/vendors/google-sign-in';
