export const AuthType = {
  Register: 'REGISTER',
  Signin: 'SIGNIN',
} as const;
export type AuthType = (typeof AuthType)[keyof typeof AuthType];

export const BestTimeToCallType = {
  Afternoon: 'afternoon',
  Anytime: 'anytime',
  Evening: 'evening',
  Morning: 'morning',
} as const;
export type BestTimeToCallType = (typeof BestTimeToCallType)[keyof typeof BestTimeToCallType];

export const ChangeUserEmailErrorCode = {
  EmailIsUnchanged: 'EMAIL_IS_UNCHANGED',
  FailedToSendOtp: 'FAILED_TO_SEND_OTP',
} as const;
export type ChangeUserEmailErrorCode = (typeof ChangeUserEmailErrorCode)[keyof typeof ChangeUserEmailErrorCode];

export const ConfidenceLevel = {
  High: 'HIGH',
  Low: 'LOW',
  Medium: 'MEDIUM',
} as const;
export type ConfidenceLevel = (typeof ConfidenceLevel)[keyof typeof ConfidenceLevel];

export const ContactPreference = {
  Email: 'EMAIL',
  NoPreference: 'NO_PREFERENCE',
  Phone: 'PHONE',
} as const;
export type ContactPreference = (typeof ContactPreference)[keyof typeof ContactPreference];

export const DynamicAgentPhoneResultErrorCode = {
  ApplicationError: 'application_error',
  AuthFailure: 'auth_failure',
  NoNumbersFound: 'no_numbers_found',
  RequestTimeout: 'request_timeout',
  UnknownError: 'unknown_error',
} as const;
export type DynamicAgentPhoneResultErrorCode = (typeof DynamicAgentPhoneResultErrorCode)[keyof typeof DynamicAgentPhoneResultErrorCode];

export const EstimatePreferenceType = {
  Agent: 'agent',
  Personalised: 'personalised',
  PriceBand: 'priceBand',
  Quarvo: 'quarvo',
} as const;
export type EstimatePreferenceType = (typeof EstimatePreferenceType)[keyof typeof EstimatePreferenceType];

export const HiddenListingReason = {
  IDoNotLikeTheLocation: 'i_do_not_like_the_location',
  IDoNotLikeTheLook: 'i_do_not_like_the_look',
  IHaveAlreadyContacted: 'i_have_already_contacted',
  IThinkItIsSuspicious: 'i_think_it_is_suspicious',
  ItIsMisdescribed: 'it_is_misdescribed',
  ItIsNoLongerAvailable: 'it_is_no_longer_available',
  ItIsOverpriced: 'it_is_overpriced',
} as const;
export type HiddenListingReason = (typeof HiddenListingReason)[keyof typeof HiddenListingReason];

export const ListingInclusion = {
  Expired: 'EXPIRED',
} as const;
export type ListingInclusion = (typeof ListingInclusion)[keyof typeof ListingInclusion];

export const ListingStatus = {
  ForSale: 'for_sale',
  RentUnderOffer: 'rent_under_offer',
  Rented: 'rented',
  SaleUnderOffer: 'sale_under_offer',
  Sold: 'sold',
  ToRent: 'to_rent',
} as const;
export type ListingStatus = (typeof ListingStatus)[keyof typeof ListingStatus];

export const NextBestActionEnum = {
  AcquireNewHomeowners: 'ACQUIRE_NEW_HOMEOWNERS',
  AllMarketingConsent: 'ALL_MARKETING_CONSENT',
  AppDownloads: 'APP_DOWNLOADS',
  ClaimHome: 'CLAIM_HOME',
  ContactableHomeowners: 'CONTACTABLE_HOMEOWNERS',
  ConvertSavedSearchToAlerts: 'CONVERT_SAVED_SEARCH_TO_ALERTS',
  EmailMarketingConsent: 'EMAIL_MARKETING_CONSENT',
  ForSaleEngagement: 'FOR_SALE_ENGAGEMENT',
  HomepageCarousels: 'HOMEPAGE_CAROUSELS',
  NewHomeLeads: 'NEW_HOME_LEADS',
  Remortgage: 'REMORTGAGE',
  ThirdPartyMarketingConsents: 'THIRD_PARTY_MARKETING_CONSENTS',
  UpdateYourSituation: 'UPDATE_YOUR_SITUATION',
  VendorLeadNudge: 'VENDOR_LEAD_NUDGE',
} as const;
export type NextBestActionEnum = (typeof NextBestActionEnum)[keyof typeof NextBestActionEnum];

