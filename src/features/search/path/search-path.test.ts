/*
 * Checks how search parameters become a path, how a path is read back, and that the two directions
 * fit together. Two builders supply a complete sale or rental search, and each case changes only
 * what it is about. The experiments are replaced by a list of flags that is empty at the start of
 * each test. Most cases compare single query fields or parts of the path, so that a new filter
 * does not break them.
 */
import {
  forSaleFiltersData,
  toRentFiltersData,
  type SearchParams,
  type SearchParamsFilters,
} from '@/state/search-filters';

import { getNormalisedSearchURL, normalisedURLToSearchParams } from '.';

/**
 * Jest moves the mock below above the imports, and lets its factory use an outer variable only if
 * the name starts with `mock`. The list is read when a flag is asked for, not when the mock is
 * made, so tests can assign a new one.
 */
let mockFlagsOn: string[] = [];

jest.mock('@/services/flags', () => ({
  AmplitudeFlag: { SIZE_DISPLAY: 'size', SEMANTIC_SEARCH: 'semantic' },
  isFlagOn: (flag: string) => mockFlagsOn.includes(flag),
}));

beforeEach(() => {
  mockFlagsOn = [];
});

type Changes = Partial<SearchParamsFilters>;

/**
 * The changes are spread last, so a case can replace the section's defaults and even the place.
 */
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

/**
 * Holds what depends on the experiments: a size, ideal features, and an order that needs those
 * features. With the flags off the first two must vanish and the order must fall back to the
 * recommended one.
 */
const experimental = sale(
  {
    location: { value: 'Bath, Somerset', identifier: 'bath' },
    sizeSqft: '1000',
    semanticKeywords: ['South facing garden', 'Home office'],
  },
  { sortOrder: 'sort_semantic' },
);

describe('building a path', () => {
  // Each names only what it is about, as every new filter adds to the addresses of all searches.
  test.each([
    [
      sale(),
      {
        place: '/for-sale/property/bristol/',
        q: 'Bristol',
        pn: '1',
        radius: null,
        price_max: null,
        reduced_price_only: null,
        chain_free: 'false',
      },
    ],
    [
      sale({ bedsMin: '2', priceMax: '400000', propertySubType: ['flats'] }, { sortOrder: 'recommended' }),
      { beds_min: '2', price_max: '400000', property_sub_type: 'flats', results_sort: 'recommended' },
    ],
    [
      rent({ priceMax: '1250', petsAllowed: true, furnishedState: 'furnished' }),
      { price_max: '1250', price_frequency: 'per_month', pets_allowed: 'true', furnished_state: 'furnished' },
    ],
    [
      rent({}, { page: 2, sortOrder: 'newest_listings' }),
      {
        place: '/to-rent/property/leeds/',
        pn: '2',
        results_sort: 'newest_listings',
        bills_included: null,
        pets_allowed: null,
      },
    ],
    [experimental, { size_sqft: null, semantic_keywords: null, results_sort: 'recommended' }],
  ])('example %#', (params, expected) => {
    const { pathname, searchParams } = new URL(getNormalisedSearchURL(params), 'https://quarvo.example');
    // "place" is no query key but stands for the path. `get` gives null for an absent key, so a
    // null in the table means that the address must leave the field out.
    const read = (name: string) => (name === 'place' ? pathname : searchParams.get(name));
    expect(Object.keys(expected).map((name) => [name, read(name)])).toEqual(Object.entries(expected));
  });

  test('equal searches have equal paths, whatever was chosen first', () => {
    const choices = Object.entries(sale({ priceMax: '400000', bedsMin: '2' }).filters);
    // The same choices are inserted forwards and backwards, so the paths can only be equal if the
    // order of insertion has no influence.
    const [path, other] = [choices, choices.toReversed()].map((chosen) =>
      getNormalisedSearchURL({ page: 1, filters: Object.fromEntries(chosen) as SearchParamsFilters }),
    );
    expect(path).toBe(other);
    // The page is written as "pn" but sorts as `page`, which puts it between `bedsMin` and
    // `priceMax`.
    expect(path).toMatch(/beds_min=2&.*pn=1&.*price_max=400000&.*q=Bristol/);
  });

  // A closing "&" in the expected part pins the end of a value, so that anything written after it
  // would fail. The percent sign of the polygon is itself encoded as "%25", which turns "a%7Cb"
  // into "a%257Cb". The whole emoji keeps its four bytes, and the lone half becomes U+FFFD,
  // "%EF%BF%BD" in UTF-8.
  test.each([
    ['Studio is a bound', sale({ bedsMin: '0', bedsMax: '0' }), '?beds_max=0&beds_min=0&'],
    [
      'lists keep their order',
      sale({ propertySubType: ['terraced', 'flats'] }),
      'property_sub_type=terraced&property_sub_type=flats',
    ],
    ['a place is encoded', experimental, 'q=Bath%2C%20Somerset'],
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
    // Tenure and chain are filters for sales and pets one for rentals, so setting them in the
    // other section must change nothing.
    expect(getNormalisedSearchURL(rent({ tenure: ['freehold'], chainFree: true }))).toBe(
      getNormalisedSearchURL(rent()),
    );
    expect(getNormalisedSearchURL(sale({ petsAllowed: true }))).toBe(getNormalisedSearchURL(sale()));
  });

  test.each([
    ['false', 'is_retirement_home=false'],
    ['true', 'is_retirement_home=true'],
    ['', ''],
    [undefined, 'include_retirement_homes=false'],
  ])('asks for retirement homes by the choice "%s", not by the flag of a saved search', (choice, asked) => {
    const saved = { isRetirementHome: choice, includeRetirementHomes: false };
    const path = getNormalisedSearchURL(sale(saved));
    // The pattern finds both the choice, `is_retirement_home`, and the flag,
    // `include_retirement_homes`. All matches are joined, so a path that had both would fail as
    // well. Without a match the result is null, which reads as an empty text here.
    expect(path.match(/[a-z_]+retirement_homes?=[a-z]+/g)?.join() ?? '').toBe(asked);
  });

  // `isDevelopment` is "true" in all three cases, so the choice of new homes alone decides whether
  // it is written.
  test.each([
    ['only', true],
    ['include', false],
    ['exclude', false],
  ])('asks for developments beside the new homes "%s": %s', (newHomes, isAsked) => {
    const path = getNormalisedSearchURL(sale({ newHomes, isDevelopment: 'true' }));
    expect(path.includes('is_development=true')).toBe(isAsked);
  });
});

