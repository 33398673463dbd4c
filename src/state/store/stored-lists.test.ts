/*
 * Guards the option lists of the search and house price filters against a change that phones with
 * older records would miss. The first half compares a fingerprint of the lists in the code with
 * `KNOWN`. The second half runs the migrations on a record with an emptied list and expects the
 * current options back. An edited list therefore fails until its fingerprint is written down, and
 * a wrong step number fails even then.
 */
import { createHash } from 'node:crypto';

import { housePricesPersistence } from '@/state/house-prices';
import type { Migration, StoredRecord } from '@/state/persistence';
import { searchPersistence } from '@/state/search';
import { filtersOptions, housePricesFiltersOptions, type FilterEntry } from '@/state/search-filters';

type Slice = { entries: Record<string, FilterEntry>; migrations: Migration[] };
/**
 * `renewedBy` is an index into `migrations`, counted from 0.
 */
type KnownList = [fingerprint: string, renewedBy?: number];

const SLICES = {
  search: { entries: filtersOptions, migrations: searchPersistence.migrations },
  housePrices: { entries: housePricesFiltersOptions, migrations: housePricesPersistence.migrations },
} satisfies Record<string, Slice>;

/**
 * A phone brings back the option lists that it has stored. So whoever changes one adds a step that renews it to the
 * `migrations` of its slice, and writes down here the list's new fingerprint and the number of that step. A new list
 * needs its fingerprint alone.
 */
const KNOWN: Record<keyof typeof SLICES, Record<string, KnownList>> = {
  search: {
    radius: ['082d80ac'],
    duration: ['53e34660', 6],
    transportType: ['b3eb663c', 6],
    minBedrooms: ['8984fff0'],
    maxBedrooms: ['ac24b711'],
    minBathrooms: ['8a02abed', 0],
    maxBathrooms: ['caa3c329', 0],
    propertyAdded: ['0d28f54e', 3],
    propertyAvailableFrom: ['6b593dc0', 0],
    minPrice: ['b0be0d00'],
    maxPrice: ['531bc1ef'],
    sizeSqft: ['a40ece38', 9],
    furnishedState: ['1fee981d'],
    minPriceMonthly: ['ec8ba179'],
    maxPriceMonthly: ['ccfd2d2b'],
  },
  housePrices: {
    minBedrooms: ['8984fff0'],
    maxBedrooms: ['ac24b711'],
    minBathrooms: ['8a02abed'],
    maxBathrooms: ['caa3c329'],
    lastSoldWithin: ['fbfe3a6d'],
    propertyType: ['18768e96'],
  },
};

/**
 * The order of the options counts, as does the order of the fields inside one. What
 * `JSON.stringify` drops, such as a function or an undefined field, does not change the
 * fingerprint.
 */
const fingerprintOf = (list: unknown) =>
  createHash('sha1').update(JSON.stringify(list)).digest('hex').slice(0, 8);

test.each(Object.entries<Slice>(SLICES))(
  'the option lists of %s change only with a step that renews them on phones',
  (slice, { entries, migrations }) => {
    const known = Object.entries(KNOWN[slice as keyof typeof KNOWN]);
    const lists = Object.entries(entries).filter(([, { options }]) => options);
    // Compared as arrays, so `KNOWN` has to name the lists in the order of the entries, and a list
    // missing on either side fails.
    expect(lists.map(([name, { options }]) => [name, fingerprintOf(options)])).toEqual(
      known.map(([name, [fingerprint]]) => [name, fingerprint]),
    );

    for (const [name, [, renewedBy]] of known) {
      // Compared with undefined because 0 is a real step: `minBathrooms` of the search is renewed
      // by the first one.
      if (renewedBy === undefined) continue;
      // The record holds this one filter, so the steps that run must cope with the others being
      // absent.
      const older: StoredRecord = { filters: { [name]: { options: [] } } };
      // Starts at the renewing step and runs to the end: for `duration`, steps 6 and later. A
      // later step that spoils the list again is caught as well.
      const record = migrations.slice(renewedBy).reduce((stored, step) => step(stored), older);
      expect(record).toMatchObject({ filters: { [name]: { options: entries[name]?.options } } });
    }
  },
);
