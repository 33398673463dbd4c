import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { emptySearchResults } from '@/features/listing/model';
import { SEARCH_LISTINGS_QUERY, type ListingSearchInput } from '@/graphql';
import { client } from '@/services/network';
import type { SearchParams } from '@/state/search-filters';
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
/** Answers in place of the server, by place and page: "7/2". */
let staged: Record<string, () => Promise<Response | void> | Response>;

beforeEach(async () => {
  await client.clearStore();
  staged = {};
  requests = fakeApi(async ({ variables }) => {
    if (Array.isArray(variables.listingIds)) {
      return jsonResponse({ data: { topLeadListingIds: [variables.listingIds[0], null] } });
    }
    const [, place, page] = /property\/(\d+).*pn=(\d+)/.exec((variables.input as ListingSearchInput).path)!;
    const regular = [1, 2].map((n) => ({ listingId: `${place}${page}${n}` }));
    const searchListings = {
      pagination: { pageNumber: Number(page) },
      listings: { regular, featured: [], extended: [] },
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

  async function fetchPage(place: number, page: number) {
    await act(async () => {
      await hook.result.current.fetchSearchResults(searchOf(place, page));
      // The client tells its watchers of a changed cache one turn later.
      await new Promise((resolve) => setTimeout(resolve));
    });
    await settled();
  }
  async function change(options: Options) {
    await act(async () => hook.rerender(options));
    await settled();
  }
  return { ...hook, settled, fetchPage, change };
}

const idsOf = ({ data }: ListingSearch) => data.listings.regular?.map(({ listingId }) => Number(listingId));
const cachedSearches = () => JSON.stringify(client.extract()).match(/"searchListings:/g)?.length ?? 0;

test('only another search or preference sends another request', async () => {
  const { change } = await open({ queryParams: searchOf(1) });
  await change({ queryParams: searchOf(1) });
  await change({ queryParams: searchOf(1, 3) });
  await change({ queryParams: searchOf(1), locationSearch: true });

  expect(requests.map(({ variables }) => variables.input)).toEqual([
    { path: '/for-sale/property/1/?pn=1', preferences: {} },
    { path: '/for-sale/property/1/?pn=1', preferences: { locationSearch: true } },
  ]);
});

test('a further page is added, and the earlier listings stay the same objects', async () => {
  const { result, fetchPage } = await open({ queryParams: searchOf(1) });
  const first = result.current.data.listings.regular![0];

  await fetchPage(1, 2);

  expect(idsOf(result.current)).toEqual([111, 112, 121, 122]);
  expect(result.current.data.listings.regular![0]).toBe(first);
});

test('the list stays while a further page loads, also after an earlier search was dropped', async () => {
  const { result, change } = await open({ queryParams: searchOf(1) });
  await change({ queryParams: searchOf(2) });

  let arrive = () => {};
  staged['2/2'] = () => new Promise((resolve) => (arrive = resolve));
  let page = Promise.resolve();
  await act(async () => void (page = result.current.fetchSearchResults(searchOf(2, 2))));
  const whileLoading = result.current;
  await waitFor(() => expect(requests).toHaveLength(3));
  await act(() => {
    arrive();
    return page;
  });
  await waitFor(() => expect(idsOf(result.current)).toHaveLength(4));

  expect(whileLoading.loading).toBe(true);
  expect(idsOf(whileLoading)).toEqual([211, 212]);
});

test('a failed further page keeps the list and can be asked for again', async () => {
  const { result, fetchPage } = await open({ queryParams: searchOf(1) });
  staged['1/2'] = () => failure('INTERNAL_SERVER_ERROR');
  await fetchPage(1, 2);

  expect(idsOf(result.current)).toEqual([111, 112]);
  expect(result.current).toMatchObject({ error: undefined, hasPageFailed: true });

  staged = {};
  await fetchPage(1, 2);

  expect(idsOf(result.current)).toHaveLength(4);
  expect(result.current.hasPageFailed).toBe(false);
});

test.each([
  ['an unknown place', () => failure('GEO_NOT_FOUND'), true],
  ['a server error', () => failure('INTERNAL_SERVER_ERROR'), false],
  ['no network', () => Promise.reject(new TypeError('Network request failed')), false],
])('%s empties the answer until a repeat succeeds', async (_name, answer, isGeoNotFound) => {
  staged['1/1'] = answer;
  const { result, settled } = await open({ queryParams: searchOf(1), results: { ...emptySearchResults } });

  expect(result.current.data).toBe(emptySearchResults);
  expect(isGeoNotFoundError(result.current.error)).toBe(isGeoNotFound);

  staged = {};
  await act(() => result.current.refetchResults());
  await settled();

  expect(result.current.error).toBeUndefined();
  expect(idsOf(result.current)).toEqual([111, 112]);
});

test('a late page of an old search does not touch the new one', async () => {
  const { result, change } = await open({ queryParams: searchOf(1) });
  let arrive = () => {};
  staged['1/2'] = () => new Promise((resolve) => (arrive = resolve));
  let latePage = Promise.resolve();
  await act(async () => void (latePage = result.current.fetchSearchResults(searchOf(1, 2))));

  await change({ queryParams: searchOf(2) });
  await act(() => {
    arrive();
    return latePage;
  });

  expect(idsOf(result.current)).toEqual([211, 212]);
  expect(result.current).toMatchObject({ loading: false, hasPageFailed: false });
});

test('a skipped search sends nothing until a first page is asked for by hand', async () => {
  const { result, fetchPage } = await open({ queryParams: searchOf(1), skip: true });
  expect(requests).toEqual([]);

  await fetchPage(2, 1);

  expect(idsOf(result.current)).toEqual([211, 212]);
});

test('a second screen with the same search leaves the pages of the first alone', async () => {
  const below = await open({ queryParams: searchOf(1) });
  await below.fetchPage(1, 2);

  const above = await open({ queryParams: searchOf(1) });
  above.unmount();
  await below.fetchPage(1, 3);

  expect(idsOf(below.result.current)).toHaveLength(6);
});

test('the cache holds only the searches that are shown', async () => {
  const { change, unmount } = await open({ queryParams: searchOf(1) });
  for (let place = 2; place <= 10; place++) await change({ queryParams: searchOf(place) });
  expect(cachedSearches()).toBe(1);

  unmount();
  expect(cachedSearches()).toBe(0);
});

test('top leads are asked for once for each listing, and forgotten with their search', async () => {
  const { result, fetchPage, change } = await open({ queryParams: searchOf(1), fetchInsights: true });
  await fetchPage(1, 2);
  await waitFor(() => expect(result.current.topLeadListingIds).toEqual([111, 121]));

  await change({ queryParams: searchOf(2), fetchInsights: true });
  await waitFor(() => expect(result.current.topLeadListingIds).toEqual([211]));

  expect(requests.flatMap(({ variables }) => variables.listingIds ?? [])).toEqual([
    111, 112, 121, 122, 211, 212,
  ]);
});