test('size and ideal features reach the path under their experiments, and survive a link', () => {
  mockFlagsOn = ['size', 'semantic'];
  const path = getNormalisedSearchURL(experimental);
  expect(path).toContain('semantic_keywords=south_facing_garden&semantic_keywords=home_office');
  expect(path).toContain('size_sqft=1000');
  expect(path).toContain('results_sort=sort_semantic');

  const parsed = normalisedURLToSearchParams(path);
  expect(parsed.filters.semanticKeywords).toEqual(['south facing garden', 'home office']);
  // The comparison starts from the parsed search, not from the first one, because reading fills in
  // defaults and the keywords come back without their capitals. After that, another round must
  // change nothing.
  expect(normalisedURLToSearchParams(getNormalisedSearchURL(parsed))).toEqual(parsed);

  // The leading space adds no empty word. A run of capitals is split before its last one when a
  // small letter follows, so "EVCharger" gives "ev_charger". A digit before a small letter is no
  // break, and "é" counts as a letter.
  expect(
    getNormalisedSearchURL(sale({ semanticKeywords: [' EVCharger', 'en-suite', 'Café 2go'] })),
  ).toContain('semantic_keywords=ev_charger&semantic_keywords=en_suite&semantic_keywords=caf%C3%A9_2go');
});

describe('reading a path', () => {
  test('fills in what the address leaves out', () => {
    // The unknown "utm" must not turn up among the filters, and the host has no influence on the
    // result.
    expect(normalisedURLToSearchParams('https://example.com/to-rent/property/london/camden/?utm=x')).toEqual({
      page: 1,
      sortOrder: 'recommended',
      excludeRadius: false,
      filters: { radius: '0', section: 'to-rent', location: { identifier: 'london/camden', value: '' } },
    });
  });

  // A "+" in a query stands for a space, so "X+Y" reads "X Y". Only the fields named in a row are
  // compared, which leaves the other filters free to change.
  test.each([
    ['/new-homes/property/x/?q=X+Y', { section: 'for-sale', newHomes: 'only', location: { value: 'X Y' } }],
    ['/new-homes/property/x/?new_homes=include', { newHomes: 'include' }],
    ['/for-sale/property/x/?is_development=true', { newHomes: 'only', isDevelopment: 'true' }],
    ['/for-sale/property/x/?feature=a&feature=b&feature=a', { feature: ['a', 'b'] }],
    ['/for-sale/property/x/?chain_free=yes&include_sold=false', { chainFree: 'yes', includeSold: false }],
    ['/for-sale/property/x/?section=to-rent&radius=', { section: 'for-sale', radius: '0' }],
  ])('%s', (path, filters) => {
    expect(normalisedURLToSearchParams(path).filters).toMatchObject(filters);
  });

  // "last" is not a number and "best" is no known order, so both give way to their defaults.
  test.each([
    ['?pn=3&results_sort=newest_listings', { page: 3, sortOrder: 'newest_listings', excludeRadius: false }],
    ['?pn=last&results_sort=best', { page: 1, sortOrder: 'recommended' }],
    ['?exclude_radius=true', { page: 1, excludeRadius: true }],
  ])('%s', (query, request) => {
    expect(normalisedURLToSearchParams(`/for-sale/property/x/${query}`)).toMatchObject(request);
  });

  // Empty segments are dropped, so the double slash leaves only the section and "property", and no
  // place.
  test('refuses a path without a place', () => {
    expect(() => normalisedURLToSearchParams('/for-sale/property//?pn=1')).toThrow('Invalid URL format');
  });
});
