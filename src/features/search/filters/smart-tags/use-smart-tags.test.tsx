/*
 * Checks when useSmartTags keeps its stored list and when it asks the server for a new one. The
 * clock is fixed and the API is faked, so the age of the list alone decides whether a request goes
 * out.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { SearchType } from '@/config';
import { initialState } from '@/state/search';
import { createAppStore } from '@/state/store';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse, type ApiRequest } from '@test/fake-api';

import { SIX_HOURS_MS, useSmartTags } from './use-smart-tags';

const NOW = 1_800_000_000_000;
const OLD = { key: 'loft', name: 'Loft', active: true };
const NEW = { key: 'pool', name: 'Pool', active: true };
/**
 * Loft comes back inactive, so a renewed list shows just the pool tag.
 */
const answer = () => jsonResponse({ data: { supportedSmartTags: [NEW, { ...OLD, active: false }] } });
let requests: ApiRequest[];

function renderWithAge(age: number, section?: SearchType) {
  const store = createAppStore({
    search: { ...initialState, smartTags: [OLD], smartTagsTimestamp: NOW - age },
  });
  // Each call mounts the hook anew on the same store, as a second screen would.
  const openScreen = () =>
    renderHook(() => useSmartTags(section).activeSmartTags, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  return { ...openScreen(), store, openScreen };
}

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  requests = fakeApi(answer);
});

afterEach(() => jest.restoreAllMocks());

// The limit itself is not past: expiry needs an age above 21,600,000 ms, and the next test adds
// one millisecond to reach it.
test('a list of exactly six hours is still used', () => {
  expect(renderWithAge(SIX_HOURS_MS).result.current).toEqual([OLD]);
  expect(requests).toEqual([]);
});

test('an older one is emptied, then replaced by the active tags of the answer', async () => {
  const { result } = renderWithAge(SIX_HOURS_MS + 1);
  expect(result.current).toEqual([]);
  await waitFor(() => expect(result.current).toEqual([NEW]));
  expect(requests).toHaveLength(1);
});

test('a list that could not be loaded is asked for again by the next screen', async () => {
  const failed = fakeApi(() => jsonResponse({}, { status: 500 }));
  const { openScreen, unmount } = renderWithAge(SIX_HOURS_MS + 1);
  await waitFor(() => expect(failed).toHaveLength(1));
  // Lets the failed request settle before the screen goes away.
  await act(() => delay(0));
  unmount();

  // From here the server answers, and the new mount has to send its own request to get the list.
  fakeApi(answer);
  const { result } = openScreen();
  await waitFor(() => expect(result.current).toEqual([NEW]));
});

// The seeded timestamp belongs to the sale list, so its age of 0 does not hold back the rent
// request, and the sale list must come through unchanged.
test('homes to rent have a list of their own', async () => {
  const { result, store } = renderWithAge(0, 'to-rent');
  await waitFor(() => expect(result.current).toEqual([NEW]));
  expect(requests[0]?.variables).toEqual({ input: { category: 'residential', section: 'to-rent' } });
  expect(store.getState().search.smartTags).toEqual([OLD]);
});
