import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as ExpoLocation from 'expo-location';

import type { StoredSavedSearch } from '@/features/search/labels';
import { openSavedSearchInLastOrder } from '@/features/search/saved';
import { goBack, SCREEN, type SearchRecord } from '@/navigation';
import { allFiltersSelector, updateFilter } from '@/state/search';
import type { SearchParamsFilters } from '@/state/search-filters';
import { store } from '@/state/store';
import { jsonResponse } from '@test/fake-api';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

jest.mock('expo-location');

const OXFORD = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };

/** Shows the results of a saved search in Oxford, and types into their place bar. */
async function typePlace(
  text: string,
  getSearchSuggestions: typeof HANGS | object,
  filters: Partial<SearchParamsFilters> = {},
) {
  const search = {
    key: 'oxford',
    geoSuggestion: OXFORD,
    filterParams: {
      page: 1,
      filters: {
        section: 'for-sale' as const,
        location: { identifier: 'oxford', value: 'Oxford' },
        bedsMin: '2',
        ...filters,
      },
    },
    savedSearchId: '41',
  };
  const having = (savedSearches: object[]) => ({ user: { ...TEST_USER, savedSearches } });
  const answers: NonNullable<RenderOptions['answers']> = {
    savedSearches: having([{ id: '41', filters: { geoSuggestion: OXFORD } }]),
    searchListingsApp: { searchListings: { geoData: { geoIdentifier: 'oxford' } } },
    getSearchSuggestions,
    DeleteSavedSearch() {
      answers.savedSearches = having([]);
      return { deleteSavedSearch: true };
    },
  };
  const { route } = await renderScreen(SCREEN.SEARCH_RESULTS, search, { user: {}, answers });
  fireEvent.press(await screen.findByTestId('search-results-screen-search-bar-button'));
  const field = await screen.findByTestId('Search Screen Search Bar');
  expect(screen.getByDisplayValue('Oxford')).toBeOnTheScreen();
  fireEvent.changeText(field, text);

  async function searchThere() {
    fireEvent.press(await screen.findByTestId('go-to-results-button'));
    await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS));
    return route()?.params as SearchRecord;
  }
  return { answers, field, route, searchThere };
}

test.each([
  ['its own place', 'Oxford', '41', {}],
  ['its own place in small letters', 'oxford', '41', {}],
  ['another place', 'Oxfordshire', undefined, {}],
  ['the whole place of its area', 'Oxford', undefined, { polyenc: ['area'] }],
  [
    'its own place, but ideal features to choose anew,',
    'Oxford',
    undefined,
    { semanticKeywords: ['Garden'] },
  ],
])('a saved search with %s typed, before suggestions have come', async (...given) => {
  const [, text, savedSearchId, filters] = given;
  const { field, searchThere } = await typePlace(text, HANGS, filters);
  fireEvent(field, 'submitEditing', { nativeEvent: {} });

  const search = await searchThere();
  expect(search).toMatchObject({ geoSuggestion: { geoLabel: text }, isLocationFromAutocomplete: false });
  expect(search.savedSearchId).toBe(savedSearchId);
  expect(search.filterParams.filters.polyenc).toEqual([]);
});

test('a saved search that is deleted here is no longer that when its place is typed again', async () => {
  const { field, searchThere } = await typePlace('', HANGS);
  fireEvent.press(await screen.findByTestId('saved-search-carousel-card-meatball-0'));
  fireEvent.press(await screen.findByTestId('delete-search'));
  await waitFor(() => expect(screen.queryByText('Saved searches')).toBeNull());

  fireEvent.changeText(field, 'Oxford');
  fireEvent(field, 'submitEditing', { nativeEvent: {} });
  expect((await searchThere()).savedSearchId).toBeUndefined();
});

test('the search key of the keyboard waits for a place', async () => {
  const { field, route } = await typePlace('', HANGS);
  fireEvent(field, 'submitEditing', { nativeEvent: {} });
  expect(route()?.name).toBe(SCREEN.SEARCH_LOCATIONS);
});

test('the arrow leads back to the results', async () => {
  const { route } = await typePlace('Bath', HANGS);
  fireEvent.press(screen.getByTestId('Search Bar Back Button'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS));
});

test('Back from the filters shows the place that was chosen last', async () => {
  const { field } = await typePlace('Bath', HANGS);
  fireEvent(field, 'submitEditing', { nativeEvent: {} });
  await screen.findByTestId('go-to-results-button');
  act(goBack);
  expect(await screen.findByDisplayValue('Bath')).toBeOnTheScreen();
});

async function openAlertedSearch(route: () => object | undefined) {
  const geoSuggestion = { geoIdentifier: 'york', geoLabel: 'York' };
  const alerted = { kind: 'saved', id: '42', filters: { section: 'for-sale', geoSuggestion } };
  act(() => openSavedSearchInLastOrder(alerted as StoredSavedSearch));
  await waitFor(() => expect(route()).toMatchObject({ params: { geoSuggestion } }));
}

