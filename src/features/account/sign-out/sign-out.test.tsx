/*
 * Plays sign-ins, sign-outs and app starts against a fake server and a fake phone, and checks what
 * reaches the server and what stays stored. `answer` stands in for `fetch` and notes token,
 * sign-out and opt-out requests in `heard`, in the order they come. `phone` holds the state that
 * the push spies read and change, and `files` gives a view into the stores. Most tests mount
 * `SessionKeeper`, sign in through the real network code, call `signOut` and compare `heard`.
 * Unmounting and mounting again plays a restart, as the stores keep their contents within a test.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';
import { onTokenRefresh } from '@react-native-firebase/messaging';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { AppState, type AppStateStatus } from 'react-native';
import type * as Mmkv from 'react-native-mmkv';
import Toast from 'react-native-toast-message';
import { WebView } from 'react-native-webview';

import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { optOut } from '@/features/account/newsletter-consent';
import { saveContactedListing } from '@/features/listing/model';
import { SIGN_IN_USER_V4_MUTATION, USER } from '@/graphql';
import { messagingClient } from '@/platform/vendors/messaging';
import { AuthorizationStatus, pushClient } from '@/platform/vendors/push';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { sentryClient } from '@/platform/vendors/sentry';
import { showHome, type KnownUser } from '@/services/current-user';
import { refetchQuery, client, getSession, send } from '@/services/network';
import { requestPushNotificationsPermission } from '@/services/push';
import { GoogleSignin } from '@/services/sign-in';
import { useActiveSearch } from '@/state/active-search';
import { addRecentListingSearchLocation } from '@/state/recent-locations';
import { setAnswer, writeNuskLeadData } from '@/state/serious-buyer';
import { startPersistence, store } from '@/state/store';
import { DynamicStorageKeys, initEncryptedStorage, setItem, storage } from '@/storage';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { setInternetReachable } from '@test/reachability';
import { sampleAnswer } from '@test/sample-answers';

import { getInterruptedUserId, SessionKeeper, signOut } from '.';

jest.mock('@/platform/vendors/firebase/is-firebase-configured', () => ({ IS_FIREBASE_CONFIGURED: true }));
// Keeps a handle on each store under its id, so a test can look at what is stored without going
// through the app's own storage code. The configuration is used for its id alone; the store itself
// is made without it.
jest.mock('react-native-mmkv', () => {
  const files = new Map<string, Mmkv.MMKV>();
  const createMMKV = ({ id }: Mmkv.Configuration = { id: 'default' }) => {
    const file = jest.requireActual('react-native-mmkv').createMMKV();
    files.set(id, file);
    return file;
  };
  return { files, createMMKV };
});

/** All that is stored on the phone, by the names of the stores. */
const { files }: { files: Map<string, Mmkv.MMKV> } = jest.requireMock('react-native-mmkv');

/**
 * The e-mail address doubles as the access token in the fake sessions, so a request's bearer tells
 * whose name it was sent in.
 */
const ADA = 'ada@example.com';
const GRACE = 'grace@example.com';

/** What the server has heard, and in whose name. */
let heard: string[];
/**
 * The spies read this at each call, so a test can change it midway. The token is a number: 1
 * stands for "token-1", and deleting it online makes it 2.
 */
let phone: { isOnline: boolean; isAllowed: boolean; token: number };

const bearerOf = (init?: RequestInit) =>
  new Headers(init?.headers).get('authorization')?.slice('Bearer '.length);

/**
 * The token requests must be matched by URL first, as their body is a form that `JSON.parse` would
 * throw on. The other requests are told apart by their GraphQL operation name.
 */
async function answer(url: string, init?: RequestInit): Promise<Response> {
  if (!phone.isOnline) throw new TypeError('Failed to fetch');

  const path = /user_(add|delete)_mobile_token/.exec(url);
  if (path) {
    const form = new URLSearchParams(String(init?.body));
    heard.push(`${path[1]} ${form.get('token')} of ${form.get('session_id')} by ${bearerOf(init)}`);
    return jsonResponse({ success: true });
  }

  const { operationName, variables } = JSON.parse(String(init?.body));
  if (operationName === 'signout') {
    heard.push(`sign out ${bearerOf(init)}`);
    return jsonResponse({ data: { signout: true } });
  }
  if (operationName === 'updateUnregisteredUserConsents') {
    heard.push(`opt out ${variables.input.email}`);
    return jsonResponse({ data: { [operationName]: true } });
  }
  if (operationName === 'signinUserV4') {
    const { email } = variables.input;
    const session = { quarvosid: `sid-${email}`, quarvoat: email };
    const data = sampleAnswer(SIGN_IN_USER_V4_MUTATION, { signinUserV4: { __typename: 'AuthnSuccess' } });
    return jsonResponse({ data }, { headers: { 'x-quarvo-session': JSON.stringify(session) } });
  }
  // Whatever is left is answered as the user query. With a bearer the user has the id 7, whoever
  // it is, so Ada and Grace differ only by address; without one the id is null and `loggedIn` is
  // false.
  const email = bearerOf(init) ?? null;
  return jsonResponse({
    data: sampleAnswer(USER, { user: { email, loggedIn: email !== null, userId: email && 7 } }),
  });
}

