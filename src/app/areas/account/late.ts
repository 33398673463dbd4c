import { AppearanceScreen } from '@/screens/account/appearance';
import { AccountChangeEmailVerificationScreen, ChangeEmailScreen } from '@/screens/account/change-email';
import { AccountDeletionScreen } from '@/screens/account/deletion';
import { FeedbackFormScreen, FeedbackScreen } from '@/screens/account/feedback';
import { AccountScreen } from '@/screens/account/home';
import { MarketingPreferencesSettingsScreen } from '@/screens/account/marketing';
import {
  MyHomeNotificationsScreen,
  NotificationPreferencesScreen,
  SavedSearchNotificationsScreen,
} from '@/screens/account/notifications';

export const ACCOUNT_LATE = {
  AccountScreen: () => AccountScreen,
  AppearanceScreen: () => AppearanceScreen,
  ChangeEmailScreen: () => ChangeEmailScreen,
  AccountChangeEmailVerificationScreen: () => AccountChangeEmailVerificationScreen,
  AccountDeletionScreen: () => AccountDeletionScreen,
  FeedbackScreen: () => FeedbackScreen,
  FeedbackFormScreen: () => FeedbackFormScreen,
  MarketingPreferencesSettingsScreen: () => MarketingPreferencesSettingsScreen,
  NotificationPreferencesScreen: () => NotificationPreferencesScreen,
  SavedSearchNotificationsScreen: () => SavedSearchNotificationsScreen,
  MyHomeNotificationsScreen: () => MyHomeNotificationsScreen,
};
