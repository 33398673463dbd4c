export { toEmailFrequency } from './email-frequency';
export { EmailFrequencySelector } from './email-frequency-selector';
export { NotificationToggles, type NotificationToggleRow } from './notification-toggles';
export { NotificationsDisabledAlert } from './notifications-disabled-alert';
export {
  addAlert,
  editAlert,
  readCachedAlerts,
  reloadSavedSearches,
  type AlertChange,
} from './saved-search-alerts';
export { useDebouncedNotify } from './use-debounced-notify';
