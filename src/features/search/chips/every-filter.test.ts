import { getNormalisedSearchURL, normalisedURLToSearchParams } from '@/features/search/path';
import { parseSavedSearchDescription } from '@/features/search/recent';
import { formatFilters } from '@/features/search/saved';
import type { SearchFields } from '@/graphql';
import { allFiltersSelector, setFilters } from '@/state/search';
import {
  filtersOptions,
  type ClearableFilterName,
  type SearchFilters,
  type SearchParamsFilters,
} from '@/state/search-filters';
import { createAppStore } from '@/state/store';

import { computeFilters, isChipShown } from './compute-filters';

jest.mock('@/services/flags', () => ({ ...jest.requireActual('@/services/flags'), isFlagOn: () => true }));

const TAGS = [{ key: 'pool', name: 'Pool', active: true }];
const NO_CHOICES = { name: '', mobile: false, email: false, emailFrequency: 0 };

type Example = {
  toRent?: true;
  filters: SearchFilters;
  saved: Partial<SearchFields>;
  /** A saved search says nothing of its distance, of ideal features, and of the homes that it leaves out. */
  phrase?: string;
};

const same = (filters: SearchFilters & Partial<SearchFields>, phrase?: string): Example => ({
  filters,
  saved: filters,
  phrase,
});

/** One example a chip, so that the compiler asks for that of a new filter. */
const FILTERS: Record<ClearableFilterName, Example> = {
  radius: same({ radius: '3' }),
  travelTime: same({ duration: '1800', transportType: 'cycling' }),
  bedrooms: same({ bedsMin: '0', bedsMax: '2' }, 'Studio-2 beds'),
  bathrooms: same({ bathsMin: '1', bathsMax: '2' }, '1-2 baths'),
  priceForSale: same({ priceMin: '100000', priceMax: '250000' }, '£100,000 - £250,000'),
  priceToRent: {
    toRent: true,
    ...same({ priceMin: '500', priceMax: '1500', priceFrequency: 'per_month' }, '£500 - £1,500 pcm'),
  },
  added: same({ added: '7_days' }, 'Last 7 days'),
  availableFrom: { toRent: true, ...same({ availableFrom: 'now' }, 'Immediately') },
  furnishedState: { toRent: true, ...same({ furnishedState: 'furnished' }, 'Furnished') },
  smartTags: same({ smartTags: ['pool'] }),
  feature: same({ feature: ['has_garden'] }, 'Garden'),
  tenure: same({ tenure: ['freehold', 'leasehold'] }, 'Freehold, Leasehold'),
  propertySubType: same({ propertySubType: ['flats'] }, 'Flats'),
  newHomes: same({ newHomes: 'only' }, 'New homes only'),
  isSharedOwnership: same({ isSharedOwnership: 'true' }, 'Shared ownership only'),
  isAuction: same({ isAuction: 'false' }),
  isRetirementHome: same({ isRetirementHome: 'true' }, 'Retirement homes only'),
  isStudentAccommodation: {
    toRent: true,
    ...same({ isStudentAccommodation: 'true' }, 'Student accommodation only'),
  },
  isSharedAccommodation: { toRent: true, ...same({ isSharedAccommodation: 'false' }) },
  reducedPriceOnly: {
    filters: { reducedPriceOnly: true },
    saved: { reducedPriceOnly: 'true' },
    phrase: 'Reduced price only',
  },
  includeSold: { filters: { includeSold: true }, saved: { includeSold: 'true' }, phrase: 'Include sold' },
  includeRented: {
    toRent: true,
    filters: { includeRented: true },
    saved: { includeRented: 'true' },
    phrase: 'Include rented',
  },
  chainFree: { filters: { chainFree: true }, saved: { chainFree: 'true' }, phrase: 'Chain free' },
  petsAllowed: {
    toRent: true,
    filters: { petsAllowed: true },
    saved: { petsAllowed: 'true' },
    phrase: 'Pets allowed',
  },
  billsIncluded: {
    toRent: true,
    filters: { billsIncluded: true },
    saved: { billsIncluded: 'true' },
    phrase: 'Bills inclusive',
  },
  keywords: same({ keywords: 'garden "south facing"' }, 'Garden, south facing'),
  // The server saves no such field.
  incentive: { filters: { incentive: ['deposit_unlock'] }, saved: {}, phrase: 'Deposit Unlock' },
  sizeSqft: { filters: { sizeSqft: '750' }, saved: {}, phrase: '750+ sq ft' },
};

test.each(Object.entries(FILTERS))(
  '%s has a chip, survives its address and the form, is saved, and has its phrase',
  (name, { toRent, filters, saved, phrase }) => {
    const search: SearchParamsFilters = {
      section: toRent ? 'to-rent' : 'for-sale',
      location: { value: 'Oxford', identifier: 'oxford' },
      ...filters,
    };

    const chips = computeFilters(search, TAGS, filtersOptions.radius).filter(isChipShown);
    expect(chips.map(({ filterName }) => filterName)).toEqual(['filter', 'section', name]);

    const path = getNormalisedSearchURL({ page: 1, filters: search });
    expect(normalisedURLToSearchParams(path).filters).toEqual({ radius: '0', ...search });

    const store = createAppStore();
    store.dispatch(setFilters({ page: 1, filters: search }));
    expect(allFiltersSelector(store.getState())).toMatchObject(filters);

    expect(formatFilters(search, NO_CHOICES)).toMatchObject(saved);

    expect(parseSavedSearchDescription(search).split(' • ')[1]).toBe(phrase);
  },
);
