/*
 * Runs the filters screen inside the rendered app, with mocked answers from the server, and checks
 * what it leads to. A test opens the screen through one helper, presses controls or dispatches to
 * the store, lets time pass, and then looks at the button, the store or the current route. The
 * wait matters, as the button and the travel time rows follow a choice in a deferred render.
 * Choice dialogs are replaced and toggles wrapped, so that a test can also tell which of them were
 * drawn again.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ToggleProps } from '@/design-system/toggle';
import { changeSearch } from '@/features/search/editing';
import type { StoredSavedSearch } from '@/features/search/labels';
import { openSavedSearchInLastOrder } from '@/features/search/saved';
import {
  goBack,
  navigationRef,
  SCREEN,
  type SearchFiltersRouteParams,
  type SearchRecord,
} from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { initialState, selectFilters, setFilters, updateFilter } from '@/state/search';
import { store } from '@/state/store';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

/**
 * Jest lifts the mocks below above the imports, and lets their factories use an outer variable
 * only if its name starts with "mock". The components read it when they are drawn, by which time
 * it is set.
 */
const mockDrawn: string[] = [];

// Every choice and every switch says when it is drawn.
jest.mock('@/platform/ui/choice-dialog', () => ({
  // The void turns the result of push into undefined, so the dialog itself draws nothing.
  ChoiceDialog: (props: { accessibilityLabel: string }) => void mockDrawn.push(props.accessibilityLabel),
}));
jest.mock('@/design-system/toggle', () => ({
  // The real toggle still does the drawing, so that it can be found by its text and pressed.
  Toggle: (props: ToggleProps) => {
    mockDrawn.push(props.label);
    return jest
      .requireActual<typeof import('@/design-system/toggle')>('@/design-system/toggle')
      .Toggle(props);
  },
}));

const OXFORD = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
const OXFORD_LOCATION = { identifier: 'oxford', value: 'Oxford' };

/**
 * A test's own answers are spread last and replace the default of the same name, such as the count
 * of 42. The store's search part starts from its initial state, so no filter is left over from an
 * earlier test. The time that passes at the end lets the deferred parts and the count arrive.
 */
async function open(
  params: SearchFiltersRouteParams = { geoSuggestion: OXFORD },
  answers?: RenderOptions['answers'],
  flags?: RenderOptions['flags'],
) {
  const app = await renderScreen(SCREEN.SEARCH_FILTERS, params, {
    user: {},
    flags,
    answers: {
      searchListingsCount: { searchListings: { pagination: { totalResults: 42 } } },
      savedSearches: { user: { ...TEST_USER, savedSearches: [{ id: '41' }] } },
      ...answers,
    },
    state: { search: { ...initialState, smartTagsTimestamp: Date.now() } },
  });
  await passTime(200);
  return app;
}

/**
 * Finds the control by its text, and waits so that what depends on the switch has been drawn when
 * the caller looks.
 */
async function flip(name: string) {
  fireEvent.press(screen.getByText(name));
  await passTime(200);
}
/**
 * A function, so that each use finds the button as it is then.
 */
const searchButton = () => screen.getByTestId('go-to-results-button');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['Garden', 'Chain-free'])('switching %s redraws no other control', async (name) => {
  await open();
  // Drops what the opening itself drew. Without this, every control of the first draw would stand
  // in the list and the comparison would fail.
  mockDrawn.length = 0;
  await flip(name);
  // The exact list also rules out that the switch itself is drawn twice.
  expect(mockDrawn).toEqual([name]);
});

