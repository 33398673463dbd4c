export const PRIVACY_SETTINGS_SCREEN_TESTID = {
  privacyPolicyLink: 'privacy-settings-screen-privacy-policy-link',
  cookiePolicyLink: 'privacy-settings-screen-cookie-policy-link',
  saveButton: 'privacy-settings-screen-save-button',
} as const;

export const SCREEN_TAXONOMY = { screen: 'privacySettings', activity: 'account' };