async function signIn(email: string) {
  await act(() => send(SIGN_IN_USER_V4_MUTATION, { input: { email, password: 'secret' } }));
  // The sign-in brings the session; this second request puts the user into the cache, from which
  // `signOut` and the last user's id are read.
  await act(() => refetchQuery({ query: USER }));
}

const startApp = () => render(<SessionKeeper />);

const appStateListeners = new Set<(state: AppStateStatus) => void>();
const tellAppState = (state: AppStateStatus) => appStateListeners.forEach((listener) => listener(state));
const comeBack = () =>
  act(async () => {
    // Both states are told, as a return to the foreground is a change from the background.
    tellAppState('background');
    tellAppState('active');
  });

beforeEach(async () => {
  phone = { isOnline: true, isAllowed: true, token: 1 };
  globalThis.fetch = answer as typeof fetch;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appStateListeners.add(listener);
    return { remove: () => appStateListeners.delete(listener) } as never;
  });
  jest.spyOn(pushClient, 'isEnabled').mockImplementation(async () => phone.isAllowed);
  jest.spyOn(pushClient, 'getToken').mockImplementation(async () => `token-${phone.token}`);
  // Offline this fails and leaves the number as it is, so a later `phone.token` of 2 proves that
  // the deletion went through exactly once.
  jest.spyOn(pushClient, 'deleteToken').mockImplementation(async () => {
    if (!phone.isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
    phone.token += 1;
  });
  jest.spyOn(pushClient, 'requestPermission').mockImplementation(async () => {
    phone.isAllowed = true;
    return AuthorizationStatus.AUTHORIZED;
  });
  // The stores are emptied and not replaced, because the app's modules hold on to the same ones
  // from test to test.
  files.forEach((file) => file.clearAll());
  await client.clearStore();
  heard = [];
});

describe('the device is registered once', () => {
  test.each<[string, () => unknown]>([
    ['after a sign-in', () => startApp()],
    [
      'at the start',
      async () => {
        // The session is there before `SessionKeeper` mounts, so it has to be found by the call
        // made on mounting and not by a session change.
        await signIn(ADA);
        startApp();
      },
    ],
    [
      'when the phone’s question is answered with yes',
      async () => {
        phone.isAllowed = false;
        startApp();
        await signIn(ADA);
        await act(requestPushNotificationsPermission);
      },
    ],
    [
      'on the way back from the phone’s settings',
      async () => {
        phone.isAllowed = false;
        startApp();
        await signIn(ADA);
        // Without permission nothing may be registered, or the return from the settings would
        // prove nothing.
        expect(heard).toEqual([]);
        phone.isAllowed = true;
        await comeBack();
      },
    ],
    [
      'when the network returns',
      async () => {
        await signIn(ADA);
        phone.isOnline = false;
        startApp();
        // Gives the first attempt time to fail, so the registration can only come from the
        // network's return.
        await act(() => delay(20));
        phone.isOnline = true;
        setInternetReachable(false);
        setInternetReachable(true);
      },
    ],
  ])('%s', async (_, happen) => {
    await happen();
    // The first case has only started the app, so its sign-in happens here; the other cases
    // already have a session.
    if (!(await getSession())) await signIn(ADA);
    await waitFor(() => expect(heard).toEqual([`add token-1 of sid-${ADA} by ${ADA}`]));

    // Coming back calls `tellServer` again. The short wait gives an unwanted second request time
    // to show up in `heard`.
    await comeBack();
    await act(() => delay(20));
    expect(heard).toHaveLength(1);
  });
});

