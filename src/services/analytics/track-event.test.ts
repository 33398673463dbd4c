/*
 * Sends events through trackEventAsync and looks at the payloads that arrive at the RudderStack
 * and Firebase clients. The requests for the user and the property are mocked, while payloads,
 * taxonomy and baselayer are built by the code itself. Each test starts with a signed-out user, an
 * empty user cache and a stored anonymous id, and changes what it needs before it calls send.
 */
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { remoteConfigClient } from '@/platform/vendors/remote-config';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { fetchUser } from '@/services/current-user';
import { fetchProperty } from '@/services/property';
import { storage, StorageKeys } from '@/storage';

import { clearUserCache } from './baselayer';
import type { EventRecord } from './event-table';
import { trackEventAsync } from './track-event';

jest.mock('@/services/current-user', () => ({ fetchUser: jest.fn() }));
jest.mock('@/services/property', () => ({ fetchProperty: jest.fn() }));

const track = jest.spyOn(rudderStackClient, 'track');
const logEvent = jest.spyOn(firebaseAnalyticsClient, 'logEvent');
const remoteValue = jest.spyOn(remoteConfigClient, 'getString');

const setUser = (user: object) => (fetchUser as jest.Mock).mockResolvedValue({ user });

/**
 * The cast lets a test send any mix of fields, past the compile-time check. A sink that was
 * skipped yields its payload from an earlier send in the same test, or undefined if there was
 * none.
 */
async function send(event: Partial<EventRecord> = {}) {
  await (trackEventAsync as (event: EventRecord) => Promise<void>)({ eventName: 'Viewed Page', ...event });
  return { rudderStack: track.mock.lastCall?.[1], firebase: logEvent.mock.lastCall?.[1] };
}

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so the answers of remote config and
  // fetchUser are set again below.
  jest.clearAllMocks();
  clearUserCache();
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anon');
  remoteValue.mockReturnValue('');
  setUser({ loggedIn: false, userId: null });
});

test('one event reaches both sinks, each in its own shape', async () => {
  // The listing ids clash on purpose: the product's 123 wins in RudderStack, the taxonomy's 9 in
  // Firebase. Of the two products the first is used, and its index 0 goes out as 1.
  const { rudderStack, firebase } = await send({
    eventLabel: 'label',
    taxonomy: { screenName: 'results', outcodes: ['E1', 'E2'], listingId: 9, items: [{ price: 1 }] },
    ecommerce: [{ listingId: 123, price: 250000, index: 0 }, { listingId: 456 }],
  });

  expect([track.mock.lastCall?.[0], logEvent.mock.lastCall?.[0]]).toEqual(['Viewed Page', 'viewed_page']);
  expect(rudderStack).toMatchObject({
    baselayer: { anonymous_id: 'anon', signed_in_status: 'signed out', user_uuid: '', user_id: undefined },
    event_label: 'label',
    taxonomy: {
      anonymous_id: 'anon',
      brand: 'quarvo',
      mortgage_provider: 'Halifax',
      screen_name: 'results',
      outcodes_string: 'E1,E2',
      listing_id: 123,
      price: '250000',
      index: 1,
    },
  });
  expect(firebase).toMatchObject({
    event_camelcase: 'viewedPage',
    listing_id: '9',
    index: 1,
    items: [{ price: 1 }],
    outcodes: ['E1', 'E2'],
    global_push_enabled: 'true',
  });
  // toMatchObject passes over extra keys, so this checks separately that fields without a value,
  // such as the user_id of a signed-out user, were dropped.
  expect(Object.values(firebase!).filter((value) => value == null)).toEqual([]);
});

// A price is sent when its text has a digit from 1 to 9. '£1,250 pcm' has one and goes out
// unchanged; NaN, 0 and null have none, so the key is left out.
test.each([
  [250000, '250000'],
  ['£1,250 pcm', '£1,250 pcm'],
  [NaN, undefined],
  [0, undefined],
  [null, undefined],
])('of the price %p is sent %p', async (price, expected) => {
  const { rudderStack, firebase } = await send({ ecommerce: { listingId: 1, price } });
  // The listing id is checked as well, since a product without a usable price must keep its other
  // fields.
  expect([rudderStack?.taxonomy, firebase]).toEqual([
    expect.objectContaining({ listing_id: 1 }),
    expect.objectContaining({ listing_id: '1' }),
  ]);
  expect([rudderStack?.taxonomy, firebase].map((sent) => (sent as { price?: string }).price)).toEqual([
    expected,
    expected,
  ]);
});

test("a property's fields are added to a taxonomy, and only to one", async () => {
  const property = {
    uprn: '42',
    address: { postcode: 'SW1A 1AA' },
    attributes: { bedrooms: 0, bathrooms: 2 },
  };
  (fetchProperty as jest.Mock).mockResolvedValue({ property });

  expect((await send({ uprn: '42' })).firebase).not.toHaveProperty('uprn');

  const { rudderStack, firebase } = await send({ uprn: '42', taxonomy: { page: 'mine' } });
  expect(rudderStack?.taxonomy).toMatchObject({
    page: '/property/details/',
    postal_area: 'SWA',
    num_beds: null,
  });
  expect(firebase).toMatchObject({ path: '/property/42', incode: '1AA', num_baths: '2' });
  // The 0 bedrooms become null in the taxonomy, which RudderStack receives as it is and Firebase
  // does not get. The missing sale estimate leaves price_estimates undefined, so it is dropped as
  // well.
  expect(firebase).not.toHaveProperty('num_beds');
  expect(firebase).not.toHaveProperty('price_estimates');
});

test('events follow a sign-in at once, and a sign-out when the cache is cleared', async () => {
  await send();
  // The signed-out answer of the first send is not held on to, so the next one already sees user
  // 7.
  setUser({ loggedIn: true, userId: 7, email: 'a@example.com' });
  expect((await send()).rudderStack?.baselayer).toMatchObject({ user_id: '7', kvr_account_id: 7 });

  setUser({ loggedIn: false });
  // A signed-in user is kept, so the new answer of fetchUser shows only after clearUserCache.
  expect((await send()).firebase).toMatchObject({ signed_in_status: 'signed in' });
  clearUserCache();
  expect((await send()).firebase).toMatchObject({ signed_in_status: 'signed out' });
});

test('a blocked name skips RudderStack, and an event can skip Firebase', async () => {
  remoteValue.mockImplementation((key) => (key === 'event_block_list' ? '["Viewed Page"]' : ''));
  await send();
  await send({ eventName: 'Other', sendToRudderStackOnly: true });

  // Each event reaches one sink: 'Viewed Page' is blocked for RudderStack and goes to Firebase,
  // and 'Other' takes the opposite way.
  expect(track.mock.calls.map(([name]) => name)).toEqual(['Other']);
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(['viewed_page']);
});

test('a failure of RudderStack does not stop Firebase', async () => {
  // The rejection goes to the logger, as trackEventAsync does not wait for RudderStack.
  track.mockRejectedValueOnce(new Error('broken'));
  expect((await send()).firebase).toBeDefined();
});

test('without an anonymous id nothing is sent', async () => {
  storage.remove(StorageKeys.PERSISTED_ANONYMOUS_ID);
  // The parts of the payload are gathered before either sink is called, so an error there reaches
  // the caller with nothing sent.
  await expect(send()).rejects.toThrow('Anonymous ID not found');
  expect(track).not.toHaveBeenCalled();
});
