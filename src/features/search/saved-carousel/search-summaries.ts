import type { StoredSavedSearch } from '@/features/search/labels';
import { getNormalisedSearchURL } from '@/features/search/path';
import { toAlertNumber, unpackKeptFilters, type SavedSearchViewDates } from '@/features/search/saved';
import { SavedSearchAlertChannel, type SavedSearchSummariesQuery } from '@/graphql';
import type { RecentSearch } from '@/state/search-filters';
import { compact } from '@/utils/list';

/** Searches that were never opened on this device count their new listings from here. */
const SAVED_SEARCH_FEATURE_RELEASE_DATE = '2026-03-01T00:00:00';

type SearchSummary = { count: number; imageUrls: string[] };

export type SearchWithSummary = (StoredSavedSearch | RecentSearch) & {
  summary?: SearchSummary;
  /** Without one the count goes back months, and says nothing about what the user has missed. */
  hasStoredViewDate: boolean;
};

type Answer = SavedSearchSummariesQuery['savedSearchSummaries'] | undefined;
type Entry = NonNullable<Answer>[number] | undefined;

function getAlertNumbers(alerts: StoredSavedSearch['alerts']): string[] {
  return compact(alerts).flatMap(({ id }) => toAlertNumber(id) || []);
}

/** The path that finds what has been added to a saved search since the user last looked at it. */
export function getSummaryRequest(search: StoredSavedSearch, viewDates: SavedSearchViewDates) {
  const pushAlerts = getAlertNumbers(
    compact(search.alerts).filter(({ channel }) => channel === SavedSearchAlertChannel.Mobile),
  );
  const userAlertId = pushAlerts.find((alert) => viewDates.has(alert)) ?? pushAlerts[0];
  const viewDate = userAlertId === undefined ? undefined : viewDates.get(userAlertId);
  const added = viewDate ?? SAVED_SEARCH_FEATURE_RELEASE_DATE;
  const filters = { ...unpackKeptFilters(search.filters).filters, added };

  return {
    search,
    path: getNormalisedSearchURL({ page: 1, userAlertId, filters }),
    hasStoredViewDate: viewDate !== undefined,
  };
}

export function toSummary(entry: Entry): SearchSummary | undefined {
  if (!entry) return undefined;
  return { count: entry.count ?? 0, imageUrls: compact(entry.images).flatMap(({ src }) => src ?? []) };
}

/** The server names a search by its id, by one of its alerts, or not at all. */
export function findSummary(answer: Answer, search: StoredSavedSearch, position: number) {
  for (const name of [search.id, ...getAlertNumbers(search.alerts)]) {
    const named = answer?.findLast((entry) => entry?.savedSearchId === name);
    if (named) return toSummary(named);
  }
  return toSummary(answer?.[position]);
}
