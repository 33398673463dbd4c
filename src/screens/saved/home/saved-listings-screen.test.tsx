import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { signOut } from '@/features/account/sign-out';
import { saveContactedListing } from '@/features/listing/model';
import { GET_USER_LOGGED_IN_WITH_FAVOURITES as query, SAVED_LISTINGS_SUMMARIES_QUERY } from '@/graphql';
import { openInTabs, SCREEN } from '@/navigation';
import { fetchUser, fetchUserWithLists } from '@/services/current-user';
import { refetchQuery, client } from '@/services/network';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';
import { DOWN, sampleAnswer } from '@test/sample-answers';

const SUMMARIES = 'getSavedListingsSummaries';

const summariesOf = (ids: string[]) => ({
  savedListingSummaries: {
    __typename: 'SavedListingSummariesSuccess',
    savedListingSummaries: ids.map((listingId) => ({
      listingId,
      lifeCycleStatus: listingId === '1' ? 'for_sale' : 'to_rent',
      publicationStatus: listingId === '2' ? 'Expired' : 'Live',
    })),
  },
});

async function openTab(
  ids: string[],
  given: RenderOptions['answers'] = {},
  start: typeof SCREEN.SAVED | typeof SCREEN.SEARCH_HOME = SCREEN.SAVED,
) {
  const server = { ids, user: { userId: 7 } };
  const answers: RenderOptions['answers'] = {
    fetchUserLoggedInWithFavourites: () => ({ favourites: { listings: server.ids } }),
    [SUMMARIES]: () => summariesOf(server.ids),
    // The second home is off the market, and comes only where such homes are asked for.
    getListing: ({ listingId, include }) => ({
      listing:
        listingId === 2 && String(include) !== 'EXPIRED' ? null : { listingId, title: `Home ${listingId}` },
    }),
    ...given,
  };
  const app = await renderScreen(start, undefined, { user: server.user, answers });
  return { ...app, server, answers };
}

/** In any order: the list recycles its rows, so the tree's is not the screen's. */
const shows = (...titles: string[]) =>
  waitFor(() =>
    expect(
      screen
        .queryAllByText(/^Home \d/)
        .map(({ props }) => props.children)
        .sort(),
    ).toEqual(titles.sort()),
  );

async function leaveAndReturn() {
  await act(async () => openInTabs(SCREEN.ACCOUNT));
  await act(async () => openInTabs(SCREEN.SAVED));
}

test('signed out it welcomes, and asks for nothing', async () => {
  const { sent } = await renderScreen(SCREEN.SAVED, undefined);
  await screen.findByText('Save your favourites');
  expect(screen.getByText("Want to know your home's value?")).toBeOnTheScreen();
  expect(sent(SUMMARIES)).toEqual([]);
});

test('a filter narrows the list until it is pressed again, and is no new showing of its prompt', async () => {
  const { events } = await openTab(['1', '2']);
  await shows('Home 1', 'Home 2');
  expect(screen.getAllByText('Get an instant valuation')).toHaveLength(1);

  fireEvent.press(screen.getByText('Available'));
  await shows('Home 1');
  fireEvent.press(screen.getByText('Unavailable'));
  await shows('Home 2');
  fireEvent.press(screen.getByText('All'));
  await shows('Home 1', 'Home 2');

  fireEvent.press(screen.getByText('To rent'));
  await shows('Home 2');
  fireEvent.press(screen.getByText('Contacted'));
  await screen.findByText('Nothing to see here');
  fireEvent.press(screen.getByText('Contacted'));
  await shows('Home 2');

  // Its agent is called from another tab, while this one stays open.
  fireEvent.press(screen.getByText('Contacted'));
  await screen.findByText('Nothing to see here');
  act(() => saveContactedListing('2'));
  await shows('Home 2');
  fireEvent.press(screen.getByText('All'));
  await shows('Home 1', 'Home 2');
  expect(events('Module Shown')).toMatchObject([{ event_label: 'inline_widget' }]);
});

