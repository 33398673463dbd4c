export const ACCOUNT_LATE = {
  AccountScreen: () =>
    (require('@/screens/account/home') as typeof import('@/screens/account/home')).AccountScreen,
  AppearanceScreen: () =>
    (require('@/screens/account/appearance') as typeof import('@/screens/account/appearance'))
      .AppearanceScreen,
  ChangeEmailScreen: () =>
    (require('@/screens/account/change-email') as typeof import('@/screens/account/change-email'))
      .ChangeEmailScreen,
  AccountChangeEmailVerificationScreen: () =>
    (require('@/screens/account/change-email') as typeof import('@/screens/account/change-email'))
      .AccountChangeEmailVerificationScreen,
  AccountDeletionScreen: () =>
    (require('@/screens/account/deletion') as typeof import('@/screens/account/deletion'))
      .AccountDeletionScreen,
  FeedbackScreen: () =>
    (require('@/screens/account/feedback') as typeof import('@/screens/account/feedback')).FeedbackScreen,
  FeedbackFormScreen: () =>
    (require('@/screens/account/feedback') as typeof import('@/screens/account/feedback')).FeedbackFormScreen,
  MarketingPreferencesSettingsScreen: () =>
    (require('@/screens/account/marketing') as typeof import('@/screens/account/marketing'))
      .MarketingPreferencesSettingsScreen,
  NotificationPreferencesScreen: () =>
    (require('@/screens/account/notifications') as typeof import('@/screens/account/notifications'))
      .NotificationPreferencesScreen,
  SavedSearchNotificationsScreen: () =>
    (require('@/screens/account/notifications') as typeof import('@/screens/account/notifications'))
      .SavedSearchNotificationsScreen,
  MyHomeNotificationsScreen: () =>
    (require('@/screens/account/notifications') as typeof import('@/screens/account/notifications'))
      .MyHomeNotificationsScreen,
};
