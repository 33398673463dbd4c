import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { initialState } from '@/state/search';
import { store } from '@/state/store';
import { renderScreen } from '@test/render-screen';

import type { FiltersRouteParams } from './build-search';

const mockDrawn: string[] = [];

// Every choice and every switch says when it is drawn.
jest.mock('@/platform/ui/choice-dialog', () => ({
  ChoiceDialog: (props: { accessibilityLabel: string }) => void mockDrawn.push(props.accessibilityLabel),
}));
jest.mock('react-native/Libraries/Components/Switch/Switch', () => ({
  default: (props: { accessibilityLabel: string }) => {
    mockDrawn.push(props.accessibilityLabel);
    return require('react').createElement('Switch', props);
  },
}));

const OXFORD = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };

function open(params: FiltersRouteParams = { geoSuggestion: OXFORD }) {
  return renderScreen(SCREEN.SEARCH_FILTERS, params, {
    state: { search: { ...initialState, savedSearchId: 'saved', smartTagsTimestamp: Date.now() } },
  });
}

const flip = (name: string, value: boolean) => fireEvent(screen.getByLabelText(name), 'valueChange', value);
const searchButton = () => screen.getByTestId('go-to-results-button');

test.each(['Garden', 'Chain-free'])('switching %s redraws no other control', async (name) => {
  await open();
  mockDrawn.length = 0;
  flip(name, true);
  expect(mockDrawn).toEqual([name]);
});

test.each([
  ['no change', [], 'saved'],
  ['a change', [true], null],
  ['a change that was taken back', [true, false], null],
])('a search after %s %j leaves the saved search %j', async (_, flips, savedSearchId) => {
  await open();
  flips.forEach((value) => flip('Chain-free', value));
  fireEvent.press(searchButton());
  expect(store.getState().search.savedSearchId).toBe(savedSearchId);
});

test('a double tap remembers the search once', async () => {
  await open();
  const button = searchButton();
  fireEvent.press(button);
  fireEvent.press(button);
  expect(store.getState().user.recentSearches).toMatchObject([
    { kind: 'recent', filters: { geoSuggestion: OXFORD, section: 'for-sale', polyenc: [] } },
  ]);
});

test('without a place there is nothing to search', async () => {
  await open({ geoSuggestion: {} });
  expect(searchButton()).toBeDisabled();
});