test.each([
  ['for-sale', 'Chain-free', 'chainFree'],
  ['for-sale', 'Reduced price', 'reducedPriceOnly'],
  ['for-sale', 'Under offer or sold STC', 'underOfferOrSold'],
  ['to-rent', 'Pets allowed', 'petsAllowed'],
  ['to-rent', 'Bills included', 'billsIncluded'],
  ['to-rent', 'Show let or let agreed', 'includeRented'],
] as const)('%s, "%s" sets %s alone, until all are cleared, from either section', async (...given) => {
  const [section, label, filter] = given;
  await open({ geoSuggestion: OXFORD, section });
  expect(screen.getByRole('button', { name: 'Oxford' })).toBeOnTheScreen();
  expect(searchButton()).toHaveTextContent('See 42 homes');
  // Gives the keys of the filters that are exactly true, so texts and lists that were chosen do
  // not count. It looks at the filters of both sections, not only at those of the one on show.
  const switchedOn = () =>
    Object.entries(store.getState().search.filters)
      .filter(([, { selectedValue }]) => selectedValue === true)
      .map(([key]) => key);
  await flip(label);
  expect(switchedOn()).toEqual([filter]);
  // Goes to the section that is not selected, so the clearing is done from the other side:
  // chainFree, set under "For sale", has to go while "To rent" is on show.
  fireEvent.press(screen.getByRole('tab', { selected: false }));
  await flip('Clear filters');
  expect(switchedOn()).toEqual([]);
});

// A row holds a name, the presses to make, and the part of the filters that must reach the
// results. Filters that a row does not mention are not checked.
test.each<[string, () => void, object]>([
  ['a section', () => fireEvent.press(screen.getByRole('tab', { name: 'To rent' })), { section: 'to-rent' }],
  ['a kind of home', () => fireEvent.press(screen.getByText('Flats')), { propertySubType: ['flats'] }],
  ['a feature', () => fireEvent.press(screen.getByText('Garden')), { feature: ['has_garden'] }],
  [
    'keywords and a buying scheme',
    () => {
      fireEvent.changeText(screen.getByTestId('native-keywords-input'), 'loft');
      // One press chooses two incentives. Their names also go into the keywords, quoted and joined
      // by a bar, ahead of the typed word.
      fireEvent.press(screen.getByText('Low deposit and low mortgage rates'));
    },
    {
      keywords: '"Own New Rate Reducer" | "Deposit Unlock", loft',
      incentive: ['own_new_rate_reducer', 'deposit_unlock'],
    },
  ],
  [
    'a section that has no buying schemes',
    () => {
      fireEvent.changeText(screen.getByTestId('native-keywords-input'), 'loft');
      fireEvent.press(screen.getByText('Low deposit and low mortgage rates'));
      // The keywords are compared as a whole, so 'loft' alone shows that the names of the schemes
      // were dropped along with the section, while the typed word stayed.
      fireEvent.press(screen.getByRole('tab', { name: 'To rent' }));
    },
    { section: 'to-rent', keywords: 'loft' },
  ],
  [
    'what is left out',
    () => fireEvent.press(screen.getByTestId(/^isSharedOwnership-Exclude/)),
    { isSharedOwnership: 'false' },
  ],
  [
    'keywords',
    () => fireEvent.changeText(screen.getByTestId('native-keywords-input'), 'loft'),
    { keywords: 'loft' },
  ],
])('searches with %s', async (_, choose, filters) => {
  const { route } = await open();
  choose();
  await passTime(200);
  fireEvent.press(searchButton());
  await passTime(200);
  expect(route()).toMatchObject({ name: SCREEN.SEARCH_RESULTS, params: { filterParams: { filters } } });
});

// With isInStore the screen leaves the store as it is and does not load the filterParams. The
// store starts here without chainFree, so the search ends with false although the route says true.
test.each([
  ['the search that it was opened with', false, true],
  ['what the user has changed since, after a reload', true, false],
])('starts from %s', async (_what, isInStore, chainFree) => {
  const filterParams = {
    page: 1,
    filters: { section: 'for-sale', location: OXFORD_LOCATION, chainFree: true },
  } as const;
  const { route } = await open({ geoSuggestion: OXFORD, filterParams, isInStore });
  fireEvent.press(searchButton());
  await passTime(200);
  expect(route()).toMatchObject({
    name: SCREEN.SEARCH_RESULTS,
    params: { filterParams: { filters: { chainFree } } },
  });
});

