import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { USER } from '@/graphql';
import { client } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { sampleAnswer } from '@test/sample-answers';

import { useFetchUser } from './index';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

async function openScreen() {
  const { result } = renderHook(() => useFetchUser(), { wrapper });
  await passTime(100);
  return result;
}

test('a screen that opens keeps its distance from a failure; a press does not', async () => {
  jest.useFakeTimers();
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
