export { changeSavedSearch, findSavedSearch } from './change-saved-search';
export { toEmailFrequency } from './email-frequency';
export { EmailFrequencySelector } from './email-frequency-selector';
export { NotificationToggles, type NotificationToggleRow } from './notification-toggles';
export { NotificationsDisabledAlert } from './notifications-disabled-alert';
export {
  getSavedSearchChoices,
  type AlertChannel,
  type AlertWrite,
  type SavedSearchChoices,
} from './saved-search-choices';
export { useDebouncedNotify } from './use-debounced-notify';
