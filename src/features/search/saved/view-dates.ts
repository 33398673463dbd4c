import { DynamicStorageKeys, getItem, setItem } from '@/storage';
import { isRecord } from '@/utils/json';

export const SAVED_SEARCH_MAX_ENTRIES = 10;

/** By alert number: when the search's results were last looked at, in UTC as "2025-07-01T10:00:00". */
export type SavedSearchViewDates = ReadonlyMap<string, string>;

/** "alert_123" gives "123". */
export const toAlertNumber = (alertId: string): string => alertId.replace(/^alert_/, '');

const now = () => new Date().toISOString().slice(0, 'YYYY-MM-DDTHH:MM:SS'.length);

export function getSavedSearchViewDates(userId: number): SavedSearchViewDates {
  const stored = getItem(DynamicStorageKeys.savedSearchViewDates(userId));
  const entries = isRecord(stored) ? Object.entries(stored) : [];
  return new Map(entries.filter((entry): entry is [string, string] => typeof entry[1] === 'string'));
}

/** The oldest view makes room for an eleventh. */
export function setSavedSearchLastViewedAt(userId: number, alertNumber: string, time = now()): void {
  const dates = new Map(getSavedSearchViewDates(userId)).set(alertNumber, time);
  if (dates.size > SAVED_SEARCH_MAX_ENTRIES) {
    const [oldest] = [...dates].reduce((older, entry) => (entry[1] < older[1] ? entry : older));
    dates.delete(oldest);
  }
  setItem(DynamicStorageKeys.savedSearchViewDates(userId), Object.fromEntries(dates));
}
