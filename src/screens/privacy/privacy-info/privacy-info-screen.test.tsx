import { act, fireEvent, screen } from '@testing-library/react-native';

import { reset, SCREEN } from '@/navigation';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { getCookieConsent } from '@/services/cookie-consent';
import { setItem, storage, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

jest.useFakeTimers();

const wasOnboarded = () => setItem(StorageKeys.IS_USER_ONBOARDED, true);
const SLOW = () => delay(3000).then(() => ({ user: TEST_USER }));

test.each<[string, RenderOptions, ms: number, route: string, identified: string]>([
  [
    'a user whom the server names late',
    { user: {}, answers: { fetchUser: SLOW } },
    3000,
    'Search Home',
    'uuid-7',
  ],
  ['a user whom it cannot name', { user: {}, answers: { fetchUser: FAILS } }, 100, 'Search Home', ''],
  ['a user about whom it is silent', { user: {}, answers: { fetchUser: HANGS } }, 5000, 'Search Home', ''],
  ['somebody signed out', { answers: { fetchUser: HANGS } }, 100, 'My Home Onboarding', ''],
  ['somebody who has seen the onboarding', { prepare: wasOnboarded }, 100, 'Search Home', ''],
])('"Accept all" leads on %s', async (_who, options, ms, route, identified) => {
  const identify = jest.spyOn(rudderStackClient, 'identify').mockClear();
  jest.spyOn(firebaseAnalyticsClient, 'setConsent').mockReturnValue(new Promise(() => {}));
  const app = await renderScreen(SCREEN.FEEDBACK, undefined, options);
  // As start-up asks it: with nothing below.
  act(() => {
    storage.remove(StorageKeys.APOLLO_COOKIE_PREFERENCES);
    reset({ name: SCREEN.PRIVACY });
  });
  await passTime(100);

  fireEvent.press(screen.getByRole('button', { name: 'Accept all' }));
  await passTime(1000);
  expect(app.route()?.name).toBe(route);
  expect(app.events('Save Privacy Settings')).toHaveLength(1);
  expect(getCookieConsent()).toEqual({ necessary: true, personalised: true, advertising: true });
  await passTime(ms);
  expect(identify.mock.calls.map(([id]) => id)).toEqual([identified]);
});

test.each(['Accept all', 'Customise'])('the privacy notice stays open after "%s"', async (name) => {
  jest.spyOn(firebaseAnalyticsClient, 'setConsent').mockReturnValue(new Promise(() => {}));
  const { route } = await renderScreen(SCREEN.PRIVACY, undefined);
  fireEvent.press(screen.getByRole('button', { name }));
  fireEvent.press(screen.getByText('Privacy notice'));
  await passTime(1000);
  expect(route()).toMatchObject({ name: SCREEN.LEGAL_SCREEN, params: { path: 'privacy' } });
});
