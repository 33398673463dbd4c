export { SessionKeeper } from './session-keeper';
export { getInterruptedUserId, signOut } from './sign-out';
