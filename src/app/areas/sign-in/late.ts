export { ChangePasswordScreen } from '@/screens/sign-in/change-password';
export { ForgotPasswordScreen } from '@/screens/sign-in/forgot-password';
export { MarketingPreferencesScreen } from '@/screens/sign-in/marketing-consents';
export { MySituationScreen } from '@/screens/sign-in/my-situation';
export { OneTimePasscodeAuthenticationScreen } from '@/screens/sign-in/passcode';
export { AuthenticationScreen } from '@/screens/sign-in/password';
export { UnifiedAuthenticationScreen } from '@/screens/sign-in/unified';
