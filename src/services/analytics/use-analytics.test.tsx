/*
 * Draws a page that calls useAnalytics in a stack navigator with two screens and moves between
 * them, as the hook acts on focus. trackEvent is mocked, and the tests read from its calls what
 * would have been sent. The anonymous id is stored before each test, because the hook holds the
 * event back without one.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { storage, StorageKeys } from '@/storage';

import type { EventRecord } from './event-table';
import { trackEvent } from './track-event';
import { useAnalytics } from './use-analytics';

jest.mock('./track-event', () => ({ trackEvent: jest.fn() }));

type Routes = { Page: undefined; Other: undefined };
type PageProps = { uprn: string; ready?: boolean };

const Stack = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

function Page(props: PageProps) {
  useAnalytics({ eventName: 'Viewed Page', ...props });
  return null;
}

/**
 * The screens are drawn by child functions, so a rerender hands new props to the Page that is
 * already mounted.
 */
const app = (props: PageProps) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator>
      <Stack.Screen name="Page">{() => <Page {...props} />}</Stack.Screen>
      <Stack.Screen name="Other">{() => null}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const sentHomes = () => jest.mocked(trackEvent).mock.calls.map(([event]) => (event as EventRecord).uprn);

beforeEach(() => {
  jest.clearAllMocks();
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anon');
});

test('sends once for each focus, with the contents of that moment', () => {
  const { rerender } = render(app({ uprn: 'first' }));
  rerender(app({ uprn: 'changed' }));
  act(() => navigation.navigate('Other'));
  expect(sentHomes()).toEqual(['first']);

  // Back in focus, the page sends the contents that changed since its first event.
  act(() => navigation.goBack());
  expect(sentHomes()).toEqual(['first', 'changed']);
});

test('waits for its data and for the anonymous id', () => {
  storage.remove(StorageKeys.PERSISTED_ANONYMOUS_ID);
  const { rerender } = render(app({ uprn: 'loading', ready: false }));
  rerender(app({ uprn: 'loaded', ready: true }));
  expect(sentHomes()).toEqual([]);

  // The data alone was not enough; storing the id now sends the event without another rerender.
  act(() => void storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anon'));
  // ready only steers the hook, so it must not appear in what is sent.
  expect(jest.mocked(trackEvent).mock.calls).toEqual([[{ eventName: 'Viewed Page', uprn: 'loaded' }]]);
});
