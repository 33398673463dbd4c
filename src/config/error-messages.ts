const SOMETHING_WENT_WRONG = 'Sorry, something went wrong. Please try again.';

/** What users are told, and what the remote configuration says when it has nothing new. */
export const ERROR_MESSAGE = {
  SOMETHING_WENT_WRONG,
  NO_WEB_VIEW:
    'To show web pages, this device needs “Android System WebView”. Turn it on or update it in the Play Store, then come back to this page.',

  EMAIL_REQUIRED: 'Email address required',
  EMAIL_INVALID: 'Please enter a valid email address',
  EMAIL_EXISTS: SOMETHING_WENT_WRONG,
  INCORRECT_EMAIL_PASSWORD: 'Incorrect email or password. Please try again',
  PASSWORD_REQUIRED: 'Password required',
  PASSWORD_AUTHENTICATION: 'Please reset your password or sign in using one of your social accounts.',
  PASSWORD_WEAK: 'Password is too weak',
  PASSWORD_REQUIRED_NEW: 'This field is required',
  PASSWORD_REQUIRED_STRONG:
    'Password must be at least 8 characters containing 1 uppercase letter, 1 lowercase letter, 1 number and 1 special character',
  PHONE_REQUIRED: 'Phone number required',
  PHONE_INVALID: 'Please provide a full, valid phone number - include a + before international numbers',
  POSTCODE_REQUIRED: 'Please enter a postcode',
  POSTCODE_INVALID: 'Please provide a full, valid postcode e.g. AB1 2CD',
  NAME_REQUIRED: 'Full name required',
  NAME_INVALID: 'Please enter both your first and last names e.g. John Smith',
  YOUR_SITUATION_NOT_SELECTED: 'Please select the option that best reflects your status',

  CONFIG_ALREADY_ACTIVATED:
    'No new configs were fetched from the backend, and the default configs were already activated',
} as const;
