import { logger } from '@/utils/logger';

import { decideFirstScreen, type FirstScreen, type Launch } from './decide-first-screen';

const fail = () => Promise.reject(new Error('broken'));
const yes = async () => true;
const hang = () => new Promise<never>(() => {});

const noConsent = { hasNecessaryConsent: () => false };
const notOnboarded = { isOnboarded: () => false };
const signedIn = { isSignedIn: () => true };
const address = { openAddress: () => true };
const overtaken = { isOvertaken: () => true };
const queued = { finishMessaging: async () => 'queued' };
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
    greetUser: async () => {},
    isSignedIn: () => false,
    hasNecessaryConsent: () => true,
    finishMessaging: async () => null,
    openMessagingLink: async () => false,
    awaitMessagingPush: async () => false,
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
  ['a messaging link', { ...queued, openMessagingLink: yes, ...notOnboarded }, 'home'],
  ['a messaging link without consent', { ...queued, openMessagingLink: yes, ...noConsent }, 'privacy'],
  ['a messaging link that opens nothing', { ...queued, ...notOnboarded }, 'onboarding'],
  ['a messaging push that opens', { awaitMessagingPush: yes, ...notOnboarded }, 'home'],
  ['broken messaging', { awaitMessagingPush: fail, ...link, openLink: yes, ...notOnboarded }, 'home'],
  ['an address, before onboarding', { ...address, ...notOnboarded }, 'home'],
  ['an address without consent', { ...address, ...noConsent }, 'privacy'],
  ['a link that opens', { ...link, openLink: yes, ...notOnboarded }, 'home'],
  ['a link without consent', { ...link, openLink: yes, ...noConsent }, 'privacy'],
  ['a link that opens nothing', { ...link, ...notOnboarded }, 'onboarding'],
  ['a link that cannot be looked up in time', { getLaunchingLink: hang, ...notOnboarded }, 'onboarding'],
  ['a deferred link that opens', { openDeferredLink: yes, ...notOnboarded }, 'home'],
  ['a push that opens', { ...push, openPush: yes, ...notOnboarded }, 'home'],
  ['a push that opens nothing', { ...push, ...notOnboarded }, 'onboarding'],
  [
    'a push without data',
    { getLaunchingNotification: async () => ({}), openPush: yes, ...notOnboarded },
    'onboarding',
  ],
  ['a failure, onboarded', { ...link, openLink: fail }, 'home'],
  ['a failure without consent', { ...link, openLink: fail, ...noConsent }, 'privacy'],
  [
    'a failure, signed in but not onboarded',
    { ...link, openLink: fail, ...signedIn, ...notOnboarded },
    'onboarding',
  ],
])('%s', async (_situation, changes, expected) => {
  expect(await decideFirstScreen(launch(changes))).toEqual(expected);
});

test.each<[string, Partial<Launch>, unknown[]]>([
  ['a start', {}, [['launching'], ['deferred'], [{ data: expect.anything() }]]],
  ['a start during which the user follows another link', overtaken, []],
  [
    'a first run, whose deferred link the onboarding opens',
    answeredMeanwhile(),
    [['launching'], [{ data: expect.anything() }]],
  ],
])('what is tried in turn at %s', async (_situation, changes, expected) => {
  const tried = jest.fn(async (..._what: unknown[]) => false);
  const openers = { openLink: tried, openDeferredLink: () => tried('deferred'), openPush: tried };

  await decideFirstScreen(launch({ ...link, ...push, ...signedIn, ...openers, ...changes }));
  await new Promise(setImmediate);

  expect(tried.mock.calls).toEqual(expected);
});

test('reports what it recovers from', async () => {
  const captureException = jest.spyOn(logger, 'captureException');
  await decideFirstScreen(launch({ awaitMessagingPush: fail, getLaunchingLink: fail }));
  expect(captureException).toHaveBeenCalledTimes(2);
});
