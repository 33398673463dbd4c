/**
 * Every fixed key. Each has one form: JSON keys go through `getItem` and `setItem`, raw keys through
 * `storage` itself. Installed apps hold these texts, so they never change.
 */
export const StorageKeys = {
  // Raw booleans
  FIRST_TIME_INIT_COMPLETED: 'first_time_init_completed',
  HAS_SANITIZED_ANONYMOUS_ID: 'has-sanitized-anonymous-id',
  ATT_AUTHORISATION_STATUS: 'att-authorisation-status',
  SEMANTIC_SEARCH_FILTERS_INTRO_SEEN: 'search.ideal-features-intro-seen',

  // Raw strings
  PERSISTED_ANONYMOUS_ID: 'persisted-anonymous-id',
  PUSH_NOTIFICATION_NUDGE_DISMISSED_AT: 'push-notification-nudge-dismissed-at',
  GAM_PUBLISHER_PROVIDED_ID: 'ads.gam-publisher-provided-id',
  /** "true" once the note that addresses can be searched has been dismissed. */
  NEW_PROPERTY_AUTOCOMPLETION: 'new-property-autocompletion',

  // Raw numbers
  FOLLOW_UP_FORM_STORAGE_KEY: 'last-follow-up-form-session',

  // A JSON text in the store of `getEncryptedStorage`
  NUSK_LEAD_STORAGE_KEY: 'nusk-lead-data',

  // JSON
  TOOLTIPS: 'tooltips',
  IS_USER_ONBOARDED: 'is-user-onboarded',
  FIRST_PARTY_MARKETING_OPT_OUT_TIMESTAMP: 'first-party-marketing-opt-out-timestamp',
  USER_AGENT_KEY: 'userAgent',
  APOLLO_MY_HOME_UPRN: 'apollo-my-home-uprn',
  APOLLO_CONTACTED_LISTINGS: 'contacted-listings',
  APOLLO_COOKIE_PREFERENCES: 'cookie-preference',
  ACTIVE_SEARCH: 'search.active-search',
  /** Earlier versions left a raw "light" or "dark" here. */
  THEME_SCHEME: 'app.theme-scheme',

  // The session: strings that `getItem`, `setItem` and `removeItem` keep in an encrypted store
  QUARVO_SESSION_ID: 'quarvosid',
  QUARVO_PERSISTENT_SESSION_ID: 'quarvopsid',
  QUARVO_ACCESS_TOKEN: 'quarvoat',
  QUARVO_REFRESH_TOKEN: 'quarvort',

  // Persist keys of slices of the application store
  QUARVO_SEARCH_FILTERS: 'quarvo-search-filters',
  QUARVO_RECENT_LOCATIONS: 'quarvo-recent-locations',

  // Not in use, but old installations may hold values under them
  LOCATION_PERMISSION_GIVEN: 'location-permission-given',
  HAS_DIALOG_BOX_BEEN_SHOWN: 'has-dialog-box-been-shown',
  IS_USER_ONBOARDING: 'is-user-onboarding',
} as const;

type Maybe<T> = T | null | undefined;

/** A key made from a missing id would be shared by everybody, so that is refused. */
function buildKey(prefix: string, idName: string, id: Maybe<string | number>, isValid: boolean): string {
  if (!isValid) throw new Error(`Invalid ${idName} used for generating "${prefix}*" storage key`);
  return `${prefix}${id}`;
}

/** Keys that hold one JSON value for each user, property or flow. */
export const DynamicStorageKeys = {
  hasSeenRelationshipPrompt: (uprn: Maybe<string>) =>
    buildKey('has-seen-relationship-prompt:uprn:', 'UPRN', uprn, uprn !== null && uprn !== undefined),
  leadFormValues: (isLoggedIn: Maybe<boolean>, userId: Maybe<number>) =>
    `lead-form-values_${isLoggedIn === true && Number.isFinite(userId) ? userId : 'loggedout'}`,
  searchProfile: (userId: Maybe<number>) =>
    buildKey('search.search-profile:user:', 'userId', userId, Number.isFinite(userId)),
  savedSearchViewDates: (userId: Maybe<number>) =>
    buildKey('search.saved-search-view-dates:user:', 'userId', userId, Number.isFinite(userId)),
  repaymentData: (uprn: Maybe<string>) => buildKey('repayment-data-', 'UPRN', uprn, Boolean(uprn)),
  questionSetForm: (flowId: Maybe<string>) =>
    buildKey('question-set:form:', 'flowId', flowId, Boolean(flowId?.trim())),
};
