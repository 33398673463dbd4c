import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { SCREEN, type RouteParams } from '@/navigation';
import { initialState } from '@/state/search';
import { createAppStore } from '@/state/store';

import type { FiltersRouteParams } from './build-search';
import { SearchFiltersScreen } from './search-filters-screen';

const mockDrawn: string[] = [];

jest.mock('./use-result-count', () => ({ useResultCount: () => 12 }));
jest.mock('@/platform/system/crypto', () => ({ randomUUID: () => 'id' }));
// Every control says when it is drawn.
jest.mock('@/platform/ui/choice-dialog', () => ({
  ChoiceDialog: (props: { accessibilityLabel: string }) => void mockDrawn.push(props.accessibilityLabel),
}));
jest.mock('@/design-system/toggle', () => ({
  Toggle: (props: { 'aria-label': string }) => {
    mockDrawn.push(props['aria-label']);
    return require('react').createElement('Toggle', props);
  },
}));

const Stack = createNativeStackNavigator<RouteParams>();
const OXFORD = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
const METRICS = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function open(params: FiltersRouteParams = { geoSuggestion: OXFORD }) {
  const store = createAppStore({
    search: { ...initialState, savedSearchId: 'saved', smartTagsTimestamp: Date.now() },
  });
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen
              name={SCREEN.SEARCH_FILTERS}
              component={SearchFiltersScreen}
              initialParams={params}
            />
            <Stack.Screen name={SCREEN.SEARCH_RESULTS}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>,
  );
  return store;
}

const flip = (name: string, value: boolean) => fireEvent(screen.getByLabelText(name), 'valueChange', value);
const searchButton = () => screen.getByTestId('go-to-results-button');

test.each(['Garden', 'Chain-free'])('switching %s redraws no other control', (name) => {
  open();
  mockDrawn.length = 0;
  flip(name, true);
  expect(mockDrawn).toEqual([name]);
});

test.each([
  ['no change', [], 'saved'],
  ['a change', [true], null],
  ['a change that was taken back', [true, false], null],
])('a search after %s %j leaves the saved search %j', (_, flips, savedSearchId) => {
  const store = open();
  flips.forEach((value) => flip('Chain-free', value));
  fireEvent.press(searchButton());
  expect(store.getState().search.savedSearchId).toBe(savedSearchId);
});

test('a double tap remembers the search once', () => {
  const store = open();
  const button = searchButton();
  fireEvent.press(button);
  fireEvent.press(button);
  expect(store.getState().user.recentSearches).toMatchObject([
    { kind: 'recent', filters: { geoSuggestion: OXFORD, section: 'for-sale', polyenc: [] } },
  ]);
});

test('without a place there is nothing to search', () => {
  open({ geoSuggestion: {} });
  expect(searchButton()).toBeDisabled();
});
