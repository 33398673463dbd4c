export {
  PropertyActionsActionSheetContentContainer,
  PropertyUpdateRelationshipActionSheetContainerContent,
} from '@/features/property/sheets';
export { MyHomeLocalActivityMapScreen } from '@/screens/my-home/activity-map';
export { PropertyAddressLookupScreen } from '@/screens/my-home/address-lookup';
export { BuyerDemandScreen } from '@/screens/my-home/buyer-demand';
export { PropertyConsentPreferencesScreen } from '@/screens/my-home/consent';
export { EquityCalculatorScreen, HomeEquityScreen } from '@/screens/my-home/equity';
export { MyHomeScreen } from '@/screens/my-home/home';
export { LocalMarketStatsScreen } from '@/screens/my-home/local-area';
export { PropertyPickerScreen } from '@/screens/my-home/picker';
export { PushNotificationNudge } from '@/screens/my-home/push-nudge';
