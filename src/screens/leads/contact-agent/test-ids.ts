export const CONTACT_AGENT_SCREEN_TEST_ID = {
  screen: 'contact-agent-screen',
  listingDetails: 'contact-agent-screen-listing-details',
  contactForm: 'contact-agent-screen-contact-form',
} as const;

export const CONTACT_AGENT_SCREEN_LISTING_DETAILS_TEST_ID = {
  listingDefaultBanner: 'contact-agent-screen-listing-details-image-placeholder',
  listingBanner: 'contact-agent-screen-listing-details-image',
  agentName: 'contact-agent-screen-listing-details-agent',
  listingPrice: 'contact-agent-screen-listing-details-price',
  listingTitle: 'contact-agent-screen-listing-details-title',
  listingAddress: 'contact-agent-screen-listing-details-address',
} as const;

export const CONTACT_AGENT_SCREEN_CONTACT_FORM_TEST_ID = {
  nameInput: 'contact-agent-screen-name-input',
  emailInput: 'contact-agent-screen-email-input',
  phoneNumberInput: 'contact-agent-screen-phone-number-input',
  postcodeInput: 'contact-agent-screen-postcode-input',
  messageInput: 'contact-agent-screen-message-input',
  nativeFullNameInput: 'contact-agent-screen-native-fullname-input',
  nativeEmailInput: 'contact-agent-screen-native-email-input',
  nativePhoneInput: 'contact-agent-screen-native-phone-input',
  nativePostcodeInput: 'contact-agent-screen-native-postcode-input',
  nativeMessageInput: 'contact-agent-screen-native-message-input',
  charactersRemainingText: 'contact-agent-screen-characters-remaining-text',
  characterLimit: 'contact-agent-screen-character-limit',
  yourSituationInput: 'contact-agent-screen-your-situation-input',
  rememberMeCheckbox: 'contact-agent-screen-remember-me-checkbox',
  softOptInCheckbox: 'contact-agent-screen-soft-opt-in-checkbox',
  termsLink: 'contact-agent-screen-terms-of-use-link',
  privacyPolicyLink: 'contact-agent-screen-privacy-policy-link',
  privacyPolicySecondaryLink: 'contact-agent-screen-privacy-policy-secondary-link',
  submitButton: 'contact-agent-screen-submit-button',
  errorMessage: 'contact-agent-screen-error-message',
} as const;
