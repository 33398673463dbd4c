import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { SearchSortOrder } from '@/config';
import { mapGqlToRest } from '@/features/listing/model';
import { changeSearch } from '@/features/search/editing';
import { getSavedSearchViewDates, setSavedSearchLastViewedAt } from '@/features/search/saved';
import {
  goBack,
  navigate,
  navigationRef,
  SCREEN,
  type SearchRecord,
  type SearchResultsRouteParams,
} from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { selectSortOrder, setSortOrder } from '@/state/search';
import { store } from '@/state/store';
import { addRecentSearch, getRecentSearches } from '@/state/user';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

const FOR_SALE = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;

type Answer = NonNullable<RenderOptions['answers']>[string];
type Options = RenderOptions & { params?: Partial<SearchResultsRouteParams> };

const open = (searchListingsApp: Answer, { params, answers, ...options }: Options = {}) =>
  renderScreen(
    SCREEN.SEARCH_RESULTS,
    {
      key: 'oxford',
      geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
      filterParams: {
        page: 1,
        sortOrder: SearchSortOrder.NEWEST_LISTINGS,
        filters: FOR_SALE,
      },
      ...params,
    },
    { answers: { searchListingsApp, ...answers }, ...options },
  );

const HOMES = {
  searchListings: {
    listings: {
      regular: ['8', '9'].map((listingId) => ({
        listingId,
        title: `Home ${listingId}`,
        price: `£${listingId}00,000`,
      })),
      extended: [],
      featured: [],
    },
    pagination: { totalResults: 2 },
  },
};

const SAVED: Options = {
  params: { savedSearchId: '41' },
  user: {},
  answers: { savedSearches: { user: { ...TEST_USER, savedSearches: [{ id: '41' }] } } },
};

test.each([
  ['Most reduced', 'most_reduced'],
  ['Largest floor area', 'largest_size'],
])('the list can be sorted by "%s"', async (name, order) => {
  const { sent } = await open(HOMES, { flags: [AmplitudeFlag.SIZE_DISPLAY] });
  fireEvent.press(await screen.findByTestId('sort-button'));
  fireEvent.press(await screen.findByRole('radio', { name }));
  await waitFor(() => expect(JSON.stringify(sent('searchListingsApp').at(-1))).toContain(`sort=${order}`));
});

test('new homes nearby are shown where the place has none', async () => {
  const four = ['1', '2', '3', '4'].map((listingId) => ({ listingId }));
  const nearby = [{ listingId: '5', price: '£555,000' }];
  const filters = { ...FOR_SALE, newHomes: 'include' } as const;
  await open(
    ({ input }) => {
      const isForNewHomes = (input as { path: string }).path.includes('new_homes=only');
      const [regular, extended] = isForNewHomes ? [[], nearby] : [four, []];
      return { searchListings: { listings: { regular, extended, featured: [] } } };
    },
    { params: { filterParams: { page: 1, filters } } },
  );
  expect(await screen.findByText('Nearest new-build homes')).toBeOnTheScreen();
  expect(await screen.findByText('£555,000')).toBeOnTheScreen();
});

