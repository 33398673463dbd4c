export const PROPERTY_CONSENT_PREFERENCES_SCREEN_TEST_ID = {
  screen: 'property-consent-preferences-screen',
  address: 'property-address',
  pushToggle: 'push-notification-toggle',
  emailToggle: 'email-notification-toggle',
  homeownerCheckbox: 'is-homeowner-checkbox',
  saveButton: 'save-user-preferences-button',
} as const;
