import type { FetchUserWithListsQuery } from '@/graphql';
import { logger } from '@/utils/logger';

import { decideFirstScreen, type FirstScreen, type Launch } from './decide-first-screen';

const user = (loggedIn: boolean) => async () => ({ user: { loggedIn } }) as FetchUserWithListsQuery;
const fail = () => Promise.reject(new Error('broken'));
const yes = async () => true;

const noConsent = { hasNecessaryConsent: () => false };
const notOnboarded = { isOnboarded: () => false };
const signedIn = { fetchUser: user(true) };
const address = { openAddress: () => true };
const overtaken = { isOvertaken: () => true };
const link = { getLaunchingLink: async () => 'launching' };
const push = { getLaunchingNotification: async () => ({ data: { notification_type: 'property_alert' } }) };

/** The user answers the question while the launching link is looked up. */
function answeredMeanwhile(): Partial<Launch> {
  let hasConsent = false;
  const getLaunchingLink = async () => {
    await null;
    hasConsent = true;
    return 'launching';
  };
  return { hasNecessaryConsent: () => hasConsent, getLaunchingLink };
}

/** A returning, signed-out user who opened the app from its icon. */
function launch(changes: Partial<Launch>): Launch {
  return {
    isInternetReachable: true,
    fetchUser: user(false),
    handOffUser: jest.fn(async () => {}),
    hasNecessaryConsent: () => true,
    openMessagingLink: async () => false,
    isOvertaken: () => false,
    openAddress: () => false,
    getLaunchingLink: async () => null,
    openDeferredLink: async () => false,
    openLink: jest.fn(async () => false),
    getLaunchingNotification: async () => null,
    openPush: jest.fn(async () => false),
    isOnboarded: () => true,
    ...changes,
  };
}

test.each<[string, Partial<Launch>, FirstScreen]>([
  ['a returning user', {}, 'home'],
  ['a fresh install', { ...noConsent, ...notOnboarded }, 'privacy'],
  ['consent given, not onboarded', notOnboarded, 'onboarding'],
  ['signed in, never onboarded', { ...signedIn, ...notOnboarded }, 'home'],
  ['offline, even without consent', { isInternetReachable: false, ...noConsent, fetchUser: fail }, 'offline'],
  ['a failed user query', { fetchUser: async () => undefined, ...notOnboarded }, 'onboarding'],
  ['a messaging link', { openMessagingLink: yes, ...notOnboarded }, 'opened'],
  ['a messaging link without consent', { openMessagingLink: yes, ...noConsent }, 'privacy'],
  ['broken messaging', { openMessagingLink: fail, ...noConsent }, 'privacy'],
  ['an address, before onboarding', { ...address, ...notOnboarded }, 'opened'],
  ['an address without consent', { ...address, ...noConsent }, 'privacy'],
  ['a link that opens', { ...link, openLink: yes, ...notOnboarded }, 'opened'],
  ['a link without consent', { ...link, openLink: yes, ...noConsent }, 'privacy'],
  ['a link that opens nothing', link, 'home'],
  ['a deferred link that opens', { openDeferredLink: yes }, 'opened'],
  ['a push that opens', { ...push, openPush: yes }, 'opened'],
  ['a push that opens nothing', { ...push, ...notOnboarded }, 'onboarding'],
  ['a push without data', { getLaunchingNotification: async () => ({}), openPush: yes }, 'home'],
  ['a failure, onboarded', { ...link, openLink: fail }, 'home'],
  ['a failure without consent', { ...noConsent, handOffUser: fail }, 'privacy'],
  [
    'a failure, signed in but not onboarded',
    { ...signedIn, ...notOnboarded, handOffUser: fail },
    'onboarding',
  ],
])('%s', async (_situation, changes, expected) => {
  expect(await decideFirstScreen(launch(changes))).toEqual(expected);
});

test.each<[string, Partial<Launch>, unknown[]]>([
  ['a start', {}, [['launching'], ['deferred'], [{ data: expect.anything() }, true]]],
  ['a start during which the user follows another link', overtaken, []],
  [
    'a first run, whose deferred link the onboarding opens',
    answeredMeanwhile(),
    [['launching'], [{ data: expect.anything() }, true]],
  ],
])('what is tried in turn at %s', async (_situation, changes, expected) => {
  const tried = jest.fn(async (..._what: unknown[]) => false);
  const openers = { openLink: tried, openDeferredLink: () => tried('deferred'), openPush: tried };

  await decideFirstScreen(launch({ ...link, ...push, ...signedIn, ...openers, ...changes }));
  await new Promise(setImmediate);

  expect(tried.mock.calls).toEqual(expected);
});

test.each([
  ['an answer that says signed out', user(false), 1],
  ['a failed query, which is no sign-out', async () => undefined, 0],
])('the hand-off after %s', async (_situation, fetchUser, calls) => {
  const services = launch({ fetchUser });
  await decideFirstScreen(services);
  expect(services.handOffUser).toHaveBeenCalledTimes(calls);
});

test('reports what it recovers from', async () => {
  const captureException = jest.spyOn(logger, 'captureException');
  await decideFirstScreen(launch({ openMessagingLink: fail, getLaunchingLink: fail }));
  expect(captureException).toHaveBeenCalledTimes(2);
});