test('only a new favourite loads the list again', async () => {
  const { server, sent } = await openTab(['1', '2']);
  await shows('Home 1', 'Home 2');

  server.ids = ['2'];
  await act(() => refetchQuery({ query }));
  await leaveAndReturn();
  expect(sent(SUMMARIES)).toHaveLength(1);

  await act(async () => openInTabs(SCREEN.ACCOUNT));
  server.ids = ['3', '2'];
  await act(() => refetchQuery({ query }));
  await act(() => delay(100));
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await act(async () => openInTabs(SCREEN.SAVED));
  await shows('Home 3', 'Home 2');
  expect(sent(SUMMARIES)).toHaveLength(2);

  // If this one arrives while the old list is still being loaded, that is loaded once more. So nothing is counted here.
  server.ids = ['4', '3', '2'];
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await leaveAndReturn();
  await shows('Home 4', 'Home 3', 'Home 2');
});

test('finds the saved homes also where the server sends their ids as numbers', async () => {
  const data = sampleAnswer(SAVED_LISTINGS_SUMMARIES_QUERY, summariesOf(['1']));
  const text = JSON.stringify({ data }).replace('"listingId":"1"', '"listingId":1');
  await openTab(['1'], { [SUMMARIES]: () => jsonResponse(JSON.parse(text)) });
  await shows('Home 1');
});

test('a listing saved while the list loads is not missed', async () => {
  let arrive = () => {};
  const early = new Promise<object>((resolve) => (arrive = () => resolve(summariesOf(['1']))));
  const { server, answers, sent } = await openTab(['1'], { [SUMMARIES]: () => early });
  await waitFor(() => expect(sent(SUMMARIES)).toHaveLength(1));

  server.ids = ['2', '1'];
  answers[SUMMARIES] = summariesOf(server.ids);
  await act(() => refetchQuery({ query }));
  arrive();
  await shows('Home 2', 'Home 1');
});

test.each([
  [SUMMARIES, FAILS, ['1'], 'Home 1'],
  [SUMMARIES, { savedListingSummaries: { __typename: 'SavedListingSummariesFail' } }, ['1'], 'Home 1'],
  ['fetchUserLoggedInWithFavourites', FAILS, [], 'Save your favourites'],
  ['getListing', FAILS, ['1'], 'Home 1'],
  ['getListing', { listing: DOWN }, ['1'], 'Home 1'],
  ['fetchUser', FAILS, ['1'], 'Home 1'],
])('recovers from a failed %s (%#)', async (operation, failure, ids, text) => {
  const { answers } = await openTab(ids, { [operation]: failure });
  const retry = await screen.findByText('Try again');

  answers[SUMMARIES] = summariesOf(ids);
  answers.fetchUserLoggedInWithFavourites = { favourites: { listings: ids } };
  answers.getListing = { listing: { listingId: '1', title: 'Home 1' } };
  delete answers.fetchUser;
  fireEvent.press(retry);
  await screen.findByText(text);
});

test('a home of which a part has failed shows the rest', async () => {
  await openTab(['1'], { getListing: { listing: { listingId: '1', title: 'Home 1', viewCount: DOWN } } });
  await shows('Home 1');
});

test('a home that is saved but could not be loaded is told of beside the others', async () => {
  const { server, answers } = await openTab(['1']);
  await shows('Home 1');
  expect(screen.queryByText('Try again')).toBeNull();

  answers[SUMMARIES] = FAILS;
  server.ids = ['3', '1'];
  await act(() => refetchQuery({ query }));
  const retry = await screen.findByText('Try again');
  await shows('Home 1');

  answers[SUMMARIES] = summariesOf(server.ids);
  fireEvent.press(retry);
  await shows('Home 3', 'Home 1');
  expect(screen.queryByText('Try again')).toBeNull();
});

