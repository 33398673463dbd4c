/*
 * Runs a pull-to-refresh whose request fails, on a landing that already shows one tracked
 * property. The first answer succeeds and the heading is asserted; the answer is then swapped for
 * `FAILS` and the list's refresh handler is called directly. The heading's presence, the toasts
 * and the request count are printed.
 */
import { act, screen } from '@testing-library/react-native';
import { SCREEN } from '@/navigation';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen, TEST_USER } from '@test/render-screen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('refresh that fails', async () => {
  const answers: any = { housePricesTrackedProperties: { user: { ...TEST_USER, trackedProperties: { total: 1, items: [{ property: { uprn: '1', trackedProperty: { isTracked: true, relationship: 'HOMEOWNER' } } }] } } } };
  const app = await renderScreen(SCREEN.HOUSE_PRICES_HOME, undefined, { user: {}, answers });
  await passTime(300);
  expect(screen.getByText('Tracked properties')).toBeOnTheScreen();
  answers.housePricesTrackedProperties = FAILS;
  await act(async () => { screen.getByTestId('house-prices-tracked-list').props.refreshControl?.props.onRefresh(); });
  await passTime(50);
  console.log(screen.queryByText('Tracked properties') !== null, app.toasts(), app.sent('housePricesTrackedProperties').length);
});
