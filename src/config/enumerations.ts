export type ValueOf<Table> = Table[keyof Table];

export const NotificationTypeEnum = {
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
  WARN_NOTIFICATION_DISABLED: 'warnNotificationDisabled',
} as const;
export type NotificationTypeEnum = ValueOf<typeof NotificationTypeEnum>;

/** The sort sheet lists these in this order. */
export const SearchSortOrder = {
  RECOMMENDED: 'recommended',
  BEST_MATCH: 'sort_semantic',
  NEWEST_LISTINGS: 'newest_listings',
  HIGHEST_PRICE: 'highest_price',
  LOWEST_PRICE: 'lowest_price',
  MOST_REDUCED: 'most_reduced',
  LARGEST_SIZE: 'largest_size',
  SMALLEST_SIZE: 'smallest_size',
} as const;
export type SearchSortOrder = ValueOf<typeof SearchSortOrder>;

export const AuthenticationType = { REGISTER: 'register', SIGN_IN: 'sign-in' } as const;
export type AuthenticationType = ValueOf<typeof AuthenticationType>;

export const AuthenticationNetwork = {
  KVR: 'KVR',
  KVR_OTP: 'kvr-otp',
  GOOGLE: 'google',
  APPLE: 'apple',
} as const;
export type AuthenticationNetwork = ValueOf<typeof AuthenticationNetwork>;
