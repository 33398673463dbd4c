/*
 * Draws a card that calls useShownEvent, then covers it, closes its tab and redraws it to see when
 * its event counts. Whether it can be seen is switched in two ways, by navigation and by
 * isTabOpen. A card without a label has no event, and step is the occasion that allows another
 * showing. No ShownOnce surrounds the card, so what is tested is the hook's own memory.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { IsTabOpenContext } from '@/utils/hooks';

import { trackEvent } from './track-event';
import { useShownEvent } from './use-shown-event';

jest.mock('./track-event', () => ({ trackEvent: jest.fn() }));

type Routes = { Page: undefined; Other: undefined };
type CardProps = { label?: string; step?: string };

const Stack = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

function Card({ label, step }: CardProps) {
  useShownEvent(label === undefined ? undefined : { eventName: 'Module Shown', eventLabel: label }, step);
  return null;
}

const app = ({ isTabOpen = true, ...card }: CardProps & { isTabOpen?: boolean }) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator>
      <Stack.Screen name="Page">
        {() => (
          <IsTabOpenContext value={isTabOpen}>
            <Card {...card} />
          </IsTabOpenContext>
        )}
      </Stack.Screen>
      <Stack.Screen name="Other">{() => null}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const sent = () =>
  jest.mocked(trackEvent).mock.calls.map(([event]) => 'eventLabel' in event && event.eventLabel);

beforeEach(() => jest.clearAllMocks());

test('a card counts once, however often it is covered, redrawn or its tab closed', () => {
  const { rerender } = render(app({ label: 'first' }));
  rerender(app({ label: 'changed' }));
  act(() => navigation.navigate('Other'));
  act(() => navigation.goBack());
  rerender(app({ label: 'changed', isTabOpen: false }));
  rerender(app({ label: 'changed' }));
  // The step is undefined throughout, which is an occasion like any other, so the first event
  // covers all that follows.
  expect(sent()).toEqual(['first']);
});

test('what comes in a closed tab or under another screen waits until it can be seen', () => {
  const { rerender } = render(app({ label: 'closed', isTabOpen: false }));
  expect(sent()).toEqual([]);
  rerender(app({ label: 'opened' }));
  expect(sent()).toEqual(['opened']);

  act(() => navigation.navigate('Other'));
  // Showings under another screen are not queued: steps 2 and 3 both pass unseen, and the return
  // sends one event with the latest label.
  rerender(app({ label: 'covered', step: '2' }));
  rerender(app({ label: 'latest', step: '3' }));
  expect(sent()).toEqual(['opened']);
  act(() => navigation.goBack());
  expect(sent()).toEqual(['opened', 'latest']);
});

test('another step is another showing, and so is what comes back', () => {
  const { rerender } = render(app({ label: 'a', step: 'a' }));
  rerender(app({ label: 'b', step: 'b' }));
  // Only the last occasion is remembered, so 'a' counts again after 'b'.
  rerender(app({ label: 'a', step: 'a' }));
  // Without a label there is no event and the hook forgets the step, so the same 'a' is sent once
  // more afterwards.
  rerender(app({ step: 'a' }));
  rerender(app({ label: 'a', step: 'a' }));
  expect(sent()).toEqual(['a', 'b', 'a', 'a']);
});

test('outside the navigator, as in a sheet, all can be seen', () => {
  // There is neither a navigator nor a tab context here, and the card must still count as visible.
  render(<Card label="sheet" />);
  expect(sent()).toEqual(['sheet']);
});
