import { GET_TRACKED_PROPERTIES, GET_USER_WITH_LISTS, Property } from '@/graphql';
import { clearSentryUser, setSentryUser } from '@/services/crash-reporting';
import { setIterableUser } from '@/services/messaging';
import { client, endSession } from '@/services/network';
import { requestPushNotificationsPermission } from '@/services/push';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import { fetchUser, getShownUprn, initializeUser, showHome } from './index';

jest.mock('@/services/crash-reporting', () => ({ clearSentryUser: jest.fn(), setSentryUser: jest.fn() }));
jest.mock('@/services/messaging', () => ({ setIterableUser: jest.fn() }));
jest.mock('@/services/push', () => ({ requestPushNotificationsPermission: jest.fn(async () => {}) }));

const SIGN_IN = { method: 'sign-in', network: 'KVR' } as const;
const offline = () => Promise.reject(new TypeError('Failed to fetch'));
const userData = (user: object) => sampleAnswer(GET_USER_WITH_LISTS, { user: { loggedIn: true, ...user } });

afterEach(async () => {
  jest.clearAllMocks();
  showHome(undefined);
  await client.resetStore();
});

describe('fetchUser', () => {
  test('answers from what start-up has cached, and from nothing before that', async () => {
    const requests = fakeApi(offline);
    expect(await fetchUser({ fetchPolicy: 'cache-only' })).toBeUndefined();

    client.writeQuery({
      query: GET_USER_WITH_LISTS,
      variables: { offset: 0, limit: 1 },
      data: userData({ name: 'Ada' }),
    });
    expect((await fetchUser())?.user.name).toBe('Ada');
    expect(requests).toEqual([]);
  });

  test('rejects when the request fails, but not for an error that the server reports', async () => {
    fakeApi(offline);
    await expect(fetchUser()).rejects.toThrow('Network request failed');
    fakeApi(() => jsonResponse({ data: null, errors: [{ message: 'Oops' }] }));
    await expect(fetchUser()).resolves.toBeUndefined();
  });
});

describe('initializeUser', () => {
  test('a start tells messaging the address, and clears the identity only when the answer says signed out', async () => {
    await initializeUser(undefined, undefined);
    await initializeUser(undefined, userData({ email: null }));
    await initializeUser(undefined, userData({ email: 'ada@example.com' }));
    expect(jest.mocked(setIterableUser).mock.calls).toEqual([['ada@example.com']]);
    expect(clearSentryUser).not.toHaveBeenCalled();

    await initializeUser(undefined, userData({ loggedIn: false }));
    expect(setIterableUser).toHaveBeenLastCalledWith();
    expect(clearSentryUser).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['chooses a home where My Home has none', undefined, '1'],
    ['leaves the one that My Home shows', '9', '9'],
  ])('a start %s', async (_, before, after) => {
    showHome(before);
    const own = { property: { uprn: '1', trackedProperty: { relationship: 'HOMEOWNER' } } };
    await initializeUser(undefined, userData({ trackedProperties: { total: 1, items: [own] } }));
    expect(getShownUprn()).toBe(after);
  });

  test.each([
    ['MOBILE', 0, 1],
    ['MOBILE', 1, 0],
    ['MOBILE', null, 0],
    ['EMAIL', 0, 0],
  ])(
    'after a sign-in with a %s alert of frequency %s, asks for push %i times',
    async (channel, frequency, times) => {
      const off = { channel: 'MOBILE', frequency: null };
      const savedSearches = [{ alerts: [off] }, { alerts: [off, { channel, frequency }] }];
      await initializeUser(SIGN_IN, userData({ email: 'ada@example.com', savedSearches }));
      expect(setIterableUser).toHaveBeenCalledWith('ada@example.com');
      expect(setSentryUser).toHaveBeenCalledTimes(1);
      expect(requestPushNotificationsPermission).toHaveBeenCalledTimes(times);
    },
  );

  test('does nothing more for a user who has signed out meanwhile', async () => {
    const alerts = [{ channel: 'MOBILE', frequency: 0 }];
    fakeApi(() => new Promise(() => {}));

    const isDone = initializeUser(
      SIGN_IN,
      userData({ trackedProperties: { total: 1, items: [] }, savedSearches: [{ alerts }] }),
    );
    endSession();
    await client.resetStore();
    await isDone;

    expect(getShownUprn()).toBeUndefined();
    expect(requestPushNotificationsPermission).not.toHaveBeenCalled();
  });

  // A property's UPRN is its place in the list.
  test.each([
    { name: 'the first home', tracked: ['HOMEOWNER'], before: undefined, after: '0' },
    { name: 'a home further down', tracked: ['TENANT', 'LANDLORD'], before: undefined, after: '1' },
    { name: 'the home it showed', tracked: ['HOMEOWNER', 'LANDLORD'], before: '1', after: '1' },
    {
      name: 'a home chosen meanwhile',
      tracked: ['HOMEOWNER', 'TENANT'],
      before: '1',
      chosen: '7',
      after: '7',
    },
    { name: 'another home than one given up', tracked: ['HOMEOWNER', 'TENANT'], before: '1', after: '0' },
    { name: 'nothing without a home', tracked: ['TENANT', 'INTERESTED'], before: '1', after: undefined },
    {
      name: 'what it showed when the list fails',
      tracked: ['TENANT', 'LANDLORD'],
      before: '9',
      after: '9',
      fails: true,
    },
  ])('after a sign-in My Home shows $name', async ({ tracked, before, chosen, after, fails }) => {
    const items = tracked.map((relationship, index) => ({
      property: { uprn: String(index), trackedProperty: { relationship } },
    }));
    fakeApi(({ operationName, variables }) => {
      if (fails) return offline();
      if (chosen) showHome(chosen);
      const data =
        operationName === 'property'
          ? sampleAnswer(Property, items[Number(variables.uprn)])
          : sampleAnswer(GET_TRACKED_PROPERTIES, {
              user: { trackedProperties: { items: items.slice(0, Number(variables.limit)) } },
            });
      return jsonResponse({ data });
    });
    showHome(before);

    await initializeUser(
      SIGN_IN,
      userData({ trackedProperties: { total: items.length, items: items.slice(0, 1) } }),
    );
    expect(getShownUprn()).toBe(after);
  });
});