export const NextBestActionUpdateYourSituationTypeEnum = {
  KeepExistingAnswer: 'KEEP_EXISTING_ANSWER',
  NoAnswer: 'NO_ANSWER',
  ResurfaceSeller: 'RESURFACE_SELLER',
  Update: 'UPDATE',
} as const;
export type NextBestActionUpdateYourSituationTypeEnum = (typeof NextBestActionUpdateYourSituationTypeEnum)[keyof typeof NextBestActionUpdateYourSituationTypeEnum];

export const PreferredAuthFlow = {
  Otp: 'OTP',
  Password: 'PASSWORD',
} as const;
export type PreferredAuthFlow = (typeof PreferredAuthFlow)[keyof typeof PreferredAuthFlow];

export const PublicationStatus = {
  Expired: 'Expired',
  Live: 'Live',
} as const;
export type PublicationStatus = (typeof PublicationStatus)[keyof typeof PublicationStatus];

export const SavedSearchAlertChannel = {
  Email: 'EMAIL',
  Mobile: 'MOBILE',
} as const;
export type SavedSearchAlertChannel = (typeof SavedSearchAlertChannel)[keyof typeof SavedSearchAlertChannel];

export const SemanticMatchQuality = {
  Great: 'GREAT',
  Partial: 'PARTIAL',
} as const;
export type SemanticMatchQuality = (typeof SemanticMatchQuality)[keyof typeof SemanticMatchQuality];

export const TrackedPropertyRelationship = {
  Homeowner: 'HOMEOWNER',
  Interested: 'INTERESTED',
  InterestedInBuying: 'INTERESTED_IN_BUYING',
  Landlord: 'LANDLORD',
  Tenant: 'TENANT',
} as const;
export type TrackedPropertyRelationship = (typeof TrackedPropertyRelationship)[keyof typeof TrackedPropertyRelationship];

export const TransactionType = {
  Rent: 'RENT',
  Sale: 'SALE',
} as const;
export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];

export const TypeOfEnquiry = {
  Curious: 'CURIOUS',
  Let: 'LET',
  Remortgage: 'REMORTGAGE',
  Sell: 'SELL',
} as const;
export type TypeOfEnquiry = (typeof TypeOfEnquiry)[keyof typeof TypeOfEnquiry];

export const Urgency = {
  MoreThanSixMonths: 'MORE_THAN_SIX_MONTHS',
  ThreeToSixMonths: 'THREE_TO_SIX_MONTHS',
  ZeroToThreeMonths: 'ZERO_TO_THREE_MONTHS',
} as const;
export type Urgency = (typeof Urgency)[keyof typeof Urgency];

export const UserSituationBooleanValue = {
  No: 'no',
  PreferNotToSay: 'prefer_not_to_say',
  Yes: 'yes',
} as const;
export type UserSituationBooleanValue = (typeof UserSituationBooleanValue)[keyof typeof UserSituationBooleanValue];

export const UserSituationWhatIsYourCurrentPropertyGoalValue = {
  BuyAProperty: 'buy_a_property',
  Other: 'other',
  Remortgage: 'remortgage',
  RentAProperty: 'rent_a_property',
  SellMyProperty: 'sell_my_property',
  TrackTheValueOfMyHome: 'track_the_value_of_my_home',
} as const;
export type UserSituationWhatIsYourCurrentPropertyGoalValue = (typeof UserSituationWhatIsYourCurrentPropertyGoalValue)[keyof typeof UserSituationWhatIsYourCurrentPropertyGoalValue];
