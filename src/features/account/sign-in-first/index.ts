export { signInFirst } from './sign-in-first';
export { useSaveForUser } from './use-save-for-user';
export { useSignInFirst } from './use-sign-in-first';
