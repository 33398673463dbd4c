import {
  PropertyActionsActionSheetContentContainer,
  PropertyUpdateRelationshipActionSheetContainerContent,
} from '@/features/property/sheets';
import { MyHomeLocalActivityMapScreen } from '@/screens/my-home/activity-map';
import { PropertyAddressLookupScreen } from '@/screens/my-home/address-lookup';
import { BuyerDemandScreen } from '@/screens/my-home/buyer-demand';
import { PropertyConsentPreferencesScreen } from '@/screens/my-home/consent';
import { EquityCalculatorScreen, HomeEquityScreen } from '@/screens/my-home/equity';
import { MyHomeScreen } from '@/screens/my-home/home';
import { LocalMarketStatsScreen } from '@/screens/my-home/local-area';
import { PropertyPickerScreen } from '@/screens/my-home/picker';
import { PushNotificationNudge } from '@/screens/my-home/push-nudge';

export const MY_HOME_LATE = {
  MyHomeScreen: () => MyHomeScreen,
  PropertyPickerScreen: () => PropertyPickerScreen,
  PropertyAddressLookupScreen: () => PropertyAddressLookupScreen,
  PropertyConsentPreferencesScreen: () => PropertyConsentPreferencesScreen,
  LocalMarketStatsScreen: () => LocalMarketStatsScreen,
  MyHomeLocalActivityMapScreen: () => MyHomeLocalActivityMapScreen,
  BuyerDemandScreen: () => BuyerDemandScreen,
  HomeEquityScreen: () => HomeEquityScreen,
  EquityCalculatorScreen: () => EquityCalculatorScreen,
  PropertyActionsActionSheetContentContainer: () => PropertyActionsActionSheetContentContainer,
  PropertyUpdateRelationshipActionSheetContainerContent: () =>
    PropertyUpdateRelationshipActionSheetContainerContent,
  PushNotificationNudge: () => PushNotificationNudge,
};
