import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { GET_IDEAL_FEATURES, HIDE_LISTING, USER } from '@/graphql';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';

import { change, client, useQuery } from './index';

const MINUTE = 60_000;

/** A screen that two parts of ask the same, and that another one can cover. */
async function open() {
  const listeners = new Set<() => void>();
  const server = { feature: 'Pond', isDown: false };
  const requests = fakeApi(({ operationName }) => {
    if (operationName === 'HideListing')
      return jsonResponse({ data: { hideListing: { __typename: 'HideListingSuccess', listingId: '7' } } });
    if (server.isDown) return jsonResponse({}, { status: 500 });
    return jsonResponse({ data: { idealFeatures: { features: [server.feature], popularFeatures: [] } } });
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
  renderHook(
    () => {
      const { data, loading } = useQuery(GET_IDEAL_FEATURES);
      const text = loading ? 'loading' : String(data?.idealFeatures?.features?.[0]);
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
    asked: () => requests.filter(({ operationName }) => operationName === 'getIdealFeatures').length,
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

test('after a change of a record no answer is young', async () => {
  const { asked, cover, comeBack } = await open();
  cover();
  await change({ query: USER }, ({ send }) => send(HIDE_LISTING, { input: { listingId: '7' } }));
  await comeBack();
  expect(asked()).toBe(2);
});

test('a record that is changed and on show is read again once', async () => {
  const { asked } = await open();
  const changing = change({ query: GET_IDEAL_FEATURES }, ({ send }) =>
    send(HIDE_LISTING, { input: { listingId: '7' } }),
  );
  await passTime(100);
  await changing;
  expect(asked()).toBe(2);
});

test('the return to the app is one to its screen', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { asked } = await open();
  const turn = (state: AppStateStatus) =>
    act(() => listen.mock.calls.forEach(([, listener]) => listener(state)));
  await passTime(MINUTE);
  turn('background');
  turn('active');
  await passTime(100);
  expect(asked()).toBe(2);
});
