export { getOpenSignIn, isSignIn, openSignIn, signInFirst } from './sign-in-first';
export { useSignInFirst } from './use-sign-in-first';