test('the device is registered anew as soon as Firebase has renewed its token', async () => {
  startApp();
  await signIn(ADA);
  await waitFor(() => expect(heard).toHaveLength(1));

  phone.token = 2;
  // The mocked Firebase function is called with the messaging instance and a listener, so the
  // second argument of its last call is what Firebase would call. The phone's token is changed
  // beforehand, as registering reads it anew.
  const [, tellOfRenewal] = jest.mocked(onTokenRefresh).mock.lastCall!;
  act(() => void (tellOfRenewal as (token: string) => void)('token-2'));
  await waitFor(() => expect(heard.slice(1)).toEqual([`add token-2 of sid-${ADA} by ${ADA}`]));
});

test('the device is registered again after each answer that allows notifications', async () => {
  startApp();
  // Nobody is signed in yet, so this answer sends nothing. The one after the sign-in sends the
  // same token a second time, while merely coming back adds nothing.
  await act(requestPushNotificationsPermission);
  await signIn(ADA);
  const added = `add token-1 of sid-${ADA} by ${ADA}`;
  await waitFor(() => expect(heard).toEqual([added]));

  await act(requestPushNotificationsPermission);
  await waitFor(() => expect(heard).toEqual([added, added]));
  await comeBack();
  await act(() => signOut());
  await waitFor(() => expect(heard).toEqual([added, added, ...FAREWELL]));
});

/**
 * Compared as a whole list, so the order counts: the token has to go before the session that
 * vouches for it.
 */
const FAREWELL = [`delete token-1 of sid-${ADA} by ${ADA}`, `sign out ${ADA}`];

describe('a sign-out', () => {
  beforeEach(async () => {
    startApp();
    await signIn(ADA);
    await waitFor(() => expect(heard).toHaveLength(1));
    // The registration is taken out, so that the tests below see only what follows the sign-out.
    heard = [];
  });

  test('reaches the server in the old user’s name, and leaves the next one a token of their own', async () => {
    await act(() => signOut());
    await waitFor(() => expect(heard).toEqual(FAREWELL));

    await signIn(GRACE);
    // The first two entries are Ada's farewell. Deleting her token raised the number from 1 to 2,
    // hence "token-2" for Grace.
    await waitFor(() => expect(heard.slice(2)).toEqual([`add token-2 of sid-${GRACE} by ${GRACE}`]));
  });

  test('holds without a network, also when the app is closed at once, and is made up for later', async () => {
    phone.isOnline = false;
    // Not awaited on purpose: the next checks see only what `signOut` does before its first wait.
    // The session must by then have moved from the current one to the list of ended ones.
    act(() => void signOut());
    const session = files.get('session')!;
    expect(session.contains('quarvoat')).toBe(false);
    expect(session.getString('ended-sessions')).toContain(ADA);
    screen.unmount();
    await act(() => delay(20));
    expect(await getSession()).toBeUndefined();
    expect(client.readQuery({ query: USER })?.user.loggedIn).toBe(false);

    phone.isOnline = true;
    // Mounting again is enough to make up for it, since the ended session was kept in storage. It
    // leaves the list only once the server has answered.
    startApp();
    await waitFor(() => expect(heard).toEqual(FAREWELL));
    expect(session.contains('ended-sessions')).toBe(false);
    expect(phone.token).toBe(2);
  });

  test('is made up for later although another user has come and gone meanwhile', async () => {
    // Nobody tells the server then.
    screen.unmount();
    await act(() => signOut());
    await signIn(GRACE);
    await act(() => signOut());
    expect(heard).toEqual([]);

    startApp();
    // Both ended sessions have waited, the older one first. Grace was never registered, as no
    // `SessionKeeper` was mounted during her stay, so there is no token of hers to delete.
    await waitFor(() => expect(heard).toEqual([...FAREWELL, `sign out ${GRACE}`]));
  });

  test('comes by itself when the server refuses the session', async () => {
    // Only the user query is refused. The farewell still gets its usual answers, or it could not
    // be heard.
    globalThis.fetch = (async (url: string, init: RequestInit) =>
      String(init.body).includes('fetchUser')
        ? jsonResponse({}, { status: 401 })
        : answer(url, init)) as never;
    const toast = jest.spyOn(Toast, 'show');
    await act(() => refetchQuery({ query: USER }).catch(() => {}));

    await waitFor(() => expect(heard).toEqual(FAREWELL));
    expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text1: 'You have been signed out' }));
    // The id comes from the last known user, as the refused answer has already taken the user out
    // of the cache.
    expect(getInterruptedUserId()).toBe(7);
    expect(phone.token).toBe(2);
  });
});

test('a sign-out reaches the server from a phone that allows no notifications, too', async () => {
  phone.isAllowed = false;
  startApp();
  await signIn(ADA);
  await act(() => signOut());
  await waitFor(() => expect(heard).toEqual([`sign out ${ADA}`]));
});

