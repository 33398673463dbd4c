import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SearchSortOrder } from '@/config';
import { SCREEN } from '@/navigation';
import { selectSortOrder } from '@/state/search';
import { store } from '@/state/store';
import { FAILS, renderScreen } from '@test/render-screen';

const open = (searchListingsApp: object) =>
  renderScreen(
    SCREEN.SEARCH_RESULTS,
    {
      key: 'oxford',
      geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
      filterParams: {
        page: 1,
        sortOrder: SearchSortOrder.NEWEST_LISTINGS,
        filters: {
          section: 'for-sale',
          location: { identifier: 'oxford', value: 'Oxford' },
        },
      },
    },
    { answers: { searchListingsApp } },
  );

test('the order that is chosen holds for the next search too', async () => {
  const { sent } = await open({ searchListings: { pagination: { totalResults: 1 } } });
  fireEvent.press(await screen.findByTestId('sort-button'));
  fireEvent.press(await screen.findByRole('radio', { name: 'Lowest price' }));
  await waitFor(() =>
    expect(JSON.stringify(sent('searchListingsApp').at(-1))).toMatch(/results_sort=lowest_price/),
  );
  expect(selectSortOrder(store.getState())).toBe(SearchSortOrder.LOWEST_PRICE);
});

test.each([
  [
    'finds nothing',
    { searchListings: { listings: { regular: [], extended: [], featured: [] } } },
    'No exact matches',
  ],
  ['fails', FAILS, 'Uh oh, something went wrong'],
])('a search that %s says so', async (_what, answer, heading) => {
  await open(answer);
  await screen.findByText(heading);
});

test.each([
  ['another place', { geoIdentifier: 'oxfordshire', label: 'Oxfordshire' }, 'Oxfordshire'],
  ['the same place in other words', { geoIdentifier: 'oxford', label: 'Oxford, Oxfordshire' }, 'Oxford'],
  ['an area of the map', { geoIdentifier: 'custom_polygon', label: 'Selected area' }, 'Oxford'],
])('a search for Oxford that is answered for %s', async (_what, geoData, name) => {
  await open({ searchListings: { geoData, pagination: { totalResults: 1 } } });
  await screen.findByTestId('sort-button');
  expect(screen.getByTestId('search-results-screen-search-bar-button')).toHaveTextContent(name);
});