test('the homes that a link brought along are gone with the filter that they were found by', async () => {
  const searchResults = mapGqlToRest(HOMES.searchListings, 1);
  const filterParams = { page: 1, filters: { ...FOR_SALE, bedsMin: '2' } };
  await open(HANGS, { params: { filterParams, searchResults } });
  expect(await screen.findByText('£800,000')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Remove At least 2 beds'));
  expect(await screen.findByLabelText('Loading homes')).toBeOnTheScreen();
});

test('a search that names no order has the one that was stored as it began', async () => {
  const { sent, route } = await open(HOMES, { params: { filterParams: { page: 1, filters: FOR_SALE } } });
  await screen.findByText('£800,000');
  act(() => void store.dispatch(setSortOrder(SearchSortOrder.LOWEST_PRICE)));
  const withTwoBeds = changeSearch(route()?.params as SearchRecord, { filters: { bedsMin: '2' } });
  act(() => navigationRef.setParams(withTwoBeds as never));
  await waitFor(() => expect(sent('searchListingsApp')).toHaveLength(2));
  const [first, next] = sent('searchListingsApp').map(({ input }) => (input as { path: string }).path);
  expect(first).not.toMatch(/lowest_price/);
  expect(next).toMatch(/beds_min=2.*results_sort=lowest_price/);
});

test('the order that is chosen holds for the next search too, and a saved search stays saved', async () => {
  const { sent } = await open({ searchListings: { pagination: { totalResults: 1 } } }, SAVED);
  fireEvent.press(await screen.findByTestId('sort-button'));
  expect(await screen.findByRole('radio', { name: 'Most recent' })).toBeChecked();
  expect(screen.queryByRole('radio', { name: /floor area/ })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Lowest price' }));
  await waitFor(() =>
    expect(JSON.stringify(sent('searchListingsApp').at(-1))).toMatch(/results_sort=lowest_price/),
  );
  expect(selectSortOrder(store.getState())).toBe(SearchSortOrder.LOWEST_PRICE);
  expect(screen.getByLabelText('Delete saved search')).toBeOnTheScreen();
});

test.each([
  [
    'finds nothing',
    { searchListings: { listings: { regular: [], extended: [], featured: [] } } },
    'No exact matches',
    1,
  ],
  ['fails', FAILS, 'Uh oh, something went wrong', 0],
])('a search that %s says so, and is offered to be saved unless it failed', async (...given) => {
  const [, answer, heading, offers] = given;
  await open(answer);
  await screen.findByText(heading);
  expect(screen.queryAllByText('Save search')).toHaveLength(offers);
});

test('a search that has failed can be tried again', async () => {
  let answer = FAILS as () => object;
  await open(() => answer());
  await screen.findByText('Uh oh, something went wrong');
  answer = () => HOMES;
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('£800,000')).toBeOnTheScreen();
});

test('a screen reader hears what each search has brought, and nothing of what comes later or elsewhere', async () => {
  jest.useFakeTimers();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const { regular } = HOMES.searchListings.listings;
  const finding = (listings: object) => ({
    searchListings: {
      listings: { regular: [], extended: [], featured: [], ...listings },
      pagination: { pageNumber: 1, totalResults: 60, totalResultsWasLimited: true },
    },
  });
  let answer = () => finding({ regular }) as object;
  const { route } = await open(() => answer());
  async function hear() {
    // Each of these ends with a render: the search, its answer, and what is said of it.
    for (const ms of [50, 100, 1000]) await passTime(ms);
    return announce.mock.calls.splice(0).flat();
  }
  expect(await hear()).toEqual(['60+ results']);

  fireEvent(screen.getByTestId('search-results'), 'endReached');
  expect(await hear()).toEqual([]);
  act(() => navigate(SCREEN.LISTING_DETAILS, { listingId: '8' }));
  await passTime(100);
  act(goBack);
  expect(await hear()).toEqual([]);

  const searchAgain = () =>
    act(() => navigationRef.setParams(changeSearch(route()?.params as SearchRecord) as never));
  for (const [next, words] of [
    [() => finding({ regular }), '60+ results'],
    [() => finding({ extended: regular }), 'We’ve widened your search'],
    [() => finding({}), 'No exact matches'],
    [FAILS as () => object, 'Uh oh, something went wrong'],
  ] as const) {
    answer = next;
    searchAgain();
    expect(await hear()).toEqual([words]);
  }
  answer = async () => {
    await delay(100);
    return finding({ regular });
  };
  fireEvent.press(screen.getByText('Try again'));
  expect(await hear()).toEqual(['60+ results']);

  searchAgain();
  await passTime(500);
  act(() => navigate(SCREEN.LISTING_DETAILS, { listingId: '8' }));
  expect(await hear()).toEqual([]);
});

test('the same search opened anew, as by the next alert, is made again and counts as looked at', async () => {
  const savedSearches = [{ id: '41', alerts: [{ id: 'alert_9', channel: 'MOBILE' }] }];
  let answer = () => HOMES as object;
  const { route } = await open(() => answer(), {
    ...SAVED,
    answers: { savedSearches: { user: { ...TEST_USER, savedSearches } } },
  });
  await screen.findByText('£800,000');
  const viewedAt = () => getSavedSearchViewDates(TEST_USER.userId).get('9');
  await waitFor(() => expect(viewedAt()).toBeDefined());
  setSavedSearchLastViewedAt(TEST_USER.userId, '9', 'long ago');

  answer = FAILS as () => object;
  act(() => navigationRef.setParams({ ...route()?.params, key: 'next' } as never));
  expect(screen.getByLabelText('Loading homes')).toBeOnTheScreen();
  expect(await screen.findByText('Uh oh, something went wrong')).toBeOnTheScreen();
  expect(viewedAt()).not.toBe('long ago');
});

test.each([
  ['another place', { geoIdentifier: 'oxfordshire', label: 'Oxfordshire' }, 'Oxfordshire'],
  ['the same place in other words', { geoIdentifier: 'oxford', label: 'Oxford, Oxfordshire' }, 'Oxford'],
  ['an area of the map', { geoIdentifier: 'custom_polygon', label: 'Selected area' }, 'Oxford'],
])('a search for Oxford that is answered for %s', async (_what, geoData, name) => {
  await open({ searchListings: { geoData, pagination: { totalResults: 1 } } });
  await screen.findByTestId('sort-button');
  const bar = screen.getByTestId('search-results-screen-search-bar-button');
  expect(bar).toHaveTextContent(name);
  expect(bar).toHaveAccessibleName(name);
});

test.each([
  ['the search that it was typed for', 'oxf', 'oxford'],
  ['no other search', 'bath', 'bath'],
])('the place that the server finds is remembered for %s', async (_what, before, after) => {
  const recent = { geoIdentifier: before, geoLabel: before };
  await open(
    { searchListings: { geoData: { geoIdentifier: 'oxford', label: 'Oxford' } } },
    {
      params: { geoSuggestion: { geoIdentifier: 'oxf', geoLabel: 'oxf' }, isLocationFromAutocomplete: false },
      prepare: () => {
        const filters = { section: 'for-sale', geoSuggestion: recent } as const;
        store.dispatch(addRecentSearch({ kind: 'recent', id: 'newest', filters }));
      },
    },
  );
  await screen.findByText('Oxford');
  expect(getRecentSearches(store.getState())[0]?.filters.geoSuggestion?.geoIdentifier).toBe(after);
});

test('the place that was found for a typed one is that of its filters and map, and not of the next search', async () => {
  const geoData = { geoIdentifier: 'oxford', label: 'Oxford' };
  let answer = (): object => ({ searchListings: { geoData } });
  const typed = (text: string) => ({
    geoSuggestion: { geoIdentifier: text, geoLabel: text },
    isLocationFromAutocomplete: false,
  });
  const { route } = await open(() => answer(), {
    ...SAVED,
    params: { ...typed('oxf'), savedSearchId: '41' },
  });
  await screen.findByText('Oxford');
  for (const [button, name] of [
    ['Filter', SCREEN.SEARCH_FILTERS],
    ['Map view', SCREEN.SEARCH_RESULTS_MAP_VIEW],
  ] as const) {
    fireEvent.press(screen.getByText(button));
    await waitFor(() => expect(route()?.name).toBe(name));
    expect(route()?.params).toMatchObject({
      geoSuggestion: { geoIdentifier: 'oxford' },
      savedSearchId: '41',
    });
    act(goBack);
  }

  answer = HANGS as () => object;
  const next = changeSearch(route()?.params as SearchRecord, {
    ...typed('york'),
    filters: { location: { identifier: 'york', value: 'york' } },
  });
  act(() => navigationRef.setParams(next as never));
  expect(screen.getByTestId('search-results-screen-search-bar-button')).toHaveTextContent('york');
});

test.each<[string, () => Parameters<typeof fireEvent.press>[0], string, object]>([
  ['a home', () => screen.getByText('£900,000'), SCREEN.LISTING_DETAILS, { listingId: '9' }],
  ['the map', () => screen.getByText('Map view'), SCREEN.SEARCH_RESULTS_MAP_VIEW, { key: 'oxford' }],
  [
    'another place',
    () => screen.getByTestId('search-results-screen-search-bar-button'),
    SCREEN.SEARCH_LOCATIONS,
    {},
  ],
  [
    'a sign-in, after which they are saved under their key',
    () => screen.getByLabelText('Save search'),
    SCREEN.AUTHENTICATION,
    { action: { type: 'save-search', searchKey: 'oxford' } },
  ],
])('the results lead to %s', async (_, find, name, params) => {
  const { route } = await open(HOMES);
  await screen.findByText('£800,000');
  fireEvent.press(find());
  await waitFor(() => expect(route()?.name).toBe(name));
  expect(route()?.params ?? {}).toMatchObject(params);
});

test('homes nearby are counted as such, and the search can be refined from there', async () => {
  const { regular: extended } = HOMES.searchListings.listings;
  const listings = { regular: [], featured: [], extended };
  const geoData = { geoIdentifier: 'oxford', label: 'Oxford' };
  const { route } = await open(
    { searchListings: { listings, geoData, pagination: { totalResults: 0 } } },
    {
      params: { geoSuggestion: { geoIdentifier: 'oxf', geoLabel: 'oxf' }, isLocationFromAutocomplete: false },
    },
  );
  await screen.findByText(/your search in Oxford but there are 2 homes nearby\.$/);
  fireEvent.press(screen.getByText('Refine my search'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_FILTERS));
  expect(route()?.params).toMatchObject({ geoSuggestion: { geoIdentifier: 'oxford' } });
});

test('the arrow leads to the results before, and from the first ones to the search home', async () => {
  const { route } = await open(HOMES);
  act(() =>
    navigationRef.dispatch(StackActions.push(SCREEN.SEARCH_RESULTS, { ...route()!.params, key: 'new' })),
  );
  const pressArrow = async () => {
    fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!);
  };
  await pressArrow();
  await waitFor(() => expect(route()?.params).toMatchObject({ key: 'oxford' }));
  await pressArrow();
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
});

