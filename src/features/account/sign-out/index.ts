export { SessionKeeper } from './session-keeper';
export { signOut } from './sign-out';
