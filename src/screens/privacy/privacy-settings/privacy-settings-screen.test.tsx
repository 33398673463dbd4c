import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef, reset, SCREEN } from '@/navigation';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { getCookieConsent, setCookieConsent } from '@/services/cookie-consent';
import { setItem, storage, StorageKeys } from '@/storage';
import { passTime } from '@test/pass-time';
import { HANGS, renderScreen, type RenderOptions } from '@test/render-screen';

jest.useFakeTimers();

const wasOnboarded = () => setItem(StorageKeys.IS_USER_ONBOARDED, true);

test.each<[string, RenderOptions, ms: number, route: string]>([
  ['somebody signed out', {}, 1000, SCREEN.MY_HOME_ONBOARDING],
  ['somebody who has seen the onboarding', { prepare: wasOnboarded }, 1000, SCREEN.SEARCH_HOME],
  ['a user', { user: {} }, 6000, SCREEN.MY_HOME_ONBOARDING],
])('"Save" leads %s on while the server is silent', async (_who, options, ms, route) => {
  const app = await renderScreen(SCREEN.FEEDBACK, undefined, {
    ...options,
    answers: { trackedProperties: HANGS },
  });
  // As start-up asks it: with nothing below.
  act(() => {
    storage.remove(StorageKeys.APOLLO_COOKIE_PREFERENCES);
    reset({ name: SCREEN.PRIVACY });
  });
  fireEvent.press(screen.getByRole('button', { name: 'Customise' }));
  await passTime(1000);

  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await passTime(ms);
  expect(app.route()?.name).toBe(route);
  // Or Back would lead to "Accept all".
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

const FROM_ACCOUNT = { isOnboardingFlow: false };

test('each kind of cookie is chosen by itself, and saving leads back to the account', async () => {
  const given = { necessary: true, personalised: false, advertising: true };
  const { route } = await renderScreen(SCREEN.PRIVACY_SETTINGS, FROM_ACCOUNT, {
    prepare: () => setCookieConsent(given),
  });
  const box = (name: string) => screen.getByRole('checkbox', { name });
  expect(box('Personalised experience')).not.toBeChecked();
  expect(box('Tailored advertising')).toBeChecked();

  fireEvent.press(screen.getByText('Personalised experience', { includeHiddenElements: true }));
  fireEvent.press(box('Tailored advertising'));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await passTime(1000);
  expect(getCookieConsent()).toEqual({ necessary: true, personalised: true, advertising: false });
  expect(route()?.name).toBe(SCREEN.ACCOUNT);
});

test('the privacy notice is a press away, and stays open once the choice is saved', async () => {
  jest.spyOn(firebaseAnalyticsClient, 'setConsent').mockReturnValue(new Promise(() => {}));
  const { route } = await renderScreen(SCREEN.PRIVACY_SETTINGS, FROM_ACCOUNT);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  fireEvent.press(screen.getByText('Privacy notice'));
  await passTime(1000);
  expect(route()).toMatchObject({ name: SCREEN.LEGAL_SCREEN, params: { path: 'privacy' } });
});