// The id depends on whether the filters still equal those of the route, not on whether they were
// touched. One press on Chain-free loses it; a second one brings the filters back to where they
// were, and '41' is kept.
test.each([
  ['41', []],
  [undefined, ['Chain-free']],
  ['41', ['Chain-free', 'Chain-free']],
])('the saved search %s goes on to the results after a press on %j', async (savedSearchId, flips) => {
  const filterParams = {
    page: 1,
    filters: { section: 'for-sale', location: OXFORD_LOCATION, bedsMin: '2' },
  } as const;
  const { route } = await open({ geoSuggestion: OXFORD, filterParams, savedSearchId: '41' });
  for (const name of flips) await flip(name);
  fireEvent.press(searchButton());
  await passTime(200);
  expect(route()).toMatchObject({ name: SCREEN.SEARCH_RESULTS, params: { savedSearchId } });
});

// On return the switch looks at the radius: '0' is no radius, so travel time stays on, while '3'
// turns it off. The row "Transport type" is there once or not at all, which is why the flag is
// compared as a number.
test.each([
  ['stays on', '0', true],
  ['gives way to a radius that was chosen meanwhile', '3', false],
])('back from the places, travel time %s', async (_what, radius, isOn) => {
  const { route } = await open();
  await flip('Search by travel time');
  fireEvent.press(screen.getByLabelText('Edit search location'));
  await passTime(200);
  expect(route()?.name).toBe(SCREEN.SEARCH_LOCATIONS);
  // Dispatched while the places lie above, to stand for a choice made there. The switch reads it
  // when its screen gets the focus back.
  act(() => void store.dispatch(updateFilter('radius', radius)));
  act(goBack);
  await passTime(200);
  expect(screen.queryAllByText('Transport type')).toHaveLength(Number(isOn));
});

// An area of the map without a place has nothing to measure from, so both controls go together.
test.each([
  ['oxford', 1],
  ['custom_polygon', 0],
])('around %s, a radius and a travel time can be chosen: %i', async (geoIdentifier, controls) => {
  await open({ geoSuggestion: { geoIdentifier, geoLabel: 'UK' } });
  expect(screen.queryAllByText('Search radius')).toHaveLength(controls);
  expect(screen.queryAllByText('Search by travel time')).toHaveLength(controls);
});

test('a search by travel time needs one, and leaves none behind when it is switched off', async () => {
  await open();
  const chosen = () => {
    const { radius, duration, transportType } = selectFilters(store.getState());
    return [radius, duration, transportType].map(({ selectedValue }) => selectedValue);
  };
  // A radius is chosen first, to show that switching on puts it back to '0' as well. Otherwise the
  // search would be narrowed by a radius whose row is no longer shown.
  act(() => void store.dispatch(updateFilter('radius', '3')));
  await flip('Search by travel time');
  expect(chosen()).toEqual(['0', '', '']);
  expect(searchButton()).toBeDisabled();

  // A duration alone is not enough: the button opens up only once the means of transport is there
  // too.
  act(() => void store.dispatch(updateFilter('duration', '1800')));
  await passTime(200);
  expect(searchButton()).toBeDisabled();
  act(() => void store.dispatch(updateFilter('transportType', 'walking')));
  await passTime(200);
  expect(searchButton()).toBeEnabled();
  await flip('Search by travel time');
  expect(chosen()).toEqual(['0', '', '']);
});

// Each half is tried alone. With the switch on and neither chosen there is nothing to clear, so
// the button starts disabled; one half must enable it, or the press below would change nothing.
test.each([
  ['duration', '1800'],
  ['transportType', 'walking'],
] as const)('half a travel time can be cleared: %s', async (filter, value) => {
  const clearButton = () => screen.getByRole('button', { name: 'Clear filters' });
  await open();
  await flip('Search by travel time');
  expect(clearButton()).toBeDisabled();
  act(() => void store.dispatch(updateFilter(filter, value)));
  await passTime(200);
  fireEvent.press(clearButton());
  await passTime(200);
  expect(selectFilters(store.getState())[filter].selectedValue).toBe('');
  expect(clearButton()).toBeDisabled();
});

