import {
  GET_PROPERTY_HISTORY,
  LISTING_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
  PROPERTIES_SEARCH_RESULTS_QUERY as SOLD_PRICES,
  SAVED_LISTINGS_SUMMARIES_QUERY,
  USER,
} from '@/graphql';
import { sampleAnswer } from '@test/sample-answers';

import { createCache } from './cache';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const search = (geoIdentifier: string) => ({ geoIdentifier, isMapBoundedSearch: true });

function open(cache: ReturnType<typeof createCache>, place: string) {
  const variables = search(place);
  const edges = [{ node: { uprn: place } }];
  const data = sampleAnswer(SOLD_PRICES, {
    propertiesMapSearch: { __typename: 'PropertiesSearchConnection', edges },
  });
  cache.writeQuery({ query: SOLD_PRICES, variables, data });
  const callback = jest.fn();
  const leave = cache.watch({
    query: SOLD_PRICES,
    variables,
    optimistic: true,
    immediate: true,
    callback,
  });
  return { callback, leave, isHeld: () => cache.readQuery({ query: SOLD_PRICES, variables }) !== null };
}

test('a search of sold prices stays for as long as a screen shows it', () => {
  const cache = createCache();
  const [below, above, other] = [open(cache, 'oxford'), open(cache, 'oxford'), open(cache, 'bath')];

  above.leave();
  other.leave();
  jest.runAllTimers();
  expect([below.isHeld(), other.isHeld()]).toEqual([true, false]);

  below.leave();
  jest.runAllTimers();
  expect(below.isHeld()).toBe(false);
});

test('a question that has failed for one user is unanswered for the next', () => {
  const cache = createCache();
  const variables = { uprn: '1' };
  const readHistory = () => cache.readQuery({ query: GET_PROPERTY_HISTORY, variables });
  const holdHome = () =>
    cache.writeQuery({
      query: PERSONALISED_ESTIMATE_QUERY,
      variables,
      data: sampleAnswer(PERSONALISED_ESTIMATE_QUERY, {}, variables),
    });
  holdHome();
  const extensions = { errors: [{ path: ['property'] }] };
  cache.writeQuery({ query: GET_PROPERTY_HISTORY, variables, data: { property: null }, extensions });
  expect(readHistory()).not.toBeNull();

  void cache.reset();
  holdHome();
  expect(readHistory()).toBeNull();
});

test('an error without a path may be about any null, but for that of a signed-out user’s id', () => {
  const cache = createCache();
  const extensions = { errors: [{ message: 'Oops' }] };
  const answer = (user: object) => ({ query: USER, data: sampleAnswer(USER, { user }) });
  const read = () => cache.readQuery({ query: USER })?.user;

  const emailPreferences = [null, { name: 'news', selected: null }, { name: 'offers', selected: null }];
  const held = [
    { name: 'news', selected: true },
    { name: 'offers', selected: false },
  ];
  cache.writeQuery(answer({ userId: 7, email: 'ada@example.com', emailPreferences: held }));
  cache.writeQuery({ ...answer({ userId: 7, email: null, emailPreferences }), extensions });
  expect(read()).toMatchObject({ email: 'ada@example.com', emailPreferences: held });

  cache.writeQuery({ ...answer({ userId: null, loggedIn: false, email: null }), extensions });
  expect(read()).toMatchObject({ userId: null, loggedIn: false });
  expect(read()).not.toHaveProperty('email');
});

test('what was read is forgotten after a few visits, unnoticed by what is on show', () => {
  const cache = createCache();
  const shown = open(cache, 'oxford');
  jest.runAllTimers();
  shown.callback.mockClear();
  const forget = jest.spyOn(cache, 'gc');

  for (const uprn of ['1', '2', '3', '4', '5', '6']) {
    const watch = { query: GET_PROPERTY_HISTORY, variables: { uprn }, optimistic: true, callback: jest.fn() };
    cache.watch(watch)();
    jest.runAllTimers();
  }

  expect(forget.mock.calls).toEqual([[{ resetResultCache: true }]]);

  const scrollPast = (listingId: number) =>
    cache.watch({ query: LISTING_QUERY, variables: { listingId }, optimistic: true, callback: jest.fn() })();
  for (let listingId = 1; listingId <= 30; listingId++) scrollPast(listingId);
  jest.runAllTimers();
  expect(forget).toHaveBeenCalledTimes(2);
  expect(shown.callback).not.toHaveBeenCalled();
  expect(shown.isHeld()).toBe(true);
});

test('what is on show is read, and remembered, once', () => {
  const cache = createCache();
  open(cache, 'oxford');
  const read = (optimistic: boolean) =>
    cache.diff({ query: SOLD_PRICES, variables: search('oxford'), optimistic }).result;

  expect(read(true)).toBeTruthy();
  expect(read(false)).toBe(read(true));
});

test('the list of saved homes is not taken apart and read anew, however long it is', () => {
  const cache = createCache();
  const query = SAVED_LISTINGS_SUMMARIES_QUERY;
  cache.writeQuery({ query, data: sampleAnswer(query) });
  const readList = () => cache.readQuery({ query })?.savedListingSummaries;

  const held = readList();
  cache.gc({ resetResultCache: true });
  expect(readList()).toBe(held);
});
