/*
 * Brings stored search records up to the present shape, one step per version. Most steps swap
 * whole entries for the current ones in `filtersOptions`, which renews the option list but also
 * puts the user's choice back to the default. Steps return new records and leave their input
 * unchanged.
 */
import { SearchSortOrder } from '@/config';
import type { Migration, Migrations, StoredRecord } from '@/state/persistence';
import { filtersOptions, type FilterKey } from '@/state/search-filters';
import { isRecord } from '@/utils/json';

/**
 * Also used in `persistence.ts` to fill in lacking entries, so a record without a `filters` object
 * throws there as well as in the steps.
 */
export function changeFilters(change: (filters: StoredRecord) => StoredRecord): Migration {
  return (record) => {
    if (!isRecord(record.filters)) throw new Error('It holds no filters');
    return { ...record, filters: change(record.filters) };
  };
}

/**
 * The new entries are spread last, so they replace stored ones and add those that were absent;
 * other filters pass through.
 */
function replaceEntries(keys: FilterKey[], getEntry: (key: FilterKey) => unknown): Migration {
  return changeFilters((filters) => ({
    ...filters,
    ...Object.fromEntries(keys.map((key) => [key, getEntry(key)])),
  }));
}

const renewEntries = (...keys: FilterKey[]) => replaceEntries(keys, (key) => filtersOptions[key]);

/**
 * Written out by hand because these entries get only a label and a value, without `info`.
 */
const renewThreeWayEntries = replaceEntries(
  [
    'isAuction',
    'isRetirementHome',
    'isSharedOwnership',
    'isStudentAccommodation',
    'isSharedAccommodation',
    'newHomes',
  ],
  (key) => ({ label: filtersOptions[key].label, selectedValue: filtersOptions[key].selectedValue }),
);

/**
 * Shares no key with the three-way entries, so the order of the two calls in step 0 does not
 * affect the result.
 */
const renewFirstAddedEntries = renewEntries(
  'maxBathrooms',
  'minBathrooms',
  'tenure',
  'chainFree',
  'reducedPriceOnly',
  'propertyAvailableFrom',
);

/**
 * The sort order sits on the record itself, beside `filters`, so `changeFilters` cannot reach it.
 */
const dropSizeOrder: Migration = (record) =>
  record.sortOrder === SearchSortOrder.LARGEST_SIZE || record.sortOrder === SearchSortOrder.SMALLEST_SIZE
    ? { ...record, sortOrder: SearchSortOrder.RECOMMENDED }
    : record;

/**
 * Stored entries bring their old option lists back, so every change of an option table needs a step here.
 * A step's position is its version: only ever add to the end.
 */
export const migrations: Migrations = [
  /* 0 */ (record) => renewFirstAddedEntries(renewThreeWayEntries(record)),
  /* 1 */ renewEntries('feature'),
  /* 2 */ renewEntries('smartTags'),
  /* 3 */ renewEntries('propertyAdded'),
  /* 4 */ (record) => record,
  /* 5 */ renewEntries('incentive'),
  /* 6 */ renewEntries('duration', 'transportType'),
  /* 7 */ changeFilters((filters) => ({ ...filters, sizeSqFt: filtersOptions.sizeSqft })),
  /* 8 */ changeFilters(({ sizeSqFt, ...filters }) => ({
    sizeSqft: sizeSqFt ?? filtersOptions.sizeSqft,
    ...filters,
  })),
  /* 9 */ (record) => renewEntries('sizeSqft')(dropSizeOrder(record)),
];
