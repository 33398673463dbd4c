import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { storage, StorageKeys } from '@/storage';

import { trackEvent } from './track-event';
import { useAnalytics } from './use-analytics';

jest.mock('./track-event', () => ({ trackEvent: jest.fn() }));

type Routes = { Page: undefined; Other: undefined };
type PageProps = { label: string; ready?: boolean };

const Stack = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

function Page({ label, ready }: PageProps) {
  useAnalytics({ eventName: 'Viewed Page', eventLabel: label, ready });
  return null;
}

const app = (props: PageProps) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator>
      <Stack.Screen name="Page">{() => <Page {...props} />}</Stack.Screen>
      <Stack.Screen name="Other">{() => null}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const sentLabels = () => jest.mocked(trackEvent).mock.calls.map(([event]) => event.eventLabel);

beforeEach(() => {
  jest.clearAllMocks();
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anon');
});

test('sends once for each focus, with the contents of that moment', () => {
  const { rerender } = render(app({ label: 'first' }));
  rerender(app({ label: 'changed' }));
  act(() => navigation.navigate('Other'));
  expect(sentLabels()).toEqual(['first']);

  act(() => navigation.goBack());
  expect(sentLabels()).toEqual(['first', 'changed']);
});

test('waits for its data and for the anonymous id', () => {
  storage.remove(StorageKeys.PERSISTED_ANONYMOUS_ID);
  const { rerender } = render(app({ label: 'loading', ready: false }));
  rerender(app({ label: 'loaded', ready: true }));
  expect(sentLabels()).toEqual([]);

  act(() => storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anon'));
  expect(jest.mocked(trackEvent).mock.calls).toEqual([[{ eventName: 'Viewed Page', eventLabel: 'loaded' }]]);
});
