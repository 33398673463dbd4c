export { configureGoogleSignIn } from './google-sign-in';