// Without a transport type the 1800 is no whole travel time, so the switch starts off. The search
// button asks for both halves only when it is on, and the radius is shown instead.
test('half a travel time, as a sheet that was closed or a link may leave it, blocks no search', async () => {
  const filterParams = {
    page: 1,
    filters: { section: 'for-sale', location: OXFORD_LOCATION, duration: '1800' },
  } as const;
  await open({ geoSuggestion: OXFORD, filterParams });
  expect(screen.getByText('Search radius')).toBeOnTheScreen();
  expect(searchButton()).toBeEnabled();
  expect(screen.getByRole('button', { name: 'Clear filters' })).toBeDisabled();
});

test('back from the results, the search is the one that those showed last', async () => {
  const { route } = await open();
  await flip('Chain-free');
  await flip('Search by travel time');
  act(() => void store.dispatch(updateFilter('duration', '1800')));
  act(() => void store.dispatch(updateFilter('transportType', 'walking')));
  await passTime(200);
  fireEvent.press(searchButton());
  await passTime(200);
  // The opposite of all that was chosen above, so a filter that still had its old value after the
  // return would show.
  const changed = { chainFree: false, duration: '', transportType: '' };
  const shown = changeSearch(route()?.params as SearchRecord, { filters: changed });
  // Puts the changed search on the results' route, as if it had been edited there. Back on the
  // filters, the screen must take over both the filters and the saved search's id.
  act(() => navigationRef.setParams({ ...shown, savedSearchId: '41' } as never));
  await passTime(200);

  act(goBack);
  await passTime(200);
  fireEvent.press(searchButton());
  await passTime(200);
  expect(route()).toMatchObject({
    name: SCREEN.SEARCH_RESULTS,
    params: { savedSearchId: '41', filterParams: { filters: changed } },
  });
});

/**
 * Opens the saved search '41', which the default answers know, for another place and the other
 * section than the tests start with. A mix-up of the two searches would therefore be seen. The
 * cast allows for a record with only the fields that are needed.
 */
async function openNews() {
  const geoSuggestion = { geoIdentifier: 'bath', geoLabel: 'Bath' };
  const alerted = { kind: 'saved', id: '41', filters: { section: 'to-rent', geoSuggestion } };
  act(() => openSavedSearchInLastOrder(alerted as StoredSavedSearch));
  await passTime(200);
}

test('the news of alerts open above the results on show, one in place of the other, and leave them as they were', async () => {
  const { route } = await open();
  fireEvent.press(searchButton());
  await passTime(200);
  const shown = route();
  // Opened twice on purpose. A single step back then reaches the earlier results only if the
  // second took the place of the first.
  await openNews();
  await openNews();
  expect(route()?.params).toMatchObject({ savedSearchId: '41' });
  act(goBack);
  expect(route()).toEqual(shown);
});

// The changed search is no longer the alert's own, so the next news must open above it and not
// replace it. The steps back then lead from the news to the changed search, told by its key, and
// from there to the filters.
test('the news of an alert leave the search alone that the user has made of an earlier one’s', async () => {
  const { route } = await open();
  await openNews();
  const refined = changeSearch(route()?.params as SearchRecord, { filters: { bedsMin: '2' } });
  act(() => navigationRef.setParams(refined as never));
  await passTime(200);

  await openNews();
  await openNews();
  expect(route()?.params).toMatchObject({ savedSearchId: '41' });
  act(goBack);
  expect(route()?.params).toMatchObject({ key: refined.key });
  act(goBack);
  expect(route()?.name).toBe(SCREEN.SEARCH_FILTERS);
});

// Both screens edit the same store, and the news fill it with a search for Bath. The return has to
// bring back Oxford, the section for sale and the Chain-free that was chosen before.
test('back from the news of an alert, the search is the one that was begun here', async () => {
  const { route } = await open();
  await flip('Chain-free');
  await openNews();
  expect(route()?.params).toMatchObject({ savedSearchId: '41', geoSuggestion: { geoLabel: 'Bath' } });
  // There the user looks at the filters, and changes one.
  act(() => void store.dispatch(setFilters((route()?.params as SearchRecord).filterParams)));
  act(() => navigationRef.setParams(changeSearch(route()?.params as SearchRecord) as never));
  await passTime(200);

  act(goBack);
  await passTime(200);
  fireEvent.press(searchButton());
  await passTime(200);
  expect(route()?.params).toMatchObject({
    geoSuggestion: OXFORD,
    filterParams: { filters: { section: 'for-sale', chainFree: true } },
  });
});

