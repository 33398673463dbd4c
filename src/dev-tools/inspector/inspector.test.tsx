import BottomSheet from '@gorhom/bottom-sheet';
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { getThemeConfig } from '@/design-system/theme';
import { SCREEN } from '@/navigation';
import { setInternetReachable } from '@test/reachability';
import { renderScreen } from '@test/render-screen';

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const pressLabel = (label: string) => fireEvent.press(screen.getByLabelText(label));
const isOn = () => screen.queryByTestId('design-mode-activated') !== null;

/** What covers a component, or covers the parts of one. */
const layerOf = (testID: string) =>
  within(screen.getByTestId(testID))
    .getAllByTestId('inspection-layer', { includeHiddenElements: true })
    .at(-1)!;

beforeEach(() => {
  jest.useFakeTimers();
  setInternetReachable(true);
});

async function activate() {
  const app = await renderScreen(SCREEN.ACCOUNT, undefined, { user: {} });
  await screen.findByText('Legal');
  for (let taps = 0; taps < 5; taps++) press('account-screen-header-heading');
  return app;
}

test('a tap on a component tells what it is made of, and does not press it', async () => {
  const { sent } = await activate();
  press('design-mode-toggle');
  pressLabel('Show token overlays');
  expect(screen.queryByTestId('design-mode-toggle')).toBeNull();

  const signOut = layerOf('account-screen-sign-out-button');
  fireEvent(signOut, 'layout', { nativeEvent: { layout: { width: 120.4, height: 47.6 } } });
  fireEvent.press(signOut);
  const banner = screen.getByTestId('design-mode-inspect-banner');
  expect(banner).toHaveTextContent(/Button \(outlined · regular\)\d+ tokens · 120 × 48/);
  expect(banner).toHaveTextContent(/radii/);
  expect(sent('signout')).toEqual([]);

  fireEvent.press(layerOf('rating-happy'));
  expect(banner).not.toHaveTextContent(/Button/);
  press('design-mode-inspect-banner-close');
  expect(screen.queryByTestId('design-mode-inspect-banner')).toBeNull();

  fireEvent.press(signOut);
  fireEvent.press(signOut);
  expect(screen.queryByTestId('design-mode-inspect-banner')).toBeNull();

  press('design-mode-stop-inspecting');
  expect(screen.queryAllByTestId('inspection-layer', { includeHiddenElements: true })).toEqual([]);
});

test('a sheet that the user closes ends design mode, and one that "Inspect" closes does not', async () => {
  const arriveDown = () => act(() => void screen.UNSAFE_getByType(BottomSheet).props.onClose());
  await activate();

  press('design-mode-toggle');
  pressLabel('Show token overlays');
  arriveDown();
  expect(isOn()).toBe(true);

  press('design-mode-stop-inspecting');
  press('design-mode-toggle');
  arriveDown();
  expect(isOn()).toBe(false);
  expect(screen.queryByTestId('design-mode-toggle')).toBeNull();
});

test('a long press on the button changes the theme', async () => {
  await activate();
  fireEvent(screen.getByTestId('design-mode-toggle'), 'longPress');
  expect(getThemeConfig()?.preferredTheme).toBe('dark');
});
