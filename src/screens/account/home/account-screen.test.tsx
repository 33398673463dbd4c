import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { Image } from 'expo-image';
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { AccessibilityInfo, Linking } from 'react-native';

import { ANDROID_PLAY_STORE_URL } from '@/config';
import { getContactedListings, saveContactedListing } from '@/features/listing/model';
import { GET_USER_LOGGED_IN_WITH_FAVOURITES, USER } from '@/graphql';
import { goBack, openInTabs, SCREEN } from '@/navigation';
import { AuthorizationStatus, pushClient } from '@/platform/vendors/push';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { sentryClient } from '@/platform/vendors/sentry';
import { getShownUprn, showHome } from '@/services/current-user';
import { AmplitudeFlag } from '@/services/flags';
import { refetchQuery, client, getSession } from '@/services/network';
import { GoogleSignin } from '@/services/sign-in';
import { selectSeriousBuyer, setAnswer } from '@/state/serious-buyer';
import { store } from '@/state/store';
import { initSessionStorage, setItem, StorageKeys } from '@/storage';
import { logger } from '@/utils/logger';
import { passTime } from '@test/pass-time';
import { setInternetReachable } from '@test/reachability';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN, sampleAnswer } from '@test/sample-answers';

import { getVersionNumber } from './get-version-number';

const { DARK_MODE, NEW_SEARCH_SCREEN_V3, NOTIFICATION_CENTRE } = AmplitudeFlag;
const ALL_FLAGS = [DARK_MODE, NEW_SEARCH_SCREEN_V3, NOTIFICATION_CENTRE];
// Each has signed in another way before.
const OWN = { registered: true, registrationSources: ['apple', 'KVR'] };
const GOOGLE = { registered: true, registrationSources: ['apple', 'google'] };

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

async function open(options?: RenderOptions) {
  setInternetReachable(true);
  const app = await renderScreen(SCREEN.ACCOUNT, undefined, options);
  await screen.findByText('Legal');
  return app;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

// The first test, because the others tell it.
test('says nothing of a missing internet before the app has found out', async () => {
  await renderScreen(SCREEN.ACCOUNT, undefined);
  expect(screen.getByTestId('account-screen-skeleton-loader')).toBeOnTheScreen();
  expect(screen.queryByText('No internet connection')).toBeNull();
});

test('gives way to the offline view for as long as there is no internet', async () => {
  await open();
  await act(async () => setInternetReachable(false));
  expect(screen.getByText('No internet connection')).toBeOnTheScreen();
  expect(screen.queryByText('Legal')).toBeNull();
  expect(screen.queryByText('Sign out')).toBeNull();

  await act(async () => setInternetReachable(true));
  expect(screen.getByText('Legal')).toBeOnTheScreen();
});

describe('the rows', () => {
  const SIGNED_IN = ['Hidden listings', 'Marketing preferences', 'Delete account', 'Sign out'];
  const PERSONAL = ['Change email', 'Change password'];
  const FLAGGED = ['Search preferences', 'Notification preferences', 'Appearance'];

  test.each<[string, RenderOptions, string[]]>([
    ['nobody, with every flag', { flags: ALL_FLAGS }, ['Appearance']],
    ['an own account', { user: OWN }, [...SIGNED_IN, ...PERSONAL]],
    ['an unregistered account', { user: { ...OWN, registered: false, email: null } }, SIGNED_IN],
    ['a Google account, with every flag', { user: GOOGLE, flags: ALL_FLAGS }, [...SIGNED_IN, ...FLAGGED]],
  ])('for %s', async (_, options, expected) => {
    await open(options);
    expect([...SIGNED_IN, ...PERSONAL, ...FLAGGED].filter((row) => screen.queryByText(row))).toEqual(
      expected,
    );
    expect(screen.queryByText('Try again')).toBeNull();
  });

  test('lead to the screens that they name', async () => {
    const { route } = await open({ user: OWN, flags: ALL_FLAGS });
    const url = expect.stringMatching(/\/hc\/en-gb$/);
    const helpCentre = expect.objectContaining({ title: 'Help centre', url });
    for (const [row, name, params] of [
      ['Hidden listings', SCREEN.HIDDEN_LISTINGS_SCREEN],
      ['Search preferences', SCREEN.SEARCH_PREFERENCES],
      ['Notification preferences', SCREEN.NOTIFICATION_PREFERENCES],
      ['Appearance', SCREEN.APPEARANCE],
      ['Change email', SCREEN.CHANGE_EMAIL_SCREEN],
      ['Change password', SCREEN.CHANGE_PASSWORD_SCREEN],
      ['Privacy notice', SCREEN.LEGAL_SCREEN, { path: 'privacy' }],
      ['Terms of use', SCREEN.LEGAL_SCREEN, { path: 'terms' }],
      ['Privacy settings', SCREEN.PRIVACY_SETTINGS, { isOnboardingFlow: false }],
      ['Marketing preferences', SCREEN.MARKETING_PREFERENCES_SETTINGS],
      ['Contact us', SCREEN.WEB_VIEW, helpCentre],
      ['Help us to improve', SCREEN.FEEDBACK],
      ['Delete account', SCREEN.ACCOUNT_DELETION],
    ] as const) {
      fireEvent.press(screen.getByText(row));
      await passTime(50);
      expect([row, route()?.name, route()?.params]).toEqual([row, name, params]);
      act(goBack);
      await passTime(50);
    }
  });

  test('warn of blocked notifications until the tab is next focused with them allowed', async () => {
    // A phone that has not asked yet shows none either.
    const { NOT_DETERMINED } = AuthorizationStatus;
    const getStatus = jest.spyOn(pushClient, 'getStatus').mockResolvedValue(NOT_DETERMINED);
    await open({ user: OWN, flags: [NOTIFICATION_CENTRE] });
    await screen.findByLabelText('Notifications disabled');

    getStatus.mockResolvedValue(AuthorizationStatus.AUTHORIZED);
    act(() => openInTabs(SCREEN.SEARCH_HOME));
    act(() => openInTabs(SCREEN.ACCOUNT));
    await waitFor(() => expect(screen.queryByLabelText('Notifications disabled')).not.toBeOnTheScreen());
  });
});

const findHeaderButton = () => within(screen.getByTestId('account-screen-header')).findByRole('button');

test.each([
  ['user', FAILS],
  ['address', { user: { ...TEST_USER, ...OWN, email: DOWN } }],
])('a %s that can’t be loaded can be asked for again in the header', async (_, fetchUser) => {
  const answers: RenderOptions['answers'] = { fetchUser };
  await open({ user: OWN, answers });
  const retry = await findHeaderButton();
  expect(retry).toHaveAccessibleName('Try again');

  delete answers.fetchUser;
  fireEvent.press(retry);
  expect(await screen.findByText(TEST_USER.email)).toBeOnTheScreen();
});

test('whether the address and password can be changed is asked for again where that has failed', async () => {
  const answers = { fetchUser: { user: { ...TEST_USER, ...OWN, registrationSources: DOWN as unknown } } };
  await open({ user: OWN, answers });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByText(TEST_USER.email)).toBeOnTheScreen();

  answers.fetchUser.user.registrationSources = OWN.registrationSources;
  fireEvent.press(retry);
  expect(await screen.findByText('Change password')).toBeOnTheScreen();
});