test.each([
  ['place', 'Oxford'],
  ['pencil beside it', 'Edit search location'],
])('the %s leads to another place, and closes no results that lie below', async (_, button) => {
  const { route } = await renderScreen(SCREEN.SEARCH_LOCATIONS, undefined);
  const filterParams = { page: 1, filters: { section: 'for-sale', location: OXFORD_LOCATION } } as const;
  const search = { key: 'oxford', geoSuggestion: OXFORD, filterParams };
  // Builds the stack places, results, filters. Had the press gone back to the places at the
  // bottom, the results and filters would have been closed, and the steps back below would not
  // find them.
  for (const name of [SCREEN.SEARCH_RESULTS, SCREEN.SEARCH_FILTERS])
    act(() => navigationRef.dispatch(StackActions.push(name, search)));
  await passTime(200);
  fireEvent.press(screen.getByRole('button', { name: button }));
  await passTime(200);
  expect(route()?.name).toBe(SCREEN.SEARCH_LOCATIONS);

  for (const name of [SCREEN.SEARCH_FILTERS, SCREEN.SEARCH_RESULTS]) {
    act(goBack);
    await passTime(200);
    expect(route()?.name).toBe(name);
  }
});

// The two numbers say how many such controls are expected: the first flag takes the keywords away,
// and with both on a floor area appears.
test.each([
  [[], 1, 0],
  [[AmplitudeFlag.SEMANTIC_SEARCH, AmplitudeFlag.SIZE_DISPLAY], 0, 1],
])('with the experiments %j, keywords can be typed (%i), and a floor area chosen (%i)', async (...given) => {
  const [flags, keywords, floorAreas] = given;
  await open(undefined, undefined, flags);
  expect(screen.queryAllByTestId('native-keywords-input')).toHaveLength(keywords);
  expect(screen.queryAllByText(/^Floor area/)).toHaveLength(floorAreas);
});

test('a double tap remembers the search once', async () => {
  await open();
  // The same element is pressed twice with no time between, so the second press comes before the
  // screen has moved on. The array must match in length too, so a second entry would fail the
  // test.
  const button = searchButton();
  fireEvent.press(button);
  fireEvent.press(button);
  await passTime(200);
  expect(store.getState().user.recentSearches).toMatchObject([
    { kind: 'recent', filters: { geoSuggestion: OXFORD, section: 'for-sale', polyenc: [] } },
  ]);
});

// Only an explicit false asks the server for a location search. A count that fails becomes null
// and not undefined, so the label reads "Apply Filters" and the button does not stay in its
// loading state.
test('a typed place is counted as such, and can be searched also where the count fails', async () => {
  const typed = { geoSuggestion: OXFORD, isLocationFromAutocomplete: false };
  const { sent, route } = await open(typed, { searchListingsCount: FAILS });
  expect(sent('searchListingsCount')[0]).toMatchObject({ input: { preferences: { locationSearch: true } } });
  expect(searchButton()).toHaveTextContent('Apply Filters');
  fireEvent.press(searchButton());
  await passTime(200);
  expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS);
});

test('a change takes the number of homes away until they have been counted anew', async () => {
  const counted = { searchListings: { pagination: { totalResults: 42 } } };
  // The answer calls whatever count holds at that moment, so it can be swapped after the screen
  // has opened.
  let count = async (): Promise<object> => counted;
  await open(undefined, { searchListingsCount: () => count() });
  expect(searchButton()).toHaveTextContent('See 42 homes');

  // A promise that never settles holds the screen in its loading state, where an old number would
  // still be seen.
  count = () => new Promise(() => {});
  await flip('Chain-free');
  expect(searchButton()).not.toHaveTextContent(/42/);
});

test('without a place there is nothing to search', async () => {
  // An empty suggestion has no geoLabel, and the button is disabled without one.
  await open({ geoSuggestion: {} });
  expect(searchButton()).toBeDisabled();
});
