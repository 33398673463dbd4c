/**
 * Everything that is stored on the phone, in a list for each owner. The list alone decides what a sign-out and the
 * deletion of an account remove (`forgetUserValues`). A store takes no other keys.
 *
 * Each key also has one form: JSON values go through `getItem` and `setItem`, raw ones through `storage`
 * itself. Installed apps hold these texts, so they never change.
 */

/** The phone's own, and what people have done on it. It stays, and the next user finds it too. */
const PHONE = {
  // Raw booleans
  FIRST_TIME_INIT_COMPLETED: 'first_time_init_completed',
  HAS_SANITIZED_ANONYMOUS_ID: 'has-sanitized-anonymous-id',
  ATT_AUTHORISATION_STATUS: 'att-authorisation-status',
  SEMANTIC_SEARCH_FILTERS_INTRO_SEEN: 'search.ideal-features-intro-seen',
  SEARCH_PROFILE_WITHOUT_USER_REMOVED: 'search_profile_v2_migrated',
  SEARCH_PROFILE_SCORES_REMAPPED: 'search_profile_v3_score_remap_migrated',
  /** Firebase is still to forget the push token that a session left behind. */
  IS_PUSH_TOKEN_SPENT: 'is-push-token-spent',
  /** The web pages' own storage is still to be emptied after a sign-out. */
  HOLDS_OLD_WEB_DATA: 'holds-old-web-data',
  /** What sign-outs under earlier versions left here has been removed. */
  ARE_EARLIER_USERS_FORGOTTEN: 'are-earlier-users-forgotten',

  // Raw strings, "true" once the thing is done
  /** In `searchStorage`. */
  HIDDEN_LISTINGS_MIGRATED: 'hidden_listings_migrated',
  /** The note that addresses can be searched has been dismissed. */
  NEW_PROPERTY_AUTOCOMPLETION: 'new-property-autocompletion',

  // Other raw strings
  PERSISTED_ANONYMOUS_ID: 'persisted-anonymous-id',
  PUSH_NOTIFICATION_NUDGE_DISMISSED_AT: 'push-notification-nudge-dismissed-at',
  GAM_PUBLISHER_PROVIDED_ID: 'ads.gam-publisher-provided-id',

  // Raw numbers
  FOLLOW_UP_FORM_STORAGE_KEY: 'last-follow-up-form-session',

  // JSON
  TOOLTIPS: 'tooltips',
  IS_USER_ONBOARDED: 'is-user-onboarded',
  FIRST_PARTY_MARKETING_OPT_OUT_TIMESTAMP: 'first-party-marketing-opt-out-timestamp',
  USER_AGENT_KEY: 'userAgent',
  APOLLO_COOKIE_PREFERENCES: 'cookie-preference',
  APOLLO_CONTACTED_LISTINGS: 'contacted-listings',
  ACTIVE_SEARCH: 'search.active-search',
  /** In `searchStorage`: what was hidden before hiding was kept on the server. */
  HIDDEN_LISTINGS: 'hidden_listings',
  /** Earlier versions left a raw "light" or "dark" here. */
  THEME_SCHEME: 'app.theme-scheme',

  // Not in use, but old installations may hold values under them
  LOCATION_PERMISSION_GIVEN: 'location-permission-given',
  HAS_DIALOG_BOX_BEEN_SHOWN: 'has-dialog-box-been-shown',
  IS_USER_ONBOARDING: 'is-user-onboarding',
} as const;

/** The signed-in user's. It leaves with the session. */
const USER = {
  APOLLO_MY_HOME_UPRN: 'apollo-my-home-uprn',

  // In the store of `getEncryptedStorage`
  NUSK_LEAD_STORAGE_KEY: 'nusk-lead-data',
  /** A sign-in that waits for its passcode: the e-mail address, and what the user was doing. */
  UNFINISHED_SIGN_IN: 'unfinished-sign-in',

  // Left by earlier versions, and removed at the start
  SAVED_SEARCH_NOTES: 'search.saved-search-notes',
  SEARCH_PROFILE_WITHOUT_USER: 'search.search-profile',
  CLOUDFLARE_CHALLENGE: 'cloudflare:challenge',
  CLOUDFLARE_CLEARANCE: 'cf_clearance',
} as const;

/** Slices of the application store, whose records stand under these names. */
const PHONES_SLICES = {
  /** The recent searches. */
  QUARVO_SEARCH_FILTERS: 'quarvo-search-filters',
  QUARVO_RECENT_LOCATIONS: 'quarvo-recent-locations',
  QUARVO_SEARCH: 'quarvo-search',
  QUARVO_HOUSE_PRICES: 'quarvo-house-prices',
} as const;

const USERS_SLICES = { NUSK_SERIOUS_BUYER: 'nusk-serious-buyer' } as const;

