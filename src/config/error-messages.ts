const SOMETHING_WENT_WRONG = 'Sorry, something went wrong. Please try again.';
const INCORRECT_EMAIL_PASSWORD = 'Incorrect email or password. Please try again';

const VALIDATION_ERROR_MESSAGES = {
  EMAIL_REQUIRED: 'Email address required',
  EMAIL_INVALID: 'Please enter a valid email address',
  EMAIL_TAKEN: SOMETHING_WENT_WRONG,
  PHONE_REQUIRED: 'Phone number required',
  INCORRECT_EMAIL_PASSWORD,
  PHONE_INVALID: 'Please provide a full, valid phone number - include a + before international numbers',
  PASSWORD_REQUIRED: 'Password required',
  PASSWORD_AUTHENTICATION: 'Please reset your password or sign in using one of your social accounts.',
  PASSWORD_WEAK: 'Password is too weak',
  PASSWORD_SHORT: 'Password must be atleast 8 characters',
  PASSWORD_REQUIRED_NEW: 'This field is required',
  PASSWORD_REQUIRED_STRONG:
    'Password must be at least 8 characters containing 1 uppercase letter, 1 lowercase letter, 1 number and 1 special character',
  POSTCODE_REQUIRED: 'Please enter a postcode',
  POSTCODE_INVALID: 'Please provide a full, valid postcode e.g. AB1 2CD',
  NAME_REQUIRED: 'Full name required',
  NAME_INVALID: 'Please enter both your first and last names e.g. John Smith',
  YOUR_SITUATION_NOT_SELECTED: 'Please select the option that best reflects your status',
} as const;

/** What the user is told for each error code of the API. */
const API_ERROR_CODE_MESSAGES = {
  EMAIL_EXISTS: SOMETHING_WENT_WRONG,
  EMAIL_DELETED: SOMETHING_WENT_WRONG,
  USERNAME_EXISTS: 'That username already exists',
  PASSWORDS_DONT_MATCH: 'The passwords you entered do not match',
  BAD_EMAIL_FORMAT: 'The email address you entered is invalid',
  CONTACTNAME_MISSING_OR_INVALID: 'That contact name is missing or invalid',
  CONTAINS_PROFANITY: 'This username is not available',
  INCORRECT_EMAIL_PASSWORD,
  GOOGLE_CLOSE_WINDOW_ERROR:
    'Something went wrong because the window was closed too soon. Please try again if you would like to continue.',
  GENERIC_SOCIAL_SIGN_IN_ERROR: 'Something went wrong and you have not been signed in. Please try again.',
  CREATE_DYNAMIC_AGENT_NUMBER_ERROR: 'Create dynamic agent number error:',
} as const;

const GRAPHQL_ERROR_MESSAGES = {
  FETCH_USER_ERROR: 'Fetch user graphql error',
  ...API_ERROR_CODE_MESSAGES,
  REGISTER_USER_MUTATION_ERROR: 'Register user mutation error',
  SIGN_IN_USER_MUTATION_ERROR: 'Sign in user mutation error',
  SOCIAL_SIGN_IN_GOOGLE_MUTATION_ERROR: 'Google sign in mutation error',
  SOCIAL_SIGN_IN_APPLE_MUTATION_ERROR: 'Apple sign in mutation error',
  SAVE_LISTING_MUTATION_ERROR: 'Save listing mutation error',
  UNSAVE_LISTING_MUTATION_ERROR: 'Unsave listing mutation error',
  CREATE_PROPERTY_RELATIONSHIP_ERROR: 'Create property relationship error',
  UPDATE_PROPERTY_RELATIONSHIP_ERROR: 'Update property relationship error',
  DELETE_PROPERTY_RELATIONSHIP_ERROR: 'Delete property relationship error',
} as const;

const AUTHENTICATION_ERROR_MESSAGES = {
  SIGN_OUT_ERROR: 'User sign out error',
  NATIVE_GOOGLE_SIGN_IN_ERROR: 'Native google sign in error',
  NATIVE_APPLE_AUTHENTICATION_ERROR: 'Native apple authentication error',
  WEBVIEW_COOKIES_SET_ERROR: 'Failed to set correct webview cookie',
} as const;

const GENERIC_ERROR_MESSAGES = {
  SOMETHING_WENT_WRONG,
  GOOGLE_PLAY_NOT_AVAILABLE: 'Google Play Services not available.',
  GOOGLE_PLAY_UNKNOWN_PLAY_SERVICES_ERROR: 'Unknown Play Services error',
} as const;

const SEARCH_ERROR_MESSAGES = {
  CREATE_SEARCH_ALERT_ERROR: 'Create search alert error',
  UPDATE_SEARCH_ALERT_ERROR: 'Update search alert error',
} as const;

const REMOTE_CONFIG_ERROR_MESSAGES = {
  CONFIG_ALREADY_ACTIVATED:
    'No new configs were fetched from the backend, and the default configs were already activated',
  CONFIG_RETRIEVED: 'Configs were retrieved from the backend and activated.',
} as const;

export const ERROR_MESSAGE = {
  ...VALIDATION_ERROR_MESSAGES,
  ...GRAPHQL_ERROR_MESSAGES,
  ...AUTHENTICATION_ERROR_MESSAGES,
  ...GENERIC_ERROR_MESSAGES,
  ...SEARCH_ERROR_MESSAGES,
  ...REMOTE_CONFIG_ERROR_MESSAGES,
} as const;

export const QUARVO_GRAPHQL_ERROR_MESSAGE = {
  GENERIC_ERROR: SOMETHING_WENT_WRONG,
  ...API_ERROR_CODE_MESSAGES,
} as const;
