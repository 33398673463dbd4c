import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { buildFilterComponents } from '@/features/search/filters';
import { getNormalisedSearchURL, normalisedURLToSearchParams } from '@/features/search/path';
import { parseSavedSearchDescription } from '@/features/search/recent';
import { formatFilters } from '@/features/search/saved';
import type { SearchFields } from '@/graphql';
import { SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { allFiltersSelector, setFilters } from '@/state/search';
import {
  allFiltersData,
  filtersOptions,
  forSaleFiltersData,
  toAllFilters,
  toRentFiltersData,
  type ClearableFilterName,
  type SearchFilters,
  type SearchParamsFilters,
} from '@/state/search-filters';
import { createAppStore } from '@/state/store';
import { renderScreen } from '@test/render-screen';

import { runSearch } from '../../../../demo/api/search/run-search';
import { computeFilters, isChipShown } from './compute-filters';

jest.mock('@/services/flags', () => {
  const flags = jest.requireActual<typeof import('@/services/flags')>('@/services/flags');
  return { ...flags, isFlagOn: (flag: string) => flag === flags.AmplitudeFlag.SIZE_DISPLAY };
});

const TAGS = [{ key: 'attributes.patio', name: 'Patio', active: true }];
const NO_CHOICES = { name: '', mobile: false, email: false, emailFrequency: 0 };

type Example = {
  toRent?: true;
  filters: SearchFilters;
  /** What is sent to save it. */
  saved: Partial<SearchFields>;
  /** In a search's description, which is silent about its distance, its property features and the homes that it leaves out. */
  phrase: string | null;
  /** What stands on the filters screen and in the sheet that its chip opens, and in no sheet of a similar filter. */
  control: string;
};

const same = (
  filters: SearchFilters & Partial<SearchFields>,
  phrase: string | null,
  control: string,
): Example => ({ filters, saved: filters, phrase, control });

/**
 * One for each chip, so that the compiler asks for that of a new filter. Each finds other homes in the demo. For a choice of
 * numbers, take one that its list doesn't offer, and name it as `control`, as `priceForSale` does: a link may bring any.
 */
const FILTERS: Record<ClearableFilterName, Example> = {
  radius: same({ radius: '3' }, null, 'Search radius'),
  travelTime: same({ duration: '1800', transportType: 'cycling' }, null, 'Transport type'),
  bedrooms: same({ bedsMin: '0', bedsMax: '2' }, 'Studio-2 beds', 'Bedrooms'),
  bathrooms: same({ bathsMin: '1', bathsMax: '2' }, '1-2 baths', 'Bathrooms'),
  priceForSale: same({ priceMin: '100000', priceMax: '455000' }, '£100,000 - £455,000', '£455,000'),
  priceToRent: {
    toRent: true,
    ...same(
      { priceMin: '500', priceMax: '1100', priceFrequency: 'per_month' },
      '£500 - £1,100 pcm',
      '£1,100 pcm',
    ),
  },
  added: same({ added: '7_days' }, 'Last 7 days', 'Added to Quarvo'),
  availableFrom: { toRent: true, ...same({ availableFrom: 'now' }, 'Immediately', 'Available from') },
  furnishedState: { toRent: true, ...same({ furnishedState: 'furnished' }, 'Furnished', 'Furnishing') },
  smartTags: same({ smartTags: ['attributes.patio'] }, null, 'Property features'),
  feature: same({ feature: ['has_garden'] }, 'Garden', 'Garden'),
  tenure: same({ tenure: ['freehold', 'leasehold'] }, 'Freehold, Leasehold', 'Ownership'),
  propertySubType: same({ propertySubType: ['flats'] }, 'Flats', 'Flats'),
  newHomes: same({ newHomes: 'only' }, 'New homes only', 'New-build homes'),
  isSharedOwnership: same({ isSharedOwnership: 'true' }, 'Shared ownership only', 'Shared ownership'),
  isAuction: same({ isAuction: 'false' }, null, 'Auction'),
  isRetirementHome: same({ isRetirementHome: 'true' }, 'Retirement homes only', 'Retirement homes'),
  isStudentAccommodation: {
    toRent: true,
    ...same({ isStudentAccommodation: 'true' }, 'Student accommodation only', 'Student accommodation'),
  },
  isSharedAccommodation: { toRent: true, ...same({ isSharedAccommodation: 'false' }, null, 'House share') },
  reducedPriceOnly: {
    filters: { reducedPriceOnly: true },
    saved: { reducedPriceOnly: 'true' },
    phrase: 'Reduced price only',
    control: 'Reduced price',
  },
  includeSold: {
    filters: { includeSold: true },
    saved: { includeSold: 'true' },
    phrase: 'Include sold',
    control: 'Under offer or sold STC',
  },
  includeRented: {
    toRent: true,
    filters: { includeRented: true },
    saved: { includeRented: 'true' },
    phrase: 'Include rented',
    control: 'Show let or let agreed',
  },
  chainFree: {
    filters: { chainFree: true },
    saved: { chainFree: 'true' },
    phrase: 'Chain free',
    control: 'Chain-free',
  },
  petsAllowed: {
    toRent: true,
    filters: { petsAllowed: true },
    saved: { petsAllowed: 'true' },
    phrase: 'Pets allowed',
    control: 'Pets allowed',
  },
  billsIncluded: {
    toRent: true,
    filters: { billsIncluded: true },
    saved: { billsIncluded: 'true' },
    phrase: 'Bills inclusive',
    control: 'Bills included',
  },
  keywords: same({ keywords: 'garden "south facing"' }, 'Garden, south facing', 'Keywords'),
  // The server saves neither of these.
  incentive: {
    filters: { incentive: ['deposit_unlock'] },
    saved: {},
    phrase: 'Deposit Unlock',
    control: 'Low deposit and low mortgage rates',
  },
  sizeSqft: {
    filters: { sizeSqft: '750' },
    saved: {},
    phrase: '750+ sq ft',
    control: 'Floor area (sq ft)',
  },
};

const searchOxford = (toRent: boolean, filters: SearchFilters): SearchParamsFilters => ({
  section: toRent ? 'to-rent' : 'for-sale',
  location: { value: 'Oxford', identifier: 'oxford' },
  ...filters,
});

const getChipNames = (search: SearchParamsFilters) =>
  computeFilters(search, TAGS, filtersOptions.radius)
    .filter(isChipShown)
    .map(({ filterName }) => filterName);

/** In the demo. */
const findHomes = (path: string) => runSearch(path).matches.map(({ id }) => id);

const isDrawn = (text: string) => screen.queryAllByText(text, { includeHiddenElements: true }).length > 0;

test.each(Object.entries(FILTERS) as [ClearableFilterName, Example][])(
  '%s has a chip that opens its control, survives its address and the form, is saved, has its phrase, and finds other homes',
  (name, { toRent = false, filters, saved, phrase, control }) => {
    const search = searchOxford(toRent, filters);
    expect(getChipNames(search)).toEqual(['filter', 'section', name]);

    const path = getNormalisedSearchURL({ page: 1, filters: search });
    expect(normalisedURLToSearchParams(path).filters).toEqual({ radius: '0', ...search });

    const store = createAppStore();
    store.dispatch(setFilters({ page: 1, filters: search }));
    expect(allFiltersSelector(store.getState())).toMatchObject(filters);
    render(<Provider store={store}>{buildFilterComponents(name, search.section)}</Provider>);
    expect(isDrawn(control)).toBe(true);

    expect(formatFilters(search, NO_CHOICES)).toMatchObject(saved);

    expect(parseSavedSearchDescription(search).split(' • ')[1] ?? null).toBe(phrase);

    const allHomes = getNormalisedSearchURL({ page: 1, filters: searchOxford(toRent, {}) });
    expect(findHomes(path)).not.toEqual(findHomes(allHomes));
  },
);

const isIn =
  (section: object) =>
  ([name]: [string, unknown]) =>
    name in section;
/** The filters of which the other section lacks at least a part. */
const OF_ONE_SECTION = Object.entries(FILTERS).filter(
  ([, { toRent, filters }]) =>
    !Object.entries(filters).every(isIn(toRent ? forSaleFiltersData : toRentFiltersData)),
);

test.each(OF_ONE_SECTION)(
  '%s is kept by a search that has changed its section, and told by nothing that leaves it',
  (_name, { toRent = false, filters }) => {
    const shared = Object.entries(filters).filter(isIn(toRent ? forSaleFiltersData : toRentFiltersData));
    const tellAll = (kept: SearchFilters) => {
      const search = searchOxford(!toRent, kept);
      return {
        chips: getChipNames(search),
        // The results, their count and their address all go by it.
        path: getNormalisedSearchURL({ page: 1, filters: search }),
        saved: formatFilters(search, NO_CHOICES),
        phrases: parseSavedSearchDescription(search),
      };
    };
    expect(tellAll(filters)).toEqual(tellAll(Object.fromEntries(shared)));
  },
);

const CHOICES = Object.entries(filtersOptions).flatMap(([key, entry]) =>
  'options' in entry && entry.options ? [{ key, entry, options: entry.options }] : [],
);

test.each(CHOICES)('each choice of $key has an address of its own', ({ key, entry, options }) => {
  const addresses = options.map(({ value }) =>
    [false, true].map((toRent) => {
      const { section } = searchOxford(toRent, {});
      const entries = {
        ...filtersOptions,
        section: { selectedValue: section },
        [key]: { ...entry, selectedValue: value },
      };
      return getNormalisedSearchURL({ page: 1, filters: searchOxford(toRent, toAllFilters(entries)) });
    }),
  );
  expect(new Set(addresses.map(String)).size).toBe(options.length);
});

test('no address names a filter that is off, or searches that were kept before it came would count as others', () => {
  const named = Object.entries(allFiltersData).filter(([name, off]) => {
    const toRent = FILTERS[name as ClearableFilterName].toRent === true;
    const getPath = (filters: SearchFilters) =>
      getNormalisedSearchURL({ page: 1, filters: searchOxford(toRent, filters) });
    return getPath(off) !== getPath({});
  });
  // These are as old as the addresses. A new switch belongs in `OMITTED_FALSE_VALUE_FIELDS`.
  const oldest = ['furnishedState', 'newHomes', 'includeSold', 'includeRented', 'chainFree'];
  expect(named.map(([name]) => name)).toEqual(oldest);
});

test.each([
  ['for sale', false],
  ['to rent', true],
])('the filters screen has the control of each chip of homes %s', async (_, toRent) => {
  const examples = Object.values(FILTERS);
  const isOwn = (example: Example) => Boolean(example.toRent) === toRent;
  // The section's own come last, as both sections have a price.
  const ordered = [...examples.filter((example) => !isOwn(example)), ...examples.filter(isOwn)];
  const search = searchOxford(toRent, Object.assign({}, ...ordered.map(({ filters }) => filters)));
  await renderScreen(
    SCREEN.SEARCH_FILTERS,
    { geoSuggestion: { geoLabel: 'Oxford' }, filterParams: { page: 1, filters: search } },
    { flags: [AmplitudeFlag.SIZE_DISPLAY] },
  );

  const shown = new Set<string>(getChipNames(search));
  const findMissing = () =>
    Object.entries(FILTERS)
      .filter(([name, { control }]) => shown.has(name) && !isDrawn(control))
      .map(([name]) => name);
  // The distance gives way to the travel time.
  await waitFor(() => expect(findMissing()).toEqual(['radius']));
});
