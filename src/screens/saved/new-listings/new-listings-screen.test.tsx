import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigate, reset, SCREEN } from '@/navigation';
import { selectSavedSearchId } from '@/state/search';
import { store } from '@/state/store';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

const WEEKLY = {
  geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
  section: 'to-rent',
  priceFrequency: 'per_week',
  priceMin: '',
  priceMax: '500',
};

const FOUND = {
  listings: {
    __typename: 'BaseListings',
    listings: [
      { __typename: 'ListingResultError' },
      { __typename: 'ListingData', listingId: '2' },
      { __typename: 'ListingData', listingId: '3', viewCount: DOWN },
    ],
  },
};

const searchesWith = (filters: object) => ({
  user: {
    ...TEST_USER,
    savedSearches: [
      { id: '40', filters: { geoSuggestion: { geoLabel: 'Bath' } }, alerts: [{ id: 'alert_4' }] },
      { id: '41', filters, alerts: [{ id: 'alert_6' }, { id: 'alert_5' }] },
    ],
  },
});

const open = (listingIds: string[], answers: RenderOptions['answers']) =>
  renderScreen(SCREEN.NEW_LISTINGS, { listingIds, alertId: '5' }, { user: {}, answers });

test('shows what is still listed, and "Show all" opens the saved search with monthly rents', async () => {
  const { route } = await open(['1', '2', '3'], { getListings: FOUND, savedSearches: searchesWith(WEEKLY) });
  await screen.findByText(/^To rent .*Up to £500 pw$/);
  expect(screen.getByTestId('filter-location')).toHaveTextContent('Oxford');
  expect(await screen.findAllByTestId('listing-card')).toHaveLength(2);

  fireEvent.press(screen.getByText('Show all'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS));
  expect(route()?.params).toMatchObject({
    filterParams: { filters: { priceMax: '2167', priceFrequency: 'per_month' } },
  });
  expect(route()?.params).not.toHaveProperty('filterParams.sortOrder');
  expect(selectSavedSearchId(store.getState())).toBe('41');
});

test('another alert that is opened from here shows its own homes and search', async () => {
  const answers: RenderOptions['answers'] = {
    getListings: ({ ids }) => ({
      listings: {
        __typename: 'BaseListings',
        listings: (ids as number[]).map((id) => ({
          __typename: 'ListingData',
          listingId: `${id}`,
          title: `Home ${id}`,
        })),
      },
    }),
    savedSearches: searchesWith(WEEKLY),
  };
  await open(['1'], answers);
  await screen.findByText('Home 1');

  act(() => navigate(SCREEN.NEW_LISTINGS, { listingIds: ['2'], alertId: 'alert_4' }));
  await screen.findByText('Home 2');
  expect(screen.queryByText('Home 1')).toBeNull();
  expect(screen.queryByText(/Up to £500 pw$/)).toBeNull();
});

test('recovers from a failure, and offers no search that lacks a place', async () => {
  const answers = { getListings: FAILS, savedSearches: searchesWith({ geoSuggestion: null }) };
  const { route } = await open(['2'], answers);
  const retry = await screen.findByText('Try again');

  answers.getListings = FOUND;
  fireEvent.press(retry);
  await screen.findAllByTestId('listing-card');
  expect(screen.queryByText('Show all')).toBeNull();

  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
});

test.each([
  ['the home, as the only screen', [], SCREEN.SEARCH_HOME],
  ['what was being read', [{ name: SCREEN.LEGAL_SCREEN, params: { path: 'terms' } }], SCREEN.LEGAL_SCREEN],
] as const)('without ids it asks for none, and closes to %s', async (_, below, next) => {
  const { route, sent } = await open([], {});
  const params = { listingIds: [], alertId: '' };
  await act(async () => reset(...below, { name: SCREEN.NEW_LISTINGS, params }));

  fireEvent.press(await screen.findByText('Close window'));
  await waitFor(() => expect(route()?.name).toBe(next));
  expect(sent('getListings')).toEqual([]);
});
