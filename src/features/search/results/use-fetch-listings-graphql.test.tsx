import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { emptySearchResults } from '@/features/listing/model';
import { SEARCH_LISTINGS_QUERY, type ListingSearchInput } from '@/graphql';
import { client, renewShown } from '@/services/network';
import type { SearchParams } from '@/state/search-filters';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse, type ApiRequest } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import { isGeoNotFoundError } from './is-geo-not-found-error';
import { useFetchListingsGraphQL, type ListingSearch } from './use-fetch-listings-graphql';

type Options = Parameters<typeof useFetchListingsGraphQL>[0];

/** Places are numbers here: page 2 of place 7 holds the listings 721 and 722. */
const searchOf = (place: number, page = 1): SearchParams => ({
  page,
  filters: { section: 'for-sale', location: { identifier: String(place), value: '' } },
});

const failure = (code: string) =>
  jsonResponse({ data: { searchListings: null }, errors: [{ message: code, extensions: { code } }] });

let requests: ApiRequest[];
/** Answers in place of the server, by place and page: "7/2". And the one about top leads. */
let staged: Record<string, () => Promise<Response | void> | Response>;

beforeEach(async () => {
  await client.clearStore();
  staged = {};
  requests = fakeApi(async ({ variables }) => {
    if (Array.isArray(variables.listingIds)) {
      const data = { topLeadListingIds: [variables.listingIds[0], null] };
      return (await staged.leads?.()) ?? jsonResponse({ data });
    }
    const [, place, page] = /property\/(\d+).*pn=(\d+)/.exec((variables.input as ListingSearchInput).path)!;
    const regular = [1, 2].map((n) => ({ listingId: `${place}${page}${n}` }));
    const searchListings = {
      pagination: { pageNumber: Number(page) },
      listings: { regular, featured: [{ listingId: `${place}9` }], extended: [] },
    };
    const data = sampleAnswer(SEARCH_LISTINGS_QUERY, { searchListings });
    return (await staged[`${place}/${page}`]?.()) ?? jsonResponse({ data });
  });
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

async function open(initialProps: Options) {
  const hook = renderHook(useFetchListingsGraphQL, { initialProps, wrapper });
  const settled = () => waitFor(() => expect(hook.result.current.loading).toBe(false));
  await settled();

  async function loadNextPage() {
    await act(() => hook.result.current.loadNextPage());
    await settled();
  }
  async function change(options: Options) {
    await act(async () => hook.rerender(options));
    await settled();
  }
  return { ...hook, settled, loadNextPage, change };
}

const idsOf = ({ data }: ListingSearch) => data.listings.regular?.map(({ listingId }) => Number(listingId));

test('only another search, path or preference sends another request, and no return does', async () => {
  const { change } = await open({ queryParams: searchOf(1) });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  renewShown();
  await act(() => delay(10));
  await change({ queryParams: searchOf(1) });
  await change({ queryParams: searchOf(1, 3) });
  await change({ queryParams: searchOf(1), locationSearch: true });
  await change({ queryParams: searchOf(1), locationSearch: true, searchKey: 'next' });

  const path = '/for-sale/property/1/?pn=1';
  const typed = { input: { path, preferences: { locationSearch: true } } };
  expect(requests.map(({ variables }) => variables)).toEqual([
    { input: { path, preferences: {} } },
    typed,
    typed,
  ]);
});

const HOUR = 3_600_000;

/** Leaves the app, and comes back after some hours. */
async function stayAway(hours: number) {
  const tell = (state: AppStateStatus) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
  await act(async () => tell('background'));
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * HOUR);
  await act(async () => tell('active'));
}

test('a list that nobody has seen for long is asked for anew, from its first page', async () => {
  jest.mocked(AppState.addEventListener).mockClear();
  const { result, settled, loadNextPage } = await open({ queryParams: searchOf(1) });
  await loadNextPage();
  for (const hours of [3, 3]) await stayAway(hours);
  expect(requests).toHaveLength(2);

  let arrive = () => {};
  staged['1/1'] = () => new Promise((resolve) => (arrive = resolve));
  await stayAway(5);
  expect(result.current).toMatchObject({ isRenewing: true, loading: true, renewals: 0 });
  arrive();
  await settled();
  expect(result.current).toMatchObject({ isRenewing: false, renewals: 1 });
  expect(idsOf(result.current)).toEqual([111, 112]);
  expect(requests).toHaveLength(3);
});

test('a list that could not be renewed stays, goes on, and is asked for anew at the next return that is no mere look at a home', async () => {
  jest.mocked(AppState.addEventListener).mockClear();
  const { result, settled, loadNextPage } = await open({ queryParams: searchOf(1) });
  staged['1/1'] = () => failure('INTERNAL_SERVER_ERROR');
  await stayAway(5);
  await settled();
  expect(result.current).toMatchObject({ error: undefined, isRenewing: false, renewals: 0 });

  await loadNextPage();
  renewShown();
  await act(() => delay(10));
  expect(idsOf(result.current)).toEqual([111, 112, 121, 122]);
  expect(requests).toHaveLength(3);

  staged = {};
  await stayAway(0.1);
  expect(requests).toHaveLength(3);
  await stayAway(0.2);
  await settled();
  expect(result.current.renewals).toBe(1);
  expect(idsOf(result.current)).toEqual([111, 112]);
});

test('the list stays while a further page loads, which is added, and the earlier listings stay the same objects', async () => {
  const { result, settled } = await open({ queryParams: searchOf(1), locationSearch: true });
  const first = result.current.data.listings.regular![0];
  let arrive = () => {};
  staged['1/2'] = () => new Promise((resolve) => (arrive = resolve));

  let page = Promise.resolve();
  await act(async () => void (page = result.current.loadNextPage()));
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(result.current.loading).toBe(false);
  expect(idsOf(result.current)).toEqual([111, 112]);

  await act(() => {
    arrive();
    return page;
  });
  await settled();
  expect(idsOf(result.current)).toEqual([111, 112, 121, 122]);
  expect(result.current.data.listings.regular![0]).toBe(first);
  expect(requests[1]?.variables.input).toMatchObject({ preferences: { locationSearch: true } });
});

test('a failed further page rejects, keeps the list and can be asked for again', async () => {
  const { result, settled, loadNextPage } = await open({ queryParams: searchOf(1) });
  staged['1/2'] = () => failure('INTERNAL_SERVER_ERROR');
  await act(() => expect(result.current.loadNextPage()).rejects.toThrow('INTERNAL_SERVER_ERROR'));
  await settled();

  expect(idsOf(result.current)).toEqual([111, 112]);
  expect(result.current.error).toBeUndefined();

  staged = {};
  await loadNextPage();
  expect(idsOf(result.current)).toHaveLength(4);
});

const retry = ({ refetchResults }: ListingSearch) => refetchResults();
const comeBack = async () => renewShown();

test.each([
  ['an unknown place', () => failure('GEO_NOT_FOUND'), true, retry],
  ['a server error', () => failure('INTERNAL_SERVER_ERROR'), false, retry],
  ['no network', () => Promise.reject(new TypeError('Network request failed')), false, comeBack],
])('%s empties the answer until a repeat succeeds', async (_name, answer, isGeoNotFound, repeat) => {
  staged['1/1'] = answer;
  const { result, settled } = await open({ queryParams: searchOf(1), results: { ...emptySearchResults } });

  expect(result.current.data).toBe(emptySearchResults);
  expect(isGeoNotFoundError(result.current.error)).toBe(isGeoNotFound);

  staged = {};
  await act(() => repeat(result.current));
  await waitFor(() => expect(result.current.error).toBeUndefined());
  await settled();
  expect(idsOf(result.current)).toEqual([111, 112]);
});

test.each(['before', 'after'])(
  'a page of an old search that comes %s the new answer is nothing to it',
  async (time) => {
    const { result, rerender, settled } = await open({ queryParams: searchOf(1) });
    const arrivals: Record<string, () => void> = {};
    for (const page of ['1/2', '2/1'])
      staged[page] = () => new Promise((resolve) => (arrivals[page] = resolve));
    let latePage = Promise.resolve();
    await act(async () => void (latePage = result.current.loadNextPage()));
    await act(async () => rerender({ queryParams: searchOf(2) }));
    await waitFor(() => expect(Object.keys(arrivals)).toHaveLength(2));

    async function takeLatePage() {
      await act(async () => {
        arrivals['1/2']!();
        await latePage;
        // What the client throws on its own comes in the next turn.
        await delay(0);
      });
    }
    if (time === 'before') {
      await takeLatePage();
      expect(result.current).toMatchObject({ loading: true, error: undefined });
    }
    arrivals['2/1']!();
    await settled();
    if (time === 'after') await takeLatePage();

    expect(idsOf(result.current)).toEqual([211, 212]);
    expect(result.current).toMatchObject({ loading: false, error: undefined });
  },
);

test('two screens with the same search each page on their own', async () => {
  const below = await open({ queryParams: searchOf(1) });
  await below.loadNextPage();

  const above = await open({ queryParams: searchOf(1) });
  expect(idsOf(above.result.current)).toHaveLength(2);
  above.unmount();
  await below.loadNextPage();

  expect(idsOf(below.result.current)).toHaveLength(6);
});

test('top leads are asked for once for each listing, and forgotten with their search', async () => {
  const { result, loadNextPage, change } = await open({ queryParams: searchOf(1), fetchInsights: true });
  await loadNextPage();
  await waitFor(() => expect(result.current.topLeadListingIds).toEqual([111, 121]));

  await change({ queryParams: searchOf(2), fetchInsights: true });
  await waitFor(() => expect(result.current.topLeadListingIds).toEqual([211]));

  expect(requests.flatMap(({ variables }) => variables.listingIds ?? [])).toEqual([
    111, 112, 121, 122, 211, 212,
  ]);
});

test('top leads that could not be loaded are asked for again with the next page', async () => {
  staged.leads = () => failure('INTERNAL_SERVER_ERROR');
  const { result, loadNextPage } = await open({ queryParams: searchOf(1), fetchInsights: true });
  staged = {};
  await loadNextPage();
  await waitFor(() => expect(result.current.topLeadListingIds).toEqual([111]));
});