test('without a session, the header offers sign-in even when the user can’t be loaded', async () => {
  const { route } = await open({ answers: { fetchUser: FAILS } });
  const signIn = await findHeaderButton();
  expect(signIn).toHaveAccessibleName('Sign in');

  fireEvent.press(signIn);
  await waitFor(() =>
    expect(route()).toMatchObject({
      name: SCREEN.AUTHENTICATION,
      params: { action: { type: 'navigate-to-account' } },
    }),
  );
});

test('once another query has found out who the user is, the failure gives way to their account', async () => {
  const answers: RenderOptions['answers'] = { fetchUser: FAILS };
  await open({
    user: OWN,
    answers,
    prepare: async () => {
      await initSessionStorage();
      setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
    },
  });
  await screen.findByText('Try again');

  delete answers.fetchUser;
  await act(() => refetchQuery({ query: GET_USER_LOGGED_IN_WITH_FAVOURITES }));
  expect(await screen.findByText('Sign out')).toBeOnTheScreen();
});

test.each<{ name: string; options: RenderOptions; isOnline: boolean; leavesGoogle: boolean }>([
  { name: 'without internet', options: { user: OWN }, isOnline: false, leavesGoogle: false },
  {
    name: 'without internet, after a start that could not ask who it is',
    options: { user: OWN, answers: { fetchUser: FAILS } },
    isOnline: false,
    leavesGoogle: true,
  },
  {
    name: 'while their account can’t be loaded',
    options: { user: OWN, answers: { fetchUser: FAILS } },
    isOnline: true,
    leavesGoogle: true,
  },
])('somebody with a session can sign out $name', async ({ options, isOnline, leavesGoogle }) => {
  jest.spyOn(GoogleSignin, 'hasPreviousSignIn').mockReturnValue(true);
  const leaveGoogle = jest.spyOn(GoogleSignin, 'signOut').mockResolvedValue();
  await open({
    ...options,
    prepare: async () => {
      await initSessionStorage();
      setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
    },
  });
  await act(async () => setInternetReachable(isOnline));

  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  fireEvent.press(screen.getByText('Sign out'));
  expect(announce.mock.calls).toEqual([['Signed out']]);
  expect(await getSession()).toBeUndefined();
  await passTime(1000);
  expect(screen.queryByText('Sign out')).toBeNull();
  expect(leaveGoogle).toHaveBeenCalledTimes(leavesGoogle ? 1 : 0);

  // The tab stays mounted until the next user comes.
  act(() => void client.writeQuery({ query: USER, data: sampleAnswer(USER, { user: TEST_USER }) }));
  expect(screen.getByRole('button', { name: 'Sign out' })).not.toBeBusy();
});

