export const PRIVACY_LATE = {
  PrivacySettingsScreen: () =>
    (require('@/screens/privacy/privacy-settings') as typeof import('@/screens/privacy/privacy-settings'))
      .PrivacySettingsScreen,
  LegalScreen: () =>
    (require('@/screens/privacy/legal') as typeof import('@/screens/privacy/legal')).LegalScreen,
};