/** The session: strings that `getItem`, `setItem` and `removeItem` keep in an encrypted store. */
const SESSION = {
  QUARVO_SESSION_ID: 'quarvosid',
  QUARVO_PERSISTENT_SESSION_ID: 'quarvopsid',
  QUARVO_ACCESS_TOKEN: 'quarvoat',
  QUARVO_REFRESH_TOKEN: 'quarvort',
  /** The push token under which the server sends this session's alerts. */
  REGISTERED_PUSH_TOKEN: 'registered-push-token',
  /** A JSON text: the sessions that have ended here, and that the server has not heard of yet. */
  ENDED_SESSIONS: 'ended-sessions',
} as const;

export const StorageKeys = {
  ...PHONE,
  ...USER,
  ...PHONES_SLICES,
  ...USERS_SLICES,
  ...SESSION,
};

type Maybe<T> = T | null | undefined;

/** A key made from a missing id would be shared by all users, so that is refused. */
function buildKey<Prefix extends string>(
  prefix: Prefix,
  idName: string,
  id: Maybe<string | number>,
  isValid: boolean,
): `${Prefix}${string}` {
  if (!isValid) throw new Error(`Invalid ${idName} used for generating "${prefix}*" storage key`);
  return `${prefix}${id}`;
}

/** Stored under the account's id, so that no other user sees it. Kept on sign-out, deleted with the account. */
const ACCOUNT_PREFIXES = {
  leadFormValues: 'lead-form-values_',
  searchProfile: 'search.search-profile:user:',
  savedSearchViewDates: 'search.saved-search-view-dates:user:',
  waitingOptOut: 'waiting-opt-out:user:',
  repayment: 'repayment-data:user:',
} as const;

/** Under the account's id too, but kept only when the server ends the session: the user's own sign-out removes it. */
const CHOSEN_HOME_PREFIX = 'chosen-home:user:';

/** Keys that hold one JSON value for each user, property or flow. */
export const DynamicStorageKeys = {
  leadFormValues: (isLoggedIn: Maybe<boolean>, userId: Maybe<number>) =>
    `${ACCOUNT_PREFIXES.leadFormValues}${isLoggedIn === true && Number.isFinite(userId) ? userId : 'loggedout'}` as const,
  searchProfile: (userId: Maybe<number>) =>
    buildKey(ACCOUNT_PREFIXES.searchProfile, 'userId', userId, Number.isFinite(userId)),
  savedSearchViewDates: (userId: Maybe<number>) =>
    buildKey(ACCOUNT_PREFIXES.savedSearchViewDates, 'userId', userId, Number.isFinite(userId)),
  chosenHome: (userId: number) => `${CHOSEN_HOME_PREFIX}${userId}` as const,
  /** By account id, or by the e-mail address of a signed-out user, whose opt-out is kept until it is sent. */
  waitingOptOut: (person: number | string) => `${ACCOUNT_PREFIXES.waitingOptOut}${person}` as const,
  /** Without an account, the key of earlier versions, whose value leaves with the session. */
  repaymentData: (uprn: string, userId?: number) =>
    buildKey(
      userId ? `${ACCOUNT_PREFIXES.repayment}${userId}:` : 'repayment-data-',
      'UPRN',
      uprn,
      uprn !== '',
    ),

  // These name homes, so they are the user's and leave with the session.
  hasSeenRelationshipPrompt: (uprn: Maybe<string>) =>
    buildKey('has-seen-relationship-prompt:uprn:', 'UPRN', uprn, uprn !== null && uprn !== undefined),
  questionSetForm: (flowId: Maybe<string>) =>
    buildKey('question-set:form:', 'flowId', flowId, Boolean(flowId?.trim())),
};

type ValueOf<Table> = Table[keyof Table];

export type SessionKey = ValueOf<typeof SESSION>;
export type SliceKey = ValueOf<typeof PHONES_SLICES & typeof USERS_SLICES>;
export type StorageKey =
  | Exclude<ValueOf<typeof StorageKeys>, SliceKey>
  | ReturnType<ValueOf<typeof DynamicStorageKeys>>
  | `persist:${SliceKey}`;

const isIn = (table: Record<string, string>, key: string) => Object.values(table).includes(key);

export const isSessionKey = (key: string): key is SessionKey => isIn(SESSION, key);

/** How a session ends. */
export type SessionEnd = {
  /** Of an account that is deleted with it. */
  deletedUserId?: number;
  /** By the server. If the same user signs in again, they go on where they were. */
  isInterruption?: boolean;
};

/** Whether the value is removed when a session ends. A key that no list knows is of an earlier version, and goes. */
export function leavesWithUser(key: string, { deletedUserId, isInterruption }: SessionEnd = {}): boolean {
  if (isIn({ ...PHONE, ...PHONES_SLICES }, key.replace('persist:', ''))) return false;
  if (key.startsWith(CHOSEN_HOME_PREFIX)) return !isInterruption;
  const prefix = Object.values(ACCOUNT_PREFIXES).find((start) => key.startsWith(start));
  if (!prefix) return true;
  const [accountId] = key.slice(prefix.length).split(':');
  // On a sign-out there is no such id, so these stay.
  return accountId === String(deletedUserId);
}