test('signing out runs once and to its end, although every request and a step on the device fail', async () => {
  jest.spyOn(Image, 'clearDiskCache').mockRejectedValue(new Error('The disk is busy'));
  jest.spyOn(GoogleSignin, 'hasPreviousSignIn').mockReturnValue(true);
  const leaveGoogle = jest.spyOn(GoogleSignin, 'signOut').mockResolvedValue();
  const identify = jest.spyOn(rudderStackClient, 'identify');
  const setCrashUser = jest.spyOn(sentryClient, 'setUser');
  const answers: RenderOptions['answers'] = {};
  const { sent, events } = await open({
    user: GOOGLE,
    answers,
    prepare: async () => {
      await initSessionStorage();
      setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
      setItem(StorageKeys.QUARVO_SESSION_ID, 'sid');
      showHome('1');
      saveContactedListing('5');
      store.dispatch(setAnswer('annualIncome', 50_000));
    },
  });

  answers.fetchUser = FAILS;
  answers.signout = FAILS;
  press('account-screen-sign-out-button');
  press('account-screen-sign-out-button');
  // An event on the way makes analytics remember the user once more.
  press('rating-sad');
  await passTime(1000);

  expect(screen.getByTestId('account-screen-header-sign-in-button')).toBeOnTheScreen();
  expect(setCrashUser).toHaveBeenLastCalledWith({});
  expect(sent('signout')).toHaveLength(1);
  expect(await getSession()).toBeUndefined();
  expect(getShownUprn()).toBeUndefined();
  expect(getContactedListings()).toEqual(['5']);
  expect(selectSeriousBuyer(store.getState()).annualIncome).toBeNull();
  expect(leaveGoogle).toHaveBeenCalledTimes(1);
  expect(identify).toHaveBeenLastCalledWith('', expect.objectContaining({ user_id: undefined }));

  press('rating-happy');
  await waitFor(() => expect(events('Feedback Click')).toHaveLength(2));
  const namesTheUser = (event: unknown) => JSON.stringify(event).includes('uuid-7');
  expect(events('Sign Out').map(namesTheUser)).toEqual([true]);
  expect(events('Sign Out')).toMatchObject([{ baselayer: { base_session_id: 'sid' } }]);
  expect(events('Feedback Click').map(namesTheUser)).toEqual([true, false]);
});

test.each([
  ['the phone has no rating sheet', () => jest.mocked(isAvailableAsync).mockResolvedValueOnce(false), 0],
  ['the store refuses it', () => jest.mocked(requestReview).mockRejectedValueOnce(new Error('refused')), 1],
])('the page in the store opens for a rating where %s', async (_case, arrange, reports) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const report = jest.spyOn(logger, 'captureException');
  arrange();
  await open();
  press('rating-happy');
  press('rate-button');
  await waitFor(() => expect(openURL.mock.calls).toEqual([[ANDROID_PLAY_STORE_URL]]));
  expect(report).toHaveBeenCalledTimes(reports);
});

test('a happy user is asked for a rating, any other for feedback', async () => {
  const { route } = await open();
  press('rating-happy');
  expect(screen.queryByTestId('feedback-button')).toBeNull();
  press('rate-button');
  await waitFor(() => expect(requestReview).toHaveBeenCalledTimes(1));

  fireEvent.press(screen.getByText('No, thanks'));
  expect(screen.queryByTestId('app-store-rating')).toBeNull();

  for (const mood of ['sad', 'neutral']) {
    press(`rating-${mood}`);
    expect(screen.getByTestId('feedback-button')).toBeOnTheScreen();
  }
  press('feedback-button');
  expect(route()?.name).toBe(SCREEN.FEEDBACK);
});

async function leaveAndReturn() {
  act(() => openInTabs(SCREEN.SEARCH_HOME));
  await passTime(100);
  act(() => openInTabs(SCREEN.ACCOUNT));
}

test('ten presses on the logo, within one visit, show the anonymous id', async () => {
  const pressLogo = (times: number) =>
    Array.from({ length: times }, () => press('account-screen-version-logo'));
  await open();
  pressLogo(9);
  await leaveAndReturn();
  pressLogo(9);
  expect(screen.queryByText('anonymous-id')).toBeNull();

  pressLogo(1);
  press('anonymous-id-modal-copy-button');
  await screen.findByText('Copied!');
  expect(setStringAsync).toHaveBeenCalledWith('anonymous-id');
});

test('five presses on the heading, within one visit, bring the design inspector', async () => {
  const pressHeading = (times: number) =>
    Array.from({ length: times }, () => press('account-screen-header-heading'));
  await open({ user: OWN });
  pressHeading(4);
  await leaveAndReturn();
  pressHeading(4);
  expect(screen.queryByLabelText('Design mode')).toBeNull();

  pressHeading(1);
  expect(screen.getByLabelText('Design mode')).toBeOnTheScreen();
  expect(screen.getByTestId('design-mode-activated')).toHaveTextContent('Account');
});

test.each([
  ['production', 'Version 2.1.0 (7)'],
  ['sandbox', 'v2.1.0 (7)\nBranch: main'],
  ['development', 'v2.1.0 (7)'],
] as const)('the version of a %s build', (environment, text) => {
  expect(getVersionNumber(environment, { version: '2.1.0', buildNumber: 7 }, 'main')).toBe(text);
});
