export { configureGoogleSignIn as setupGoogleSigninSDK } from '@/platform/google-sign-in';
