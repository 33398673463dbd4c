export { AccountChangeEmailVerificationScreen } from './change-email-verification-screen';
export { ChangeEmailScreen } from './change-email-screen';