test.each([
  ['the home feed had heard of none', SCREEN.SEARCH_HOME, []],
  ['all others had been un-saved', SCREEN.SAVED, ['1']],
])('a home saved after %s is never taken for none', async (_, start, ids) => {
  const { server, answers } = await openTab(ids, {}, start);
  await act(() => delay(200));
  await act(async () => openInTabs(SCREEN.ACCOUNT));
  server.ids = [];
  await act(() => refetchQuery({ query }));
  let arrive = () => {};
  answers[SUMMARIES] = () =>
    new Promise<object>((resolve) => (arrive = () => resolve(jsonResponse({}, { status: 500 }))));
  server.ids = ['3'];
  await act(() => refetchQuery({ query }));

  await act(async () => openInTabs(SCREEN.SAVED));
  await screen.findByLabelText('Loading saved listings');
  await act(async () => arrive());
  const retry = await screen.findByText('Try again');
  answers[SUMMARIES] = summariesOf(server.ids);
  fireEvent.press(retry);
  await shows('Home 3');
});

test('a saved home that the server lists no more is none, once it has said so', async () => {
  const { answers, server, sent } = await openTab(['1', '9'], { [SUMMARIES]: summariesOf(['1']) });
  await shows('Home 1');

  answers[SUMMARIES] = FAILS;
  await leaveAndReturn();
  await act(() => delay(100));
  expect(screen.queryByText('Try again')).toBeNull();
  expect(sent(SUMMARIES)).toHaveLength(2);
  answers[SUMMARIES] = summariesOf(['1']);
  server.ids = ['9'];
  await act(() => refetchQuery({ query }));
  await screen.findByText('Save your favourites');

  answers[SUMMARIES] = { savedListingSummaries: { __typename: 'SavedListingSummariesFail' } };
  server.ids = ['8'];
  await act(() => refetchQuery({ query }));
  const retry = await screen.findByText('Try again');
  answers[SUMMARIES] = summariesOf([]);
  fireEvent.press(retry);
  await screen.findByText('Save your favourites');
});

test('shows the next user nothing of the last', async () => {
  const { server, answers } = await openTab(['1', '2']);
  await shows('Home 1', 'Home 2');
  fireEvent.press(screen.getByText('For sale'));

  server.user.userId = 8;
  server.ids = ['2'];
  answers[SUMMARIES] = summariesOf(['2']);
  await act(() => client.resetStore());
  await act(() => fetchUser({ fetchPolicy: 'network-only' }));
  await shows('Home 2');
});

test.each([
  ['saved homes', DOWN],
  ['list of them', { listings: DOWN }],
])('a sign-in whose answer lacks the %s takes none away', async (_name, favourites) => {
  const { answers } = await openTab(['1']);
  await shows('Home 1');
  Object.assign(answers, {
    fetchUserWithLists: { favourites },
    fetchUserLoggedInWithFavourites: { favourites },
  });
  await act(() => fetchUserWithLists().then(() => delay(100)));
  expect(screen.getByText('Home 1')).toBeOnTheScreen();
  expect(client.readQuery({ query })?.favourites?.listings).toEqual(['1']);
});

test('half an answer to the home feed is not taken for no saved homes', async () => {
  const half = { __typename: 'SavedListingSummariesSuccess', savedListingSummaries: DOWN };
  await openTab(['1'], { [SUMMARIES]: { savedListingSummaries: half } });
  await screen.findByText('Try again');
  await act(() => refetchQuery({ query: SAVED_LISTINGS_SUMMARIES_QUERY, errorPolicy: 'all' }));
  await act(() => delay(100));
  expect(screen.getByText('Try again')).toBeOnTheScreen();
});

test('welcomes after a sign-out that could not reach the server', async () => {
  const { answers } = await openTab(['1']);
  await shows('Home 1');

  Object.assign(answers, { fetchUser: FAILS, fetchUserLoggedInWithFavourites: FAILS });
  await act(() => signOut());
  await screen.findByText('Save your favourites');
});
