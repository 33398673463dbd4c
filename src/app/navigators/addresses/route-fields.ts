import { SCREEN, type RouteName, type RouteParams } from '@/navigation';

import { boolean, digits, number, oneOf, optional, text, type Field } from './fields';

/** Marks a route that is given loaded records, callbacks, personal data or content that an address must not choose. */
export const IN_MEMORY = 'in-memory';

type Entry<Name extends RouteName> =
  | typeof IN_MEMORY
  | { [Key in keyof NonNullable<RouteParams[Name]>]?: Field<NonNullable<RouteParams[Name]>[Key]> };

type NeedsParams = { [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name }[RouteName];

const uprn = { uprn: digits };
const signIn = { authenticationType: oneOf('sign-in', 'register') };

/** The parameters that stand in each route's address. Every route that needs parameters has to be named. */
export const ROUTE_FIELDS: { [Name in NeedsParams]: Entry<Name> } & { [Name in RouteName]?: Entry<Name> } = {
  // Only the app itself decides to show these.
  [SCREEN.SPLASH]: IN_MEMORY,
  [SCREEN.TABS]: IN_MEMORY,
  [SCREEN.FORCE_UPDATE]: IN_MEMORY,
  [SCREEN.LOADING_OVERLAY]: IN_MEMORY,
  [SCREEN.NETWORK_ISSUE_SCREEN]: IN_MEMORY,

  [SCREEN.WEB_VIEW]: IN_MEMORY,

  // These two have addresses of their own, see search-address.ts.
  [SCREEN.SEARCH_FILTERS]: IN_MEMORY,
  [SCREEN.SEARCH_RESULTS]: IN_MEMORY,
  [SCREEN.SEARCH_RESULTS_MAP_VIEW]: IN_MEMORY,
  [SCREEN.SEARCH_SEMANTIC]: IN_MEMORY,

  [SCREEN.LISTING_DETAILS]: { listingId: digits },
  [SCREEN.LISTING_DETAILS_GALLERY]: IN_MEMORY,
  [SCREEN.IMAGE_VIEWER]: IN_MEMORY,
  [SCREEN.PROPERTY_MAP]: IN_MEMORY,
  [SCREEN.INFO]: IN_MEMORY,
  [SCREEN.PROPERTY_EV_CHARGING]: IN_MEMORY,
  [SCREEN.LISTING_LANDMARKS]: IN_MEMORY,
  [SCREEN.LISTING_DOWNLOADS]: IN_MEMORY,
  [SCREEN.LISTING_FLOORPLANS]: IN_MEMORY,
  [SCREEN.LISTING_ADDITIONAL_INFO]: IN_MEMORY,
  [SCREEN.LISTING_REPORT]: IN_MEMORY,
  [SCREEN.BUYING_SCHEME]: IN_MEMORY,
  [SCREEN.NEW_LISTINGS]: IN_MEMORY,

  [SCREEN.CONTACT_AGENT]: IN_MEMORY,
  [SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]: IN_MEMORY,
  [SCREEN.FOLLOW_UP_FORM]: IN_MEMORY,
  [SCREEN.NUSK_SB_QUESTIONS]: IN_MEMORY,
  [SCREEN.FOLLOW_UP_SIMILAR_LISTINGS]: IN_MEMORY,
  [SCREEN.FOLLOW_UP_YES_MIP]: IN_MEMORY,
  [SCREEN.FOLLOW_UP_NO_MIP]: IN_MEMORY,

  [SCREEN.AUTHENTICATION]: signIn,
  [SCREEN.PASSWORD_AUTH]: signIn,
  [SCREEN.CHANGE_PASSWORD]: IN_MEMORY,

  [SCREEN.PRIVACY_SETTINGS]: { isOnboardingFlow: boolean },
  [SCREEN.LEGAL_SCREEN]: { path: oneOf('privacy', 'terms') },
  [SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN]: IN_MEMORY,
  [SCREEN.FEEDBACK_FORM]: { category: oneOf('bug', 'usability', 'feature'), title: text },
  [SCREEN.MARKETING_PREFERENCES]: { hasMyHomeProperty: boolean, showFirstPartyOptIn: optional(boolean) },
  [SCREEN.MY_SITUATION]: { hasMyHomeProperty: boolean },

  [SCREEN.MY_HOME]: { initialTab: optional(oneOf('Feed', 'Sell', 'Mortgage & Equity', 'Local Area')) },
  [SCREEN.PROPERTY_ADDRESS_LOOKUP]: { activity: oneOf('onboarding', 'my_home_hub', 'my_home') },
  [SCREEN.PROPERTY_CONSENT_PREFERENCES]: IN_MEMORY,
  [SCREEN.LOCAL_MARKET_STATS]: IN_MEMORY,
  [SCREEN.MY_HOME_LISTING_CARD]: { listingId: digits, uprn: optional(digits) },
  [SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP]: { uprn: optional(digits) },
  [SCREEN.HOME_EQUITY]: IN_MEMORY,
  [SCREEN.EQUITY_CALCULATOR]: IN_MEMORY,
  [SCREEN.ESTIMATE_PREFERENCE]: IN_MEMORY,
  [SCREEN.BUYER_DEMAND]: uprn,
  [SCREEN.CHANGE_ESTIMATE_QUESTIONS]: uprn,
  [SCREEN.EDIT_ATTRIBUTES_SCREEN]: IN_MEMORY,

  [SCREEN.MORTGAGE_CALCULATOR]: { price: optional(number) },
  [SCREEN.REPAYMENT_CALCULATOR]: IN_MEMORY,
  [SCREEN.REMORTGAGE_DATA_CAPTURE]: uprn,
  [SCREEN.MORTGAGE_SITUATION]: uprn,
  [SCREEN.MORTGAGE_REMINDERS]: uprn,
  [SCREEN.DEAL_END_DATE]: uprn,
  [SCREEN.NUSK_HANDOVER_SCREEN]: uprn,

  [SCREEN.HOUSE_PRICES_PROPERTY_DETAILS]: uprn,
  [SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]: IN_MEMORY,
  [SCREEN.HOUSE_PRICES_SEARCH_FILTERS]: IN_MEMORY,
};