test.each<[string, Partial<SearchRecord['filterParams']>, RegExp]>([
  ['with a floor area', { filters: { ...FOR_SALE, sizeSqft: '750' } }, /will not be shown\.$/],
  [
    'sorted by it',
    { sortOrder: SearchSortOrder.SMALLEST_SIZE },
    /will be shown at the bottom of the results\.$/,
  ],
])('a search %s says what becomes of homes without one', async (_what, changes, notice) => {
  const filterParams = { page: 1, filters: FOR_SALE, ...changes };
  await open(HOMES, { params: { filterParams }, flags: [AmplitudeFlag.SIZE_DISPLAY] });
  expect(await screen.findByText(notice)).toBeOnTheScreen();
});

test('only the home that most people ask about is called hot', async () => {
  await open(HOMES, { answers: { getTopLeadListingIds: { topLeadListingIds: [9] } } });
  await screen.findByText('Hot property');
  expect(within(screen.getByTestId('search-result-listing-card-0')).queryByText('Hot property')).toBeNull();
});

test('a search is saved from its results, and a saved one removed', async () => {
  const { sent } = await open(HOMES, SAVED);
  fireEvent.press(await screen.findByLabelText('Delete saved search'));
  await waitFor(() => expect(sent('DeleteSavedSearch')).toEqual([{ input: { id: '41' } }]));
  fireEvent.press(await screen.findByLabelText('Save search'));
  expect(await screen.findByLabelText('Search name')).toBeOnTheScreen();
});

test('the end of the results brings the next page', async () => {
  const { searchListings } = HOMES;
  const { sent } = await open({
    searchListings: {
      ...searchListings,
      pagination: { pageNumber: 1, totalResults: 60, totalResultsWasLimited: true },
    },
  });
  await screen.findByText('£800,000');
  expect(screen.getByText('60+ results')).toBeOnTheScreen();
  fireEvent(screen.getByTestId('search-results'), 'endReached');
  await waitFor(() => expect(JSON.stringify(sent('searchListingsApp'))).toMatch(/pn=2/));
});
