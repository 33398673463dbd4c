export { MyHomeNotificationsScreen } from './my-home-notifications-screen';
export { NotificationPreferencesScreen } from './notification-preferences-screen';
export { SavedSearchNotificationsScreen } from './saved-search-notifications-screen';
