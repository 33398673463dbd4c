import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { GET_USER_LOGGED_IN_WITH_FAVOURITES, USER } from '@/graphql';
import { client } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { sampleAnswer } from '@test/sample-answers';

import { useFetchUser, useIsStranger } from './index';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

async function openScreen() {
  const { result } = renderHook(() => useFetchUser(), { wrapper });
  await passTime(100);
  return result;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await client.clearStore();
});

test('a screen that opens keeps its distance from a failure; a press does not', async () => {
  const requests = fakeApi(() => jsonResponse({}, { status: 500 }));

  const first = await openScreen();
  expect(first.current).toMatchObject({ loading: false, userResponse: undefined });
  const second = await openScreen();
  expect(second.current.loading).toBe(false);
  expect(requests).toHaveLength(1);

  act(() => void second.current.refetch());
  expect([first.current.loading, second.current.loading]).toEqual([true, true]);
  await passTime(10_000);
  expect(requests).toHaveLength(2);

  fakeApi(() => jsonResponse({ data: sampleAnswer(USER, { user: { name: 'Ada' } }) }));
  await openScreen();
  expect(first.current.userResponse?.user.name).toBe('Ada');
});

test('once another query has found out who the user is, the failed screens ask again, once for all', async () => {
  const requests = fakeApi(() => jsonResponse({}, { status: 500 }));
  await openScreen();
  const screen = await openScreen();
  const asked = requests.length;

  const data = sampleAnswer(GET_USER_LOGGED_IN_WITH_FAVOURITES, { user: { loggedIn: true, userId: 7 } });
  act(() => void client.writeQuery({ query: GET_USER_LOGGED_IN_WITH_FAVOURITES, data }));
  await passTime(100);
  expect(screen.current).toMatchObject({ loading: false, userResponse: undefined });
  await openScreen();
  expect(requests).toHaveLength(asked + 1);
});

test('whoever signs in while a screen is open is no stranger to it, though their query fails', async () => {
  const nobody = sampleAnswer(USER, { user: { loggedIn: false } });
  client.writeQuery({ query: USER, data: nobody });
  const { result } = renderHook(useIsStranger, { wrapper });
  await passTime(100);
  expect(result.current).toBe(true);

  const headers = { 'x-quarvo-session': '{"quarvoat":"token"}' };
  fakeApi(() => jsonResponse({ errors: [{ message: 'Oops' }] }, { headers }));
  act(() => void client.cache.evict({ fieldName: 'user' }));
  await passTime(100);
  expect(result.current).toBe(false);
});
