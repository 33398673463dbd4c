export { forgetUser, signOut } from './sign-out';
export { useSignOutWhenSessionEnds } from './use-sign-out-when-session-ends';
