import { isFlagOn } from '@/services/flags';
import {
  filtersOptions,
  forSaleFiltersData,
  toRentFiltersData,
  type SearchParamsFilters,
} from '@/state/search-filters';

import { clearFilter } from './clear-filter';
import { computeFilters, isChipShown } from './compute-filters';

jest.mock('@/services/flags', () => ({ ...jest.requireActual('@/services/flags'), isFlagOn: jest.fn() }));

type Filters = Partial<SearchParamsFilters>;

const TAGS = [{ key: 'pool', name: 'Pool', active: true }];
const NAMES = '"Own New Rate Reducer" | "Deposit Unlock"';
const RENT = { section: 'to-rent' } as const;

const search = (filters: Filters): SearchParamsFilters => ({
  section: 'for-sale',
  location: { value: 'Oxford', identifier: 'oxford' },
  ...filters,
});

/** The chips after "Filter" and the section. */
const chipsOf = (filters: Filters) =>
  computeFilters(search(filters), TAGS, filtersOptions.radius).filter(isChipShown).slice(2);

beforeEach(() => jest.mocked(isFlagOn).mockReturnValue(true));

test.each<[Filters, string]>([
  [{ radius: '1' }, 'Within 1 mile'],
  [{ radius: '7' }, 'Within 7 miles'],
  [{ duration: '1800', transportType: 'driving' }, '30 minutes by driving'],
  [{ bedsMin: '0', bedsMax: '0' }, 'Studio'],
  [{ bathsMax: '1' }, 'At most 1 bath'],
  [{ priceMin: '250000' }, 'At least £250,000'],
  [{ ...RENT, priceMax: '1500' }, 'Up to £1,500 pcm'],
  [{ added: '3_days' }, 'Last 3 days'],
  [{ ...RENT, availableFrom: 'now' }, 'Immediately'],
  [{ ...RENT, furnishedState: 'furnished' }, 'Furnished'],
  [{ tenure: ['share_of_freehold', 'leasehold'] }, 'Share of freehold, Leasehold'],
  [{ smartTags: ['moat', 'pool'] }, 'Pool'],
  [{ propertySubType: ['', 'flats'] }, 'Flats'],
  [{ sizeSqft: '750' }, '750+ sq ft'],
  [{ newHomes: 'only' }, 'New homes only'],
  [{ isSharedOwnership: 'true' }, 'Shared ownership only'],
  [{ ...RENT, isStudentAccommodation: 'false' }, 'Exclude student accommodation'],
  [{ ...RENT, isSharedAccommodation: 'true' }, 'Shared accommodation only'],
  [{ isRetirementHome: 'false' }, 'Exclude retirement home'],
  [{ isAuction: 'true' }, 'Auction only'],
  [{ feature: ['has_parking_garage', 'has_garden'] }, 'Parking/garage, Garden'],
  [{ reducedPriceOnly: true }, 'Reduced price only'],
  [{ chainFree: true }, 'Chain free'],
  [{ ...RENT, petsAllowed: true }, 'Pets allowed'],
  [{ ...RENT, billsIncluded: true }, 'Bills inclusive'],
  [{ includeSold: true }, 'Include sold'],
  [{ ...RENT, includeRented: true }, 'Include rented'],
  [{ keywords: 'garden "south facing"' }, 'Keywords: garden, south facing'],
])('%j shows %j until that chip is closed', (filters, label) => {
  const chips = chipsOf(filters);
  expect(chips.map((chip) => chip.label)).toEqual([label]);
  expect(chipsOf(clearFilter(search(filters), chips[0]!.filterName))).toEqual([]);
});

test.each<[string, Filters]>([
  ['the defaults for sale', forSaleFiltersData],
  ['the defaults to rent', { ...RENT, ...toRentFiltersData }],
  ['rent filters for sale', { petsAllowed: true, furnishedState: 'furnished', includeRented: true }],
  ['sale filters to rent', { ...RENT, tenure: ['freehold'], chainFree: true, newHomes: 'only' }],
  ['values without a label', { propertySubType: ['castle'], added: '1_year', smartTags: ['moat'] }],
  ['half a travel time and blank keywords', { duration: '900', keywords: '  ' }],
])('%s give no chip', (_, filters) => {
  expect(chipsOf(filters)).toEqual([]);
});

test('the floor area has no chip while its experiment is off', () => {
  jest.mocked(isFlagOn).mockReturnValue(false);
  expect(chipsOf({ sizeSqft: '750' })).toEqual([]);
});

test.each<[string | undefined, string[] | undefined, string[]]>([
  ['', ['deposit_unlock'], ['Deposit Unlock']],
  [NAMES, undefined, ['Own New Rate Reducer, Deposit Unlock']],
  [`${NAMES}, garden`, ['deposit_unlock'], ['Deposit Unlock, Own New Rate Reducer', 'Keywords: garden']],
])('with the keywords %j the buying schemes %j have a chip of their own', (keywords, incentive, labels) => {
  expect(chipsOf({ keywords, incentive }).map(({ label }) => label)).toEqual(labels);
  expect(chipsOf({ ...RENT, incentive })).toEqual([]);
});

test('closing the chip of the buying schemes or of the keywords leaves the other', () => {
  const both = search({
    keywords: `${NAMES}, garden`,
    incentive: ['own_new_rate_reducer', 'deposit_unlock'],
  });
  expect(clearFilter(both, 'incentive')).toMatchObject({ keywords: 'garden', incentive: [] });
  expect(clearFilter(both, 'keywords')).toMatchObject({ keywords: NAMES, incentive: both.incentive });
  // A saved search names them among the keywords alone.
  expect(clearFilter({ ...both, incentive: [] }, 'keywords')).toMatchObject({ keywords: NAMES });
});