test('Back from the results of an alert shows the place of the search below', async () => {
  const { route } = await typePlace('', HANGS);
  await openAlertedSearch(route);
  act(goBack);
  expect(await screen.findByDisplayValue('Oxford')).toBeOnTheScreen();
});

test('a search that is being made above a saved one waits while an alert is looked at', async () => {
  const { field, route, searchThere } = await typePlace('Oxford', HANGS);
  fireEvent(field, 'submitEditing', { nativeEvent: {} });
  fireEvent.press(await screen.findByText('Chain-free'));
  await openAlertedSearch(route);

  for (const screenBelow of [SCREEN.SEARCH_FILTERS, SCREEN.SEARCH_LOCATIONS]) {
    act(goBack);
    await waitFor(() => expect(route()?.name).toBe(screenBelow));
    expect(allFiltersSelector(store.getState())).toMatchObject({ bedsMin: '2', chainFree: true });
  }
  expect(screen.getByDisplayValue('Oxford')).toBeOnTheScreen();
  act(() => void store.dispatch(updateFilter('chainFree', false)));
  fireEvent.changeText(field, 'Oxford');
  fireEvent(field, 'submitEditing', { nativeEvent: {} });
  expect((await searchThere()).savedSearchId).toBe('41');
});

test('another suggested place of the same name makes a new search, with the filters of the last', async () => {
  const namesake = { geoIdentifier: 'devon/oxford', geoLabel: 'Oxford' };
  const other = { geoIdentifier: 'oxfordshire', geoLabel: 'Oxfordshire' };
  const { searchThere } = await typePlace('Oxf', { geoSuggestion: [other, namesake] });
  fireEvent.press(await screen.findByTestId('search-location-suggestion-1'));

  const search = await searchThere();
  expect(search.geoSuggestion.geoIdentifier).toBe('devon/oxford');
  expect(search.isLocationFromAutocomplete).toBe(true);
  expect(search.savedSearchId).toBeUndefined();
  expect(search.filterParams.filters.bedsMin).toBe('2');
});

test('a place is suggested by its later words, too', async () => {
  const camden = { geoIdentifier: 'london/camden', geoLabel: 'Camden Town' };
  const { searchThere } = await typePlace('town', { geoSuggestion: [camden] });
  fireEvent.press(await screen.findByLabelText('Camden Town'));
  expect((await searchThere()).geoSuggestion).toMatchObject(camden);
});

test.each([
  ['Ox', 'oxford'],
  // Before the answer for these letters has come.
  ['Oxt', 'oxted'],
])('the key that ends typing takes the first suggested place that begins with "%s"', async (text, first) => {
  const oxted = { geoIdentifier: 'oxted', geoLabel: 'Oxted' };
  const { answers, field, searchThere } = await typePlace('Ox', { geoSuggestion: [OXFORD, oxted] });
  await screen.findByTestId('search-location-suggestion-1');
  answers.getSearchSuggestions = HANGS;
  fireEvent.changeText(field, text);
  fireEvent(field, 'submitEditing', { nativeEvent: {} });
  expect((await searchThere()).geoSuggestion.geoIdentifier).toBe(first);
});

test('the phone’s own place is searched without the radius of the search before', async () => {
  const coords = { latitude: 51.75, longitude: -1.25 };
  jest.mocked(ExpoLocation.requestForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never);
  jest.mocked(ExpoLocation.getCurrentPositionAsync).mockResolvedValue({ coords } as never);
  const { route } = await renderScreen(SCREEN.SEARCH_LOCATIONS, undefined, {
    answers: { area: { area: { id: 'ox1-1aa', name: 'OX1 1AA' } } },
    prepare: () => void store.dispatch(updateFilter('radius', '5')),
  });
  const api = globalThis.fetch;
  const postcode = { results: [{ address_components: [{ short_name: 'OX1 1AA' }] }] };
  globalThis.fetch = async (url, init) =>
    String(url).includes('latlng=51.75,-1.25&') ? jsonResponse(postcode) : api(url, init);
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Use current location' })));

  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_FILTERS));
  expect(route()?.params).toMatchObject({
    geoSuggestion: { geoIdentifier: 'ox1-1aa', geoLabel: 'OX1 1AA' },
    isLocationFromAutocomplete: true,
  });
  expect(allFiltersSelector(store.getState())).toMatchObject({ radius: '0' });
});

test('suggestions that have failed can be asked for again', async () => {
  const answers: RenderOptions['answers'] = { getSearchSuggestions: FAILS };
  await renderScreen(SCREEN.SEARCH_LOCATIONS, undefined, { answers });
  fireEvent.changeText(await screen.findByTestId('Search Screen Search Bar'), 'Oxf');
  const retry = await screen.findByText('Try again');

  answers.getSearchSuggestions = { geoSuggestion: [OXFORD] };
  fireEvent.press(retry);
  expect(await screen.findByLabelText('Oxford')).toBeOnTheScreen();
});
