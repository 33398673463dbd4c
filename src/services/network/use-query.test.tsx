import { ApolloProvider, skipToken } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { parse } from 'graphql';
import type { ContextType, ReactNode } from 'react';

import {
  GET_AGENT_DETAILS_QUERY,
  GET_IDEAL_FEATURES,
  GET_USER_LOGGED_IN_WITH_FAVOURITES,
  HIDE_LISTING,
  USER,
} from '@/graphql';
import { setItem, StorageKeys } from '@/storage';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { DOWN, sampleAnswer, sampleReply } from '@test/sample-answers';

import { change, client, useQuery } from './index';

const MINUTE = 60_000;

/** A screen that two parts of ask the same, and that another one can cover. */
async function open({ isDown = false } = {}) {
  const listeners = new Set<() => void>();
  const server = { feature: 'Pond' as string | null, isDown };
  const requests = fakeApi(({ operationName, query }) => {
    if (operationName === 'HideListing')
      return jsonResponse({ data: { hideListing: { __typename: 'HideListingSuccess', listingId: '7' } } });
    if (operationName !== 'getIdealFeatures') return jsonResponse({ data: sampleAnswer(parse(query)) });
    if (server.isDown) return jsonResponse({}, { status: 500 });
    const features = server.feature === null ? DOWN : [server.feature];
    return jsonResponse(sampleReply(GET_IDEAL_FEATURES, { idealFeatures: { features } }));
  });

  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      <NavigationContext value={navigation}>{children}</NavigationContext>
    </ApolloProvider>
  );

  const seen: string[] = [];
  renderHook(() => useQuery(GET_IDEAL_FEATURES), { wrapper });
  renderHook(() => useQuery(GET_USER_LOGGED_IN_WITH_FAVOURITES), { wrapper });
  renderHook(() => useQuery(GET_AGENT_DETAILS_QUERY, { variables: { branchId: 1 } }), { wrapper });
  renderHook(
    () => {
      const { data, loading, error } = useQuery(GET_IDEAL_FEATURES, { errorPolicy: 'all' });
      const text = loading ? 'loading' : error ? 'failed' : String(data?.idealFeatures?.features?.[0]);
      if (seen.at(-1) !== text) seen.push(text);
    },
    { wrapper },
  );
  await passTime(100);

  function setFocused(focused: boolean) {
    isFocused = focused;
    act(() => listeners.forEach((listener) => listener()));
  }
  return {
    server,
    seen,
    asked: (operation = 'getIdealFeatures') =>
      requests.filter(({ operationName }) => operationName === operation).length,
    cover: () => setFocused(false),
    async comeBack() {
      setFocused(true);
      await passTime(100);
    },
  };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await client.clearStore();
  setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
});

test('an answer that is old when it comes on show is asked for once, and changes in place', async () => {
  const { server, seen, asked, cover, comeBack } = await open();
  cover();
  server.feature = 'Garden';
  await passTime(MINUTE / 2);
  await comeBack();
  expect(asked()).toBe(1);

  cover();
  await passTime(MINUTE);
  expect(asked()).toBe(1);
  await comeBack();
  expect([asked(), seen]).toEqual([2, ['loading', 'Pond', 'Garden']]);
});

test('an answer about what hardly ever changes is old after an hour', async () => {
  const { asked, cover, comeBack } = await open();
  cover();
  await passTime(59 * MINUTE);
  await comeBack();
  expect(asked('getAgentDetails')).toBe(1);

  cover();
  await passTime(MINUTE);
  await comeBack();
  expect(asked('getAgentDetails')).toBe(2);
});

test('an answer is old too when the phone’s clock has been set back since', async () => {
  const { asked, cover, comeBack } = await open();
  cover();
  jest.setSystemTime(Date.now() - 60 * MINUTE);
  await comeBack();
  expect(asked()).toBe(2);
});

test('one that cannot be renewed stays, and is asked for again the next time', async () => {
  const { server, seen, asked, cover, comeBack } = await open();
  server.isDown = true;
  await passTime(MINUTE);
  for (const times of [2, 3]) {
    cover();
    await comeBack();
    expect([asked(), seen]).toEqual([times, ['loading', 'Pond']]);
  }
});

test('half an answer takes nothing away from one that is whole', async () => {
  const { server, seen, cover, comeBack } = await open();
  server.feature = null;
  cover();
  await passTime(MINUTE);
  await comeBack();
  expect(seen).toEqual(['loading', 'Pond']);
});

test('what has failed is asked for again each time it comes on show, without loading anew', async () => {
  const { server, seen, cover, comeBack } = await open({ isDown: true });
  cover();
  await comeBack();
  server.isDown = false;
  cover();
  await comeBack();
  expect(seen).toEqual(['loading', 'failed', 'Pond']);
});

test('what has failed is asked for again also where an earlier load was left on its way', async () => {
  fakeApi(() => new Promise(() => {}));
  const load = client.watchQuery({ query: GET_IDEAL_FEATURES }).subscribe(() => {});
  await passTime(100);
  load.unsubscribe();

  const { asked, cover, comeBack } = await open({ isDown: true });
  const before = asked();
  cover();
  await comeBack();
  expect(asked()).toBe(before + 1);
});

test('after a change, answers about the user are old, and no others', async () => {
  const { asked, cover, comeBack } = await open();
  cover();
  await change({ query: USER }, ({ send }) => send(HIDE_LISTING, { input: { listingId: '7' } }));
  await comeBack();
  expect([asked(), asked('fetchUserLoggedInWithFavourites')]).toEqual([1, 2]);
});

test('a record that is changed and on show is read again once', async () => {
  const { asked } = await open();
  const changing = change({ query: GET_USER_LOGGED_IN_WITH_FAVOURITES }, ({ send }) =>
    send(HIDE_LISTING, { input: { listingId: '7' } }),
  );
  await passTime(100);
  await changing;
  expect(asked('fetchUserLoggedInWithFavourites')).toBe(2);
});

test.each([
  ['has been answered', () => jsonResponse({ data: sampleAnswer(GET_IDEAL_FEATURES) })],
  ['has failed', () => jsonResponse({}, { status: 500 })],
  ['is loading', () => new Promise<Response>(() => {})],
])('a query that %s has no answer once it is skipped, and awaits none', async (_, respond) => {
  fakeApi(respond);
  const { result, rerender } = renderHook(
    ({ skip }: { skip: boolean }) => [
      useQuery(GET_IDEAL_FEATURES, skip ? skipToken : {}),
      useQuery(GET_IDEAL_FEATURES, { skip }),
    ],
    {
      initialProps: { skip: false },
      wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
    },
  );
  await passTime(100);
  rerender({ skip: true });
  for (const { data, error, loading } of result.current)
    expect({ data, error, loading }).toEqual({ data: undefined, error: undefined, loading: false });
});
