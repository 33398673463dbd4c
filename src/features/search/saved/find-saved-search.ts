import type { StoredSavedSearch } from '@/features/search/labels';
import { selectFiltersBySection, toQueryStringNormalised } from '@/features/search/path';
import type { SearchParamsFilters } from '@/state/search-filters';
import { tryDecodeURIComponent } from '@/utils/url';

import { formatFilters } from './format-filters';
import { addNotes, getSavedSearchNotes, type SavedSearchNotes } from './saved-search-notes';
import { toSearch } from './to-search';

const NO_CHOICES = { name: '', mobile: false, email: false, emailFrequency: 0 };

/** A search as the server keeps it. */
export const toKeptFilters = (filters: SearchParamsFilters): SearchParamsFilters => ({
  ...filters,
  sizeSqft: undefined,
  incentive: undefined,
  semanticKeywords: undefined,
  isDevelopment: undefined,
});

/** One text for all searches that find the same homes, in whatever form, order or view their filters stand. */
function nameSearch(filters: SearchParamsFilters): string {
  const own: SearchParamsFilters = selectFiltersBySection(filters, filters.section);
  const { sizeSqft, incentive, semanticKeywords, isDevelopment } = own;
  const { q: _label, newHomes, polyenc, ...fields } = formatFilters(own, NO_CHOICES);
  const chosen = {
    ...fields,
    newHomes: newHomes === 'include' ? '' : newHomes,
    // A map's area is escaped when it comes from the map or an address.
    polyenc: [polyenc ?? []].flat().map((area) => tryDecodeURIComponent(area ?? '')),
    sizeSqft,
    incentive,
    semanticKeywords,
    isDevelopment,
  };
  const sorted = Object.entries(chosen).map(([field, value]) => [
    field,
    Array.isArray(value) ? [...value].sort() : value,
  ]);
  return toQueryStringNormalised(Object.fromEntries(sorted));
}

/** Tells this phone which saved search these filters are. */
export function noteSavedSearch(filters: SearchParamsFilters, savedSearchId: string): void {
  addNotes([nameSearch(filters), nameSearch(toKeptFilters(filters))], savedSearchId);
}

/** The server's list leaves out travel times. */
const hasTravelTime = (notes: SavedSearchNotes, savedSearchId: string) =>
  notes.some(([known, id]) => id === savedSearchId && /\bduration=/.test(known));

/**
 * For a saved search that was opened from the server's list. The filters there may be those of another one too, and
 * are this one's from now on, unless it is known to have a travel time.
 */
export function noteOpenedSearch(filters: SearchParamsFilters, savedSearchId: string): void {
  const notes = getSavedSearchNotes();
  const isKnownAsOther = hasTravelTime(notes, savedSearchId) && findSavedSearchId(filters, undefined, notes);
  if (!isKnownAsOther) noteSavedSearch(filters, savedSearchId);
}

/**
 * The id of the saved search that these filters are. No caller has to say where they come from, so a search that
 * was changed can't pass for the saved one. Without `searches` the notes alone answer.
 */
export function findSavedSearchId(
  filters: SearchParamsFilters,
  searches: readonly StoredSavedSearch[] | undefined,
  notes: SavedSearchNotes,
): string | undefined {
  const name = nameSearch(filters);
  const noted = notes.find(([known]) => known === name)?.[1];
  if (!searches || searches.some(({ id }) => id === noted)) return noted;

  // A search that was noted with a travel time is not the one without.
  return searches.find(
    (search) => !hasTravelTime(notes, search.id) && nameSearch(toSearch(search).filters) === name,
  )?.id;
}