test('an opt-out from marketing that the server has missed is sent when the network returns', async () => {
  phone.isOnline = false;
  startApp();
  const nobody = { loggedIn: false, userId: null } as KnownUser;
  await act(() => optOut(nobody, ADA, async () => {}).catch(() => {}));
  expect(heard).toEqual([]);

  phone.isOnline = true;
  setInternetReachable(false);
  setInternetReachable(true);
  // The same `tellServer` run that settles sessions ends by sending the opt-outs that are waiting,
  // with or without a user.
  await waitFor(() => expect(heard).toEqual([`opt out ${ADA}`]));
});

test('what an earlier version left of a user is removed at a start without one, once', async () => {
  const mortgage = DynamicStorageKeys.repaymentData('9001');
  const isLeftAfterStart = async () => {
    setItem(mortgage, { mortgageAmount: '4242' });
    startApp();
    await act(() => delay(20));
    screen.unmount();
    return storage.contains(mortgage);
  };
  // The first start finds no mark in storage, forgets the value and sets the mark. The second
  // finds the mark and leaves the value alone, so the results are false, then true.
  expect([await isLeftAfterStart(), await isLeftAfterStart()]).toEqual([false, true]);
});

test('a screen’s question that a sign-out cancels has not failed, at whatever moment it was asked', async () => {
  // No request is ever answered, so each question is still on its way when the cache is reset.
  globalThis.fetch = () => new Promise(() => {});
  const failures: unknown[] = [];
  const ask = () =>
    client.watchQuery({ query: USER }).subscribe(({ error }) => error && failures.push(error));
  await act(async () => {
    const watches = [ask()];
    const signingOut = signOut();
    // One in each microtask, as other changes let screens ask while the cache is about to be emptied.
    for (let moment = 0; moment < 50; moment++) {
      // Lets one microtask pass per round. The reset comes some microtasks after `signOut` is
      // called, as the cookies are removed first, and the rounds are meant to span that moment.
      await Promise.resolve();
      watches.push(ask());
    }
    await signingOut;
    watches.forEach((watch) => watch.unsubscribe());
  });
  expect(failures).toEqual([]);
});

test('no outside service knows the user any more, nor does the phone hold pictures of theirs', async () => {
  jest.spyOn(messagingClient, 'isInitialized').mockReturnValue(true);
  // The Google step runs only for a phone with an earlier Google sign-in. The cache is empty here,
  // so the user's registration sources are unknown, and that counts as a Google account.
  jest.spyOn(GoogleSignin, 'hasPreviousSignIn').mockReturnValue(true);
  const forgetting = [
    jest.spyOn(rudderStackClient, 'forgetUser'),
    jest.spyOn(messagingClient, 'setEmail'),
    jest.spyOn(sentryClient, 'setUser'),
    jest.spyOn(GoogleSignin, 'signOut'),
    jest.spyOn(Image, 'clearDiskCache'),
  ];
  await act(() => signOut());
  expect(forgetting.map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1, 1, 1]);
  expect(messagingClient.setEmail).toHaveBeenCalledWith(null);
});

test('a step that hangs holds up no later sign-out', async () => {
  jest.useFakeTimers();
  jest.spyOn(GoogleSignin, 'hasPreviousSignIn').mockReturnValue(true);
  // Only the first sign-out hangs. The second is chained behind it and can go on only when the
  // step's timeout has passed.
  jest.spyOn(GoogleSignin, 'signOut').mockReturnValueOnce(new Promise(() => {}));
  const hasEnded = jest.fn();
  void signOut();
  void signOut().then(hasEnded);
  // Longer than the 5000 ms a step may take, which leaves the second sign-out 1000 ms for its own
  // steps.
  await passTime(6000);
  jest.useRealTimers();
  expect(hasEnded).toHaveBeenCalled();
});

test('a sign-out empties the cache and the storage of web pages, at the next start if not before', async () => {
  const eraser = () => screen.UNSAFE_queryByType(WebView);
  startApp();
  expect(eraser()).toBeNull();
  await act(() => signOut());
  screen.unmount();

  // The phone updates its web view, which would crash the app.
  jest.mocked(CookieManager.flush).mockRejectedValueOnce(new Error('No WebView installed'));
  // This start uses up the one rejection and shows no eraser. The mark in storage stays set, so
  // the next start tries again.
  startApp();
  await act(() => delay(10));
  expect(eraser()).toBeNull();
  screen.unmount();

  startApp();
  await waitFor(() => expect(eraser()?.props.source).toMatchObject({ baseUrl: QUARVO_WEBVIEW_BASE_URL }));
  // Plays the message with which the page reports that it is done. That clears the mark, and the
  // eraser disappears.
  act(() => void eraser()?.props.onMessage());
  expect(jest.requireMock('react-native-webview').commands.clearCache).toHaveBeenCalledWith(true);
  expect(eraser()).toBeNull();
});

