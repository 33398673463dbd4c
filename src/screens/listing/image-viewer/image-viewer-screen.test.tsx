import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { lockAsync } from 'expo-screen-orientation';
import { BackHandler, Dimensions, View } from 'react-native';

import { navigate, navigationRef, reset, SCREEN, type RouteParams } from '@/navigation';

import { ImageViewerScreen } from './image-viewer-screen';

const Stack = createNativeStackNavigator<RouteParams>();
const Blank = () => <View />;
const backListeners = jest.spyOn(BackHandler, 'addEventListener');

function openViewer(onClose?: () => void) {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={SCREEN.FEEDBACK} component={Blank} />
        <Stack.Screen name={SCREEN.APPEARANCE} component={Blank} />
        <Stack.Screen name={SCREEN.IMAGE_VIEWER} component={ImageViewerScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigate(SCREEN.IMAGE_VIEWER, { uris: ['a', 'a', 'b', 'c'], index: 2, onClose }));
}

const pressClose = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
const shownRoute = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  jest.clearAllMocks();
  // The navigator remarks on the callback among the parameters.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const sideways = { width: 900, height: 400, scale: 2, fontScale: 1 };
  Dimensions.set({ window: sideways, screen: sideways });
});

test.each([
  ['the close button', pressClose],
  ['system back', () => (backListeners.mock.lastCall![1] as () => void)()],
  ['a reset of the stack', () => reset({ name: SCREEN.FEEDBACK })],
])('%s turns the phone upright and tells the opener, once', async (_name, leave) => {
  const onClose = jest.fn();
  openViewer(onClose);

  await act(async () => leave());

  expect(shownRoute()).toBe(SCREEN.FEEDBACK);
  expect(lockAsync).toHaveBeenCalledTimes(1);
  expect(onClose.mock.calls).toEqual([[2, 800]]);
});

test('a tablet may stay as it is turned', async () => {
  const replaced = jest.replaceProperty(
    require('@/platform/system/device/device-constants'),
    'IS_TABLET',
    true,
  );
  const onClose = jest.fn();
  openViewer(onClose);
  await act(async () => pressClose());
  replaced.restore();

  expect(lockAsync).not.toHaveBeenCalled();
  expect(onClose.mock.calls).toEqual([[2, 1800]]);
});

test('it opens on the picture that was pressed, and says which one that is', () => {
  openViewer();
  expect(screen.getByText('3/4', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('the opener is not shown before the phone is upright', async () => {
  let finishTurning = () => {};
  jest.mocked(lockAsync).mockReturnValueOnce(new Promise((resolve) => (finishTurning = resolve)));
  openViewer();

  await act(async () => pressClose());
  expect(shownRoute()).toBe(SCREEN.IMAGE_VIEWER);

  await act(async () => finishTurning());
  expect(shownRoute()).toBe(SCREEN.FEEDBACK);
});

test('a phone that refuses to turn closes it all the same', async () => {
  jest.mocked(lockAsync).mockRejectedValueOnce(new Error('Refused'));
  openViewer();
  await act(async () => pressClose());
  expect(shownRoute()).toBe(SCREEN.FEEDBACK);
});

test('a screen opened on top gets an upright phone too', () => {
  openViewer();
  act(() => navigate(SCREEN.APPEARANCE));
  expect(lockAsync).toHaveBeenCalledTimes(1);
});
