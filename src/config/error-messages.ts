export const ERROR_MESSAGE = {
  SOMETHING_WENT_WRONG: 'Sorry, something went wrong. Please try again.',

  EMAIL_REQUIRED: 'Email address required',
  EMAIL_INVALID: 'Please enter a valid email address',
  NAME_REQUIRED: 'Full name required',
  NAME_INVALID: 'Please enter both your first and last names e.g. John Smith',
  PHONE_REQUIRED: 'Phone number required',
  PHONE_INVALID: 'Please provide a full, valid phone number - include a + before international numbers',
  POSTCODE_REQUIRED: 'Please enter a postcode',
  POSTCODE_INVALID: 'Please provide a full, valid postcode e.g. AB1 2CD',
  YOUR_SITUATION_NOT_SELECTED: 'Please select the option that best reflects your status',
  PASSWORD_REQUIRED: 'Password required',
  PASSWORD_REQUIRED_STRONG:
    'Password must be at least 8 characters containing 1 uppercase letter, 1 lowercase letter, 1 number and 1 special character',

  EMAIL_EXISTS: 'Sorry, something went wrong. Please try again.',
  INCORRECT_EMAIL_PASSWORD: 'Incorrect email or password. Please try again',
  PASSWORD_AUTHENTICATION: 'Please reset your password or sign in using one of your social accounts.',
  PASSWORD_WEAK: 'Password is too weak',

  /** How the remote configuration says that it has nothing new. */
  CONFIG_ALREADY_ACTIVATED:
    'No new configs were fetched from the backend, and the default configs were already activated',
} as const;
