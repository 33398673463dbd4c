import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { GET_USER_LOGGED_IN_WITH_FAVOURITES, SIGN_IN_USER_V4_MUTATION, USER } from '@/graphql';
import { client, endSession, send } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { DOWN, sampleAnswer, sampleReply } from '@test/sample-answers';

import { fetchUser, isSignedIn, useFetchUser, useIsSignedIn } from './index';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

beforeEach(async () => {
  jest.useFakeTimers();
  endSession();
  await client.clearStore();
});

test('a part of the user, which another query has brought, is no answer', async () => {
  const data = sampleAnswer(GET_USER_LOGGED_IN_WITH_FAVOURITES, { user: { loggedIn: true, userId: 7 } });
  client.writeQuery({ query: GET_USER_LOGGED_IN_WITH_FAVOURITES, data });
  fakeApi(() => jsonResponse({}, { status: 500 }));

  const { result } = renderHook(useFetchUser, { wrapper });
  expect(result.current).toMatchObject({ loading: true, userResponse: undefined });
  await passTime(100);
  expect(result.current).toMatchObject({ loading: false, userResponse: undefined });

  fakeApi(() => jsonResponse({ data: sampleAnswer(USER, { user: { userId: 7, name: 'Ada' } }) }));
  await act(() => result.current.refetch());
  expect(result.current.userResponse?.user.name).toBe('Ada');
});

test('a user of whom one field always fails is known, and kept up to date', async () => {
  const user = { userId: 7, name: 'Ada', nextBestAction: DOWN };
  fakeApi(() => jsonResponse(sampleReply(USER, { user })));
  const { result } = renderHook(useFetchUser, { wrapper });
  await passTime(100);
  expect(result.current.userResponse?.user.name).toBe('Ada');

  user.name = 'Ada Lovelace';
  await act(() => fetchUser({ fetchPolicy: 'network-only' }));
  await passTime(100);
  expect(result.current).toMatchObject({ loading: false, userResponse: { user: { name: user.name } } });
  expect((await fetchUser({ fetchPolicy: 'cache-only' }))?.user.name).toBe(user.name);

  fakeApi(() => jsonResponse({}, { status: 500 }));
  await act(() => result.current.refetch());
  expect(result.current.userResponse?.user.name).toBe(user.name);
});

test('the holder of a session is signed in, until the server says otherwise', async () => {
  const { result } = renderHook(useIsSignedIn, { wrapper });
  const look = () => [isSignedIn(), result.current];
  expect(look()).toEqual([false, false]);

  // The sign-in is accepted, and then the server can't say who that is.
  const accepted = sampleAnswer(SIGN_IN_USER_V4_MUTATION, { signinUserV4: { __typename: 'AuthnSuccess' } });
  const headers = { 'x-quarvo-session': '{"quarvoat":"token"}' };
  fakeApi(() => jsonResponse({ data: accepted }, { headers }));
  const input = { email: 'ada@example.com', password: 'secret' };
  await act(() => send(SIGN_IN_USER_V4_MUTATION, { input }));
  fakeApi(() => jsonResponse({ errors: [{ message: 'Oops' }] }));
  await act(() => client.query({ query: USER, errorPolicy: 'all' }));
  expect(look()).toEqual([true, true]);

  const nobody = sampleAnswer(USER, { user: { loggedIn: false } });
  act(() => void client.writeQuery({ query: USER, data: nobody }));
  expect(look()).toEqual([false, false]);

  act(() => void client.cache.evict({ fieldName: 'user' }));
  expect(look()).toEqual([true, true]);
  act(endSession);
  expect(look()).toEqual([false, false]);
});
