// The demo page reads this file under Node, so it imports nothing.

export const RemoteConfigurableFeature = {
  AD_UNIT_IDS: 'ad_unit_ids',
  DISPLAY_EXPERIAN_AD_UNITS: 'display_experian_ad_units',
  DISPLAY_IN_SEARCH_ADS: 'in_search_ads_enabled',
  ENERGY_WIDGET_INFO: 'energy_widget_info',
  EVENT_BLOCK_LIST: 'event_block_list',
  SENTRY_ERROR_BLOCK_LIST: 'sentry_error_block_list',
  EXPERIAN_LDP_AD_UNIT_CONFIG: 'experian_ldp_ad_unit_ids_new',
  EXPERIAN_LSRP_AD_UNIT_CONFIG: 'experian_lsrp_ad_unit_config_new',
  SEARCH_ADVERT_DISPLAY_INTERVAL: 'in_search_ads_interval',
  NUSK_BANNER: 'nusk_banner_5_16_0',
  MORTGAGE_PROVIDER_INFO: 'mortgage_provider_info',
  MINIMUM_APP_VERSION: 'minimum_app_version',
} as const;

/**
 * The union of the key strings, such as 'ad_unit_ids', and not of the property names. A key added
 * to the object joins it by itself, which relies on `as const`: without that the values would
 * widen to plain string.
 */
export type RemoteConfigurableFeature =
  (typeof RemoteConfigurableFeature)[keyof typeof RemoteConfigurableFeature];
