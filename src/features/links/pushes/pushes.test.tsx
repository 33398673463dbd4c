/*
 * Renders the app on Search Home, feeds push data to the listener it registered with the push
 * client, and checks the route shown and the analytics events sent. The tests that need the
 * returned answer or a signed-out user call `handlePushNotifications` directly, with a record of
 * the last alert of their own. Timers are fake, so the wait for analytics ends when a test moves
 * the clock.
 */
import { act } from '@testing-library/react-native';

import { goBack, SCREEN } from '@/navigation';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { pushClient } from '@/platform/vendors/push';
import { passTime } from '@test/pass-time';
import { renderScreen } from '@test/render-screen';

import { handlePushNotifications } from '.';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const ALERT = { notification_type: 'property_alert', properties: '[1,2]', search_identifier: '123' };
const PARAMS = { listingIds: ['1', '2'], alertId: '123' };

async function renderApp() {
  // The spy must be in place before the render, since `tap` takes the app's listener from the
  // first recorded call.
  const subscribe = jest.spyOn(pushClient, 'onNotificationOpenedApp');
  const app = await renderScreen(SCREEN.SEARCH_HOME, undefined);
  async function tap(data: Record<string, unknown>) {
    await act(async () => subscribe.mock.calls[0]?.[0]({ data }));
    // Spans the whole wait for analytics, so the screen opens even where the event hangs.
    await passTime(1000);
  }
  return { ...app, tap };
}

test('an alert opens its homes each time, and is reported once until another has come', async () => {
  const app = await renderApp();

  await app.tap(ALERT);
  act(goBack);
  expect(app.route()?.name).toBe(SCREEN.SEARCH_HOME);
  await app.tap(ALERT);
  expect(app.route()).toMatchObject({ name: SCREEN.NEW_LISTINGS, params: PARAMS });
  expect(app.events('Push Notification Opened')).toHaveLength(1);

  await app.tap({ ...ALERT, properties: '[]', search_identifier: '' });
  expect(app.route()?.params).toEqual({ listingIds: [], alertId: '' });

  await app.tap(ALERT);
  // Four taps give three events: `[1,2]` counts once for its two taps in a row, `[]` once, and
  // `[1,2]` again, since just the latest list is remembered.
  expect(app.events('Push Notification Opened')).toHaveLength(3);
});

test('an alert opens although analytics hangs', async () => {
  const app = await renderApp();
  jest.spyOn(firebaseAnalyticsClient, 'logEvent').mockReturnValue(new Promise(() => {}));

  await app.tap(ALERT);

  expect(app.route()?.name).toBe(SCREEN.NEW_LISTINGS);
});

test.each([
  [{ notification_type: undefined }],
  [{ notification_type: 'price_drop' }],
  [{ properties: '["1"]' }],
  [{ properties: '[1' }],
  [{ search_identifier: undefined }],
])('a push with %o opens nothing', async (fault) => {
  const app = await renderApp();
  const remoteMessage = { data: { ...ALERT, ...fault } };

  expect(await handlePushNotifications({ remoteMessage, lastTrackedProperties: { current: '' } })).toBe(
    false,
  );

  expect(app.route()?.name).toBe(SCREEN.SEARCH_HOME);
  expect(app.events('Push Notification Opened')).toEqual([]);
});

test('a user who is known to be signed out passes through sign-in', async () => {
  const app = await renderApp();
  const push = { remoteMessage: { data: ALERT }, lastTrackedProperties: { current: '' } };

  await act(() => handlePushNotifications({ ...push, isAuthenticated: false }));

  expect(app.route()).toMatchObject({
    name: SCREEN.AUTHENTICATION,
    params: { authenticationType: 'sign-in', action: { type: 'new-listings-push-notification', ...PARAMS } },
  });
});
