import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { allFiltersSelector } from '@/state/search';
import { store } from '@/state/store';
import { renderScreen } from '@test/render-screen';

test('a filter that is taken away here is gone from the next search too, and the others stay', async () => {
  const location = { identifier: 'oxford', value: 'Oxford' };
  const { sent } = await renderScreen(SCREEN.SEARCH_RESULTS, {
    key: 'oxford',
    geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
    filterParams: {
      page: 1,
      filters: { section: 'for-sale', bedsMin: '2', priceMax: '300000', location },
    },
  });
  fireEvent.press(screen.getByLabelText('Remove At least 2 beds'));

  const lastPath = () => JSON.stringify(sent('searchListingsApp').at(-1));
  await waitFor(() => expect(lastPath()).not.toMatch(/beds_min/));
  expect(lastPath()).toMatch(/price_max=300000/);
  expect(allFiltersSelector(store.getState())).toMatchObject({ bedsMin: '', priceMax: '300000' });
});
