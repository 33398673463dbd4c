export const MY_HOME_LATE = {
  MyHomeScreen: () =>
    (require('@/screens/my-home/home') as typeof import('@/screens/my-home/home')).MyHomeScreen,
  PropertyPickerScreen: () =>
    (require('@/screens/my-home/picker') as typeof import('@/screens/my-home/picker')).PropertyPickerScreen,
  PropertyAddressLookupScreen: () =>
    (require('@/screens/my-home/address-lookup') as typeof import('@/screens/my-home/address-lookup'))
      .PropertyAddressLookupScreen,
  PropertyConsentPreferencesScreen: () =>
    (require('@/screens/my-home/consent') as typeof import('@/screens/my-home/consent'))
      .PropertyConsentPreferencesScreen,
  LocalMarketStatsScreen: () =>
    (require('@/screens/my-home/local-area') as typeof import('@/screens/my-home/local-area'))
      .LocalMarketStatsScreen,
  MyHomeLocalActivityMapScreen: () =>
    (require('@/screens/my-home/activity-map') as typeof import('@/screens/my-home/activity-map'))
      .MyHomeLocalActivityMapScreen,
  BuyerDemandScreen: () =>
    (require('@/screens/my-home/buyer-demand') as typeof import('@/screens/my-home/buyer-demand'))
      .BuyerDemandScreen,
  HomeEquityScreen: () =>
    (require('@/screens/my-home/equity') as typeof import('@/screens/my-home/equity')).HomeEquityScreen,
  EquityCalculatorScreen: () =>
    (require('@/screens/my-home/equity') as typeof import('@/screens/my-home/equity')).EquityCalculatorScreen,
  PropertyActionsActionSheetContentContainer: () =>
    (require('@/features/property/sheets') as typeof import('@/features/property/sheets'))
      .PropertyActionsActionSheetContentContainer,
  PropertyUpdateRelationshipActionSheetContainerContent: () =>
    (require('@/features/property/sheets') as typeof import('@/features/property/sheets'))
      .PropertyUpdateRelationshipActionSheetContainerContent,
  PushNotificationNudge: () =>
    (require('@/screens/my-home/push-nudge') as typeof import('@/screens/my-home/push-nudge'))
      .PushNotificationNudge,
};
