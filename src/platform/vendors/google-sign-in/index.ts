export { GoogleSignin } from './google-sign-in';
export type { GoogleAnswer } from './types';