describe('on the phone', () => {
  /** The keys under which any store holds something of Ada, who earns 4242 and lives at 9001. */
  function findTraces() {
    // The store writes what it still holds back.
    act(() => tellAppState('background'));
    // Searches keys and values alike, ignoring case. A value that is not a string counts as empty,
    // so a stored `true` is found only by its key, such as one with 9001 in it. "Adamstown"
    // matches as well, which makes searches show up.
    return [...files.values()]
      .flatMap((file) => file.getAllKeys().map((key) => [key, file.getString(key) ?? '']))
      .filter((entry) => /ada|4242|9001/i.test(entry.join()))
      .map(([key]) => key)
      .sort();
  }

  async function live() {
    await initEncryptedStorage();
    await startPersistence(store);

    startApp();
    await signIn(ADA);
    const enquiry = { name: 'Ada', email: ADA, phone: '4242', postcode: 'OX1', message: 'Hello' };
    const lead = { ...enquiry, senderPropertyStatus: null, wantsToView: null };
    writeNuskLeadData(lead);
    // The user's id is part of the key: this one becomes "lead-form-values_7", and the next,
    // without a user, "lead-form-values_loggedout". Only the first goes when account 7 is deleted.
    setItem(DynamicStorageKeys.leadFormValues(true, 7), enquiry);
    setItem(DynamicStorageKeys.leadFormValues(false, null), enquiry);
    // Her id begins like Ada's.
    setItem(DynamicStorageKeys.leadFormValues(true, 78), { name: 'Grace' });
    // Without a user's id the entry goes at any sign-out, as the next user would take it for
    // theirs. The one below carries the id 7 and stays until the account is deleted.
    setItem(DynamicStorageKeys.repaymentData('9001'), { mortgageAmount: '4242' });
    setItem(DynamicStorageKeys.repaymentData('9001', 7), { mortgageAmount: '4242' });
    setItem(DynamicStorageKeys.hasSeenRelationshipPrompt('9001'), true);
    setItem(DynamicStorageKeys.questionSetForm('valuation-9001'), { email: ADA });
    setItem(DynamicStorageKeys.searchProfile(7), { smartTags: {}, of: 'Ada' });
    store.dispatch(setAnswer('annualIncome', 4242));
    // The store outlives a test, and writes only what has changed.
    const geoLabel = `Adamstown ${Date.now()}`;
    store.dispatch(addRecentListingSearchLocation({ geoIdentifier: 'ada', geoLabel }));
    useActiveSearch.getState().setSearch({ geoLabel: 'Adamstown' });
    showHome('9001');
    saveContactedListing('4242');
    await act(() => delay(20));
  }

  // Belongs to the phone and not to an account, so it outlasts a sign-out and a deletion alike.
  const EVERYBODYS = [
    'contacted-listings',
    'lead-form-values_loggedout',
    'persist:quarvo-recent-locations',
    'search.active-search',
  ];

  // Keyed by user 7, so another user does not get to see it. It waits for Ada's return, and goes
  // only with her account.
  const ADAS = ['lead-form-values_7', 'repayment-data:user:7:9001', 'search.search-profile:user:7'];

  test.each([
    ['a sign-out', undefined, [...EVERYBODYS, ...ADAS]],
    ['the deletion of the account', { deletedUserId: 7 }, EVERYBODYS],
  ])('%s leaves what has been done here, and what is the next user’s', async (_, options, left) => {
    await live();
    // Proves that `live` has really left traces; otherwise an empty phone could pass for a
    // clean-up.
    expect(findTraces().length).toBeGreaterThan(12);
    await act(() => signOut(options));
    // Until the server has been told, the list of ended sessions still holds Ada's address and
    // would count as a trace.
    await waitFor(() => expect(heard).toContain(`sign out ${ADA}`));
    await act(() => delay(20));
    // Checked separately, as nothing in this entry matches the search. A deletion that went by the
    // beginning of the key would take "lead-form-values_78" along with "lead-form-values_7".
    expect(storage.getString('lead-form-values_78')).toContain('Grace');
    expect(findTraces()).toEqual(left.toSorted());
  });
});
