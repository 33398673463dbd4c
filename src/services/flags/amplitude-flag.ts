// The demo page reads this file under Node, so it imports nothing.

export const AmplitudeFlag = {
  A_A_TEST: 'a-a-apps',
  REPORT_LISTING_SCREEN: 'ff_app_1299_report_listing',
  AUTH_REFACTOR: 'user-par-1984-auth-refactor',
  NEW_SEARCH_SCREEN_V3: 'sr_4285_new_search_screen_v3',
  NEW_SEARCH_SCREEN_V4: 'sr_4336_new_search_screen_v4',
  SIZE_DISPLAY: 'sr-4259-size-filter-app',
  MY_SITUATION: 'qapp-1445-my-situation-feature',
  MY_HOME_NEWSFEED: 'crme-my-home-newsfeed',
  DARK_MODE: 'qapp-877-dark-mode',
  SEARCH_THIS_AREA: 'qapp-1632-search-this-area',
  NOTIFICATION_CENTRE: 'qapp-1483-notification-centre',
  NUSK_SERIOUS_BUYER_NON_DIRORIDI: 'hmt-1198_nusk_serious_buyer_callback_non_diroridi',
  CHANGE_ESTIMATE_AGENT_VAL: 'crme-change-estimate-agent-val',
  SEMANTIC_SEARCH: 'sr-4412-semantic-search',
  SESSION_REPLAY_MEASUREMENT: 'dat-2282-session-replay-measurement',
} as const;

export type AmplitudeFlag = (typeof AmplitudeFlag)[keyof typeof AmplitudeFlag];

export const DEFAULT_VARIANT = 'control';

export const AMPLITUDE_FLAG_DEFAULTS = Object.fromEntries(
  Object.values(AmplitudeFlag).map((flag) => [flag, DEFAULT_VARIANT]),
) as Record<AmplitudeFlag, string>;

/** The one variant that switches each flag's feature on. The A/A test switches nothing. */
export const FLAG_SWITCH_VALUES = {
  [AmplitudeFlag.REPORT_LISTING_SCREEN]: 'on',
  [AmplitudeFlag.AUTH_REFACTOR]: 'unified_auth_flow',
  [AmplitudeFlag.NEW_SEARCH_SCREEN_V3]: 'treatment',
  [AmplitudeFlag.NEW_SEARCH_SCREEN_V4]: 'treatment',
  [AmplitudeFlag.SIZE_DISPLAY]: 'on',
  [AmplitudeFlag.MY_SITUATION]: 'on',
  [AmplitudeFlag.MY_HOME_NEWSFEED]: 'variant',
  [AmplitudeFlag.DARK_MODE]: 'on',
  [AmplitudeFlag.SEARCH_THIS_AREA]: 'treatment',
  [AmplitudeFlag.NOTIFICATION_CENTRE]: 'treatment',
  [AmplitudeFlag.NUSK_SERIOUS_BUYER_NON_DIRORIDI]: 'variant',
  [AmplitudeFlag.CHANGE_ESTIMATE_AGENT_VAL]: 'treatment',
  [AmplitudeFlag.SEMANTIC_SEARCH]: 'treatment',
  [AmplitudeFlag.SESSION_REPLAY_MEASUREMENT]: 'treatment',
} as const;

export type FeatureFlag = keyof typeof FLAG_SWITCH_VALUES;
