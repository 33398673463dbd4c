export { AppearanceScreen } from '@/screens/account/appearance';
export { AccountChangeEmailVerificationScreen, ChangeEmailScreen } from '@/screens/account/change-email';
export { AccountDeletionScreen } from '@/screens/account/deletion';
export { FeedbackFormScreen, FeedbackScreen } from '@/screens/account/feedback';
export { AccountScreen } from '@/screens/account/home';
export { MarketingPreferencesSettingsScreen } from '@/screens/account/marketing';
export {
  MyHomeNotificationsScreen,
  NotificationPreferencesScreen,
  SavedSearchNotificationsScreen,
} from '@/screens/account/notifications';
