import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { store } from '@/state/store';
import { addRecentSearch } from '@/state/user';
import { renderScreen } from '@test/render-screen';

const rememberSearches = () =>
  ['York', 'Bath'].forEach((geoLabel) => {
    const geoSuggestion = { geoIdentifier: geoLabel.toLowerCase(), geoLabel };
    store.dispatch(
      addRecentSearch({ kind: 'recent', id: geoLabel, filters: { section: 'for-sale', geoSuggestion } }),
    );
  });

describe.each([SCREEN.SEARCH_HOME, SCREEN.SEARCH_LOCATIONS])('on the screen "%s"', (name) => {
  test('a recent search is run again', async () => {
    const { route } = await renderScreen(name, undefined, { prepare: rememberSearches });
    fireEvent.press(await screen.findByText('York'));
    await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS));
    expect(route()?.params).toMatchObject({ geoSuggestion: { geoIdentifier: 'york' } });
  });

  test('the recent searches are cleared', async () => {
    await renderScreen(name, undefined, { prepare: rememberSearches });
    fireEvent.press(await screen.findByText('Clear all recent searches'));
    await waitFor(() => expect(screen.queryByText('York')).toBeNull());
  });
});
