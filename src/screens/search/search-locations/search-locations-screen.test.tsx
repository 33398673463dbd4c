import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN, type SearchRecord } from '@/navigation';
import { HANGS, renderScreen, TEST_USER } from '@test/render-screen';

const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
const location = { identifier: 'oxford', value: 'Oxford' };

test.each([
  ['its own place', 'Oxford', '41'],
  ['its own place in small letters', 'oxford', '41'],
  ['another place', 'Oxfordshire', undefined],
])('a saved search with %s typed, before suggestions have come', async (_what, text, savedSearchId) => {
  const search = {
    key: 'oxford',
    geoSuggestion,
    filterParams: { page: 1, filters: { section: 'for-sale' as const, location } },
    savedSearchId: '41',
  };
  const searchListingsApp = { searchListings: { geoData: { geoIdentifier: 'oxford' } } };
  const savedSearches = { user: { ...TEST_USER, savedSearches: [{ id: '41', filters: { geoSuggestion } }] } };
  const { route } = await renderScreen(SCREEN.SEARCH_RESULTS, search, {
    user: {},
    answers: { savedSearches, searchListingsApp, getSearchSuggestions: HANGS },
  });
  fireEvent.press(await screen.findByTestId('search-results-screen-search-bar-button'));
  const field = await screen.findByTestId('Search Screen Search Bar');
  fireEvent.changeText(field, text);
  fireEvent(field, 'submitEditing', { nativeEvent: {} });

  fireEvent.press(await screen.findByTestId('go-to-results-button'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS));
  expect(route()?.params).toMatchObject({ geoSuggestion: { geoLabel: text } });
  expect((route()?.params as SearchRecord).savedSearchId).toBe(savedSearchId);
});
