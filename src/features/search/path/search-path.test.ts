import {
  forSaleFiltersData,
  toRentFiltersData,
  type SearchParams,
  type SearchParamsFilters,
} from '@/state/search-filters';

import { getNormalisedSearchURL, normalisedURLToSearchParams } from '.';

let mockFlagsOn: string[] = [];

jest.mock('@/services/flags', () => ({
  AmplitudeFlag: { SIZE_DISPLAY: 'size', SEMANTIC_SEARCH: 'semantic' },
  isFlagOn: (flag: string) => mockFlagsOn.includes(flag),
}));

beforeEach(() => {
  mockFlagsOn = [];
});

type Changes = Partial<SearchParamsFilters>;

const sale = (changes: Changes = {}, request: Partial<SearchParams> = {}): SearchParams => ({
  page: 1,
  ...request,
  filters: {
    ...forSaleFiltersData,
    section: 'for-sale',
    polyenc: [],
    location: { value: 'Bristol', identifier: 'bristol' },
    ...changes,
  },
});

const rent = (changes: Changes = {}, request: Partial<SearchParams> = {}): SearchParams => ({
  page: 1,
  ...request,
  filters: {
    ...toRentFiltersData,
    section: 'to-rent',
    location: { value: 'Leeds', identifier: 'leeds' },
    ...changes,
  },
});

const experimental = sale(
  {
    location: { value: 'Bath, Somerset', identifier: 'bath' },
    sizeSqft: '1000',
    semanticKeywords: ['South facing garden', 'Home office'],
  },
  { sortOrder: 'sort_semantic' },
);

describe('building a path', () => {
  test.each([
    [
      sale(),
      '/for-sale/property/bristol/?chain_free=false&include_sold=false&new_homes=include&pn=1&q=Bristol',
    ],
    [
      sale({ bedsMin: '2', priceMax: '400000', propertySubType: ['flats'] }, { sortOrder: 'recommended' }),
      '/for-sale/property/bristol/?beds_min=2&chain_free=false&include_sold=false&new_homes=include&pn=1&price_max=400000&property_sub_type=flats&q=Bristol&results_sort=recommended',
    ],
    [
      rent(
        { bedsMin: '1', priceMax: '1250', petsAllowed: true, furnishedState: 'furnished' },
        { sortOrder: 'recommended' },
      ),
      '/to-rent/property/leeds/?beds_min=1&furnished_state=furnished&include_rented=false&pn=1&pets_allowed=true&price_frequency=per_month&price_max=1250&q=Leeds&results_sort=recommended',
    ],
    [
      rent({}, { page: 2, sortOrder: 'newest_listings' }),
      '/to-rent/property/leeds/?furnished_state=Any&include_rented=false&pn=2&price_frequency=per_month&q=Leeds&results_sort=newest_listings',
    ],
    [
      experimental,
      '/for-sale/property/bath/?chain_free=false&include_sold=false&new_homes=include&pn=1&q=Bath%2C%20Somerset&results_sort=recommended',
    ],
  ])('example %#', (params, path) => {
    expect(getNormalisedSearchURL(params)).toBe(path);
  });

  test.each([
    ['Studio is a bound', sale({ bedsMin: '0', bedsMax: '0' }), '?beds_max=0&beds_min=0&chain_free'],
    [
      'lists keep their order',
      sale({ propertySubType: ['terraced', 'flats'] }),
      'property_sub_type=terraced&property_sub_type=flats',
    ],
    ['an encoded polygon is encoded again', sale({ polyenc: 'a%7Cb' }), 'polyenc=a%257Cb'],
    ['keywords add no filters', sale({ keywords: 'a&b=#' }), 'keywords=a%26b%3D%23&'],
    ['half an emoji is replaced', sale({ keywords: '🏠\uD83C' }), 'keywords=%F0%9F%8F%A0%EF%BF%BD&'],
    [
      'a size order needs its experiment',
      sale({}, { sortOrder: 'largest_size' }),
      'results_sort=recommended',
    ],
  ])('%s', (_, params, part) => {
    expect(getNormalisedSearchURL(params)).toContain(part);
  });

  test("leaves out the other section's filters", () => {
    expect(getNormalisedSearchURL(rent({ tenure: ['freehold'], chainFree: true }))).toBe(
      getNormalisedSearchURL(rent()),
    );
    expect(getNormalisedSearchURL(sale({ petsAllowed: true }))).toBe(getNormalisedSearchURL(sale()));
  });
});

test('size and ideal features reach the path under their experiments, and survive a link', () => {
  mockFlagsOn = ['size', 'semantic'];
  const path = getNormalisedSearchURL(experimental);
  expect(path).toBe(
    '/for-sale/property/bath/?chain_free=false&include_sold=false&new_homes=include&pn=1&q=Bath%2C%20Somerset&semantic_keywords=south_facing_garden&semantic_keywords=home_office&size_sqft=1000&results_sort=sort_semantic',
  );

  const parsed = normalisedURLToSearchParams(path);
  expect(parsed.filters.semanticKeywords).toEqual(['south facing garden', 'home office']);
  expect(getNormalisedSearchURL(parsed)).toBe(
    path.replace('&include_sold', '&exclude_radius=false&include_sold'),
  );

  expect(
    getNormalisedSearchURL(sale({ semanticKeywords: [' EVCharger', 'en-suite', 'Café 2go'] })),
  ).toContain('semantic_keywords=ev_charger&semantic_keywords=en_suite&semantic_keywords=caf%C3%A9_2go');
});

describe('reading a path', () => {
  test('fills in what the address leaves out', () => {
    expect(
      normalisedURLToSearchParams('https://example.com/to-rent/property/london/camden/?pn=3&utm=x'),
    ).toEqual({
      page: 3,
      sortOrder: 'recommended',
      excludeRadius: false,
      filters: { radius: '0', section: 'to-rent', location: { identifier: 'london/camden', value: '' } },
    });
  });

  test.each([
    ['/new-homes/property/x/?q=X+Y', { section: 'for-sale', newHomes: 'only', location: { value: 'X Y' } }],
    ['/new-homes/property/x/?new_homes=include', { newHomes: 'include' }],
    ['/for-sale/property/x/?feature=a&feature=b&feature=a', { feature: ['a', 'b'] }],
    ['/for-sale/property/x/?chain_free=yes&include_sold=false', { chainFree: 'yes', includeSold: false }],
    ['/for-sale/property/x/?section=to-rent&radius=', { section: 'for-sale', radius: '0' }],
  ])('%s', (path, filters) => {
    expect(normalisedURLToSearchParams(path).filters).toMatchObject(filters);
  });

  test('starts at the first page when the page is no number', () => {
    expect(normalisedURLToSearchParams('/for-sale/property/x/?pn=last').page).toBe(1);
  });

  test('refuses a path without a place', () => {
    expect(() => normalisedURLToSearchParams('/for-sale/property//?pn=1')).toThrow('Invalid URL format');
  });
});
