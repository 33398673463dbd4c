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

type Example = { toRent?: true; filters: SearchFilters; saved: Partial<SearchFields> };

const same = (filters: SearchFilters & Partial<SearchFields>): Example => ({ filters, saved: filters });

/** One example a chip, so that the compiler asks for that of a new filter. */
const FILTERS: Record<ClearableFilterName, Example> = {
  radius: same({ radius: '3' }),
  travelTime: same({ duration: '1800', transportType: 'cycling' }),
  bedrooms: same({ bedsMin: '0', bedsMax: '2' }),
  bathrooms: same({ bathsMin: '1', bathsMax: '2' }),
  priceForSale: same({ priceMin: '100000', priceMax: '250000' }),
  priceToRent: { toRent: true, ...same({ priceMin: '500', priceMax: '1500', priceFrequency: 'per_month' }) },
  added: same({ added: '7_days' }),
  availableFrom: { toRent: true, ...same({ availableFrom: 'now' }) },
  furnishedState: { toRent: true, ...same({ furnishedState: 'furnished' }) },
  smartTags: same({ smartTags: ['pool'] }),
  feature: same({ feature: ['has_garden'] }),
  tenure: same({ tenure: ['freehold', 'leasehold'] }),
  propertySubType: same({ propertySubType: ['flats'] }),
  newHomes: same({ newHomes: 'only' }),
  isSharedOwnership: same({ isSharedOwnership: 'true' }),
  isAuction: same({ isAuction: 'false' }),
  isRetirementHome: same({ isRetirementHome: 'true' }),
  isStudentAccommodation: { toRent: true, ...same({ isStudentAccommodation: 'true' }) },
  isSharedAccommodation: { toRent: true, ...same({ isSharedAccommodation: 'false' }) },
  reducedPriceOnly: { filters: { reducedPriceOnly: true }, saved: { reducedPriceOnly: 'true' } },
  includeSold: { filters: { includeSold: true }, saved: { includeSold: 'true' } },
  includeRented: { toRent: true, filters: { includeRented: true }, saved: { includeRented: 'true' } },
  chainFree: { filters: { chainFree: true }, saved: { chainFree: 'true' } },
  petsAllowed: { toRent: true, filters: { petsAllowed: true }, saved: { petsAllowed: 'true' } },
  billsIncluded: { toRent: true, filters: { billsIncluded: true }, saved: { billsIncluded: 'true' } },
  keywords: same({ keywords: 'garden "south facing"' }),
  // The server saves no such field.
  incentive: { filters: { incentive: ['deposit_unlock'] }, saved: {} },
  sizeSqft: { filters: { sizeSqft: '750' }, saved: {} },
};

/** A saved search says nothing of its distance, of ideal features, and of the homes that it leaves out. */
const WITHOUT_PHRASE = ['radius', 'travelTime', 'smartTags', 'isAuction', 'isSharedAccommodation'];

test.each(Object.entries(FILTERS))(
  '%s has a chip, survives its address and the form, is saved, and has its phrase',
  (name, { toRent, filters, saved }) => {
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

    const [, phrase] = parseSavedSearchDescription(search).split(' • ');
    expect(Boolean(phrase)).toBe(!WITHOUT_PHRASE.includes(name));
  },
);
