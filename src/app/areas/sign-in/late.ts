import { ChangePasswordScreen } from '@/screens/sign-in/change-password';
import { ForgotPasswordScreen } from '@/screens/sign-in/forgot-password';
import { MarketingPreferencesScreen } from '@/screens/sign-in/marketing-consents';
import { MySituationScreen } from '@/screens/sign-in/my-situation';
import { OneTimePasscodeAuthenticationScreen } from '@/screens/sign-in/passcode';
import { AuthenticationScreen } from '@/screens/sign-in/password';
import { UnifiedAuthenticationScreen } from '@/screens/sign-in/unified';

export const SIGN_IN_LATE = {
  OneTimePasscodeAuthenticationScreen: () => OneTimePasscodeAuthenticationScreen,
  UnifiedAuthenticationScreen: () => UnifiedAuthenticationScreen,
  AuthenticationScreen: () => AuthenticationScreen,
  ForgotPasswordScreen: () => ForgotPasswordScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
  MarketingPreferencesScreen: () => MarketingPreferencesScreen,
  MySituationScreen: () => MySituationScreen,
};
