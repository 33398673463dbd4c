export const SIGN_IN_LATE = {
  OneTimePasscodeAuthenticationScreen: () =>
    (require('@/screens/sign-in/passcode') as typeof import('@/screens/sign-in/passcode'))
      .OneTimePasscodeAuthenticationScreen,
  UnifiedAuthenticationScreen: () =>
    (require('@/screens/sign-in/unified') as typeof import('@/screens/sign-in/unified'))
      .UnifiedAuthenticationScreen,
  AuthenticationScreen: () =>
    (require('@/screens/sign-in/password') as typeof import('@/screens/sign-in/password'))
      .AuthenticationScreen,
  ForgotPasswordScreen: () =>
    (require('@/screens/sign-in/forgot-password') as typeof import('@/screens/sign-in/forgot-password'))
      .ForgotPasswordScreen,
  ChangePasswordScreen: () =>
    (require('@/screens/sign-in/change-password') as typeof import('@/screens/sign-in/change-password'))
      .ChangePasswordScreen,
  MarketingPreferencesScreen: () =>
    (require('@/screens/sign-in/marketing-consents') as typeof import('@/screens/sign-in/marketing-consents'))
      .MarketingPreferencesScreen,
  MySituationScreen: () =>
    (require('@/screens/sign-in/my-situation') as typeof import('@/screens/sign-in/my-situation'))
      .MySituationScreen,
};
