import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { parse } from 'graphql';
import type { ReactNode } from 'react';
import Toast from 'react-native-toast-message';

import { ALL_HIDDEN_LISTING_IDS, USER } from '@/graphql';
import { client, endSession, readBack } from '@/services/network';
import { searchStorage } from '@/storage';
import { logger } from '@/utils/logger';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { sampleAnswer } from '@test/sample-answers';

import { useListings } from './listings-context';
import { ListingsProvider } from './listings-provider';

const showToast = jest.spyOn(Toast, 'show');

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>
    <ListingsProvider>{children}</ListingsProvider>
  </ApolloProvider>
);

const setLoggedIn = (loggedIn: boolean) =>
  client.writeQuery({ query: USER, data: sampleAnswer(USER, { user: { loggedIn } }) });

const isLoggedIn = () => client.readQuery({ query: USER })?.user.loggedIn ?? false;

/** A server on which listing 9 is hidden, and which refuses the first `refusals` changes. */
async function start({ refusals = 0, listDelay = 0, loggedIn = true, hasList = true } = {}) {
  const stored = new Set(['9']);
  const sent: string[] = [];
  fakeApi(async ({ operationName, query, variables }) => {
    if (operationName === 'AllHiddenListingIds') {
      if (!hasList) return jsonResponse({ data: { allHiddenListingIds: null } });
      const allHiddenListingIds = isLoggedIn()
        ? { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds: [...stored] }
        : { __typename: 'HiddenListingError', errorCode: 'UNAUTHORIZED' };
      await new Promise((resolve) => setTimeout(resolve, listDelay));
      return jsonResponse({ data: { allHiddenListingIds } });
    }
    if (operationName.startsWith('fetchUser'))
      return jsonResponse({
        data: sampleAnswer(parse(query), { user: { loggedIn: isLoggedIn() } }, variables),
      });
    const field = operationName === 'HideListing' ? 'hideListing' : 'unhideListing';
    const [listingId, ...reason] = Object.values(variables.input ?? variables) as string[];
    sent.push([field, listingId, ...reason].join(' '));
    if (sent.length <= refusals) {
      const refusal = { __typename: 'HiddenListingError', errorCode: 'INTERNAL_ERROR' };
      return jsonResponse({ data: { [field]: refusal } });
    }
    if (field === 'hideListing') stored.add(listingId!);
    else stored.delete(listingId!);
    return jsonResponse({ data: { [field]: { __typename: 'HideListingSuccess', listingId } } });
  });

  setLoggedIn(loggedIn);
  const { result, unmount } = renderHook(useListings, { wrapper });
  await passTime(10);
  const hidden = () => ['1', '2', '9'].filter(result.current.isListingHidden);
  return { ...result.current, stored, sent, hidden, unmount };
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(logger, 'error').mockClear().mockImplementation();
  showToast.mockClear();
  endSession();
  await client.clearStore();
  searchStorage.clearAll();
});

// The first test, because this happens once a run.
test('moves the list of an earlier version to the server, and leaves what it refuses to the next start', async () => {
  searchStorage.set('hidden_listings', '[{"id":"1","reason":"it_is_overpriced"},{"id":"2","reason":"meh"}]');
  const { hidden, sent, unmount } = await start({ refusals: 1 });
  await passTime(100);
  expect(sent).toEqual(['hideListing 1 it_is_overpriced', 'hideListing 2']);
  expect(hidden()).toEqual(['2', '9']);
  expect(searchStorage.getString('hidden_listings')).toBe('[{"id":"1","reason":"it_is_overpriced"}]');

  unmount();
  const { sent: sentLater } = await start();
  await passTime(100);
  expect(sentLater).toEqual([]);
});

test('hides at once, and takes it back with a message after the third refusal', async () => {
  const { hideListing, hidden, sent } = await start({ refusals: 3 });
  act(() => hideListing('1'));
  await passTime(900);
  expect(hidden()).toEqual(['1', '9']);

  await passTime(200);
  expect(sent).toHaveLength(3);
  expect(hidden()).toEqual(['9']);
  expect(logger.error).toHaveBeenCalledTimes(1);
  const failure = { text1: 'Something went wrong', text2: 'We couldn’t hide that home.' };
  expect(showToast.mock.calls).toEqual([[expect.objectContaining(failure)]]);
});

test('a hide that times out is not repeated: the user has waited long enough', async () => {
  const { hideListing, hidden } = await start();
  const requests = fakeApi(({ operationName }) =>
    operationName === 'HideListing' ? new Promise(() => {}) : jsonResponse({}, { status: 500 }),
  );
  act(() => hideListing('1'));
  await passTime(18_000);
  expect(requests.filter(({ operationName }) => operationName === 'HideListing')).toHaveLength(1);
  expect([hidden(), showToast.mock.calls.length]).toEqual([['9'], 1]);
});

test('a hide whose answers alone were lost is no failure', async () => {
  const { hideListing, hidden, stored } = await start({ refusals: 3, listDelay: 50 });
  stored.add('1');
  act(() => hideListing('1'));
  await passTime(2000);
  expect(hidden()).toEqual(['1', '9']);
  expect(showToast).not.toHaveBeenCalled();
});

test('a reason that is accepted after a failed hide hides the listing, without a second message', async () => {
  const { hideListing, setHideReason, hidden } = await start({ refusals: 3 });
  act(() => hideListing('1'));
  await passTime(1100);
  act(() => setHideReason('1', 'it_is_overpriced'));
  await passTime(100);

  expect(hidden()).toEqual(['1', '9']);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('brings back the listing and its reason when an unhide fails', async () => {
  const { setHideReason, unhideListing, getHideReason, hidden } = await start({ refusals: 6 });
  act(() => setHideReason('9', 'it_is_overpriced'));
  await passTime(1100);
  act(() => unhideListing('9'));
  expect(getHideReason('9')).toBeUndefined();
  await passTime(1100);

  expect(hidden()).toEqual(['9']);
  expect(getHideReason('9')).toBe('it_is_overpriced');
});

test.each([1, 3])('lets the last choice win when the first meets %d refusals', async (refusals) => {
  const { hideListing, unhideListing, hidden, sent } = await start({ refusals });
  act(() => hideListing('1'));
  await passTime(100);
  act(() => unhideListing('1'));
  await passTime(3000);

  expect(sent.at(-1)).toBe('unhideListing 1');
  expect(showToast).not.toHaveBeenCalled();
  expect(hidden()).toEqual(['9']);
});

test('follows what other devices have changed, with the next answer of the server', async () => {
  const { hideListing, unhideListing, stored, hidden } = await start();
  act(() => hideListing('1'));
  act(() => unhideListing('9'));
  await passTime(100);
  expect(hidden()).toEqual(['1']);

  stored.delete('1');
  stored.add('9');
  void readBack({ query: ALL_HIDDEN_LISTING_IDS });
  await passTime(100);
  expect(hidden()).toEqual(['9']);
});

test('starts although the server gives no list', async () => {
  const { hideListing, hidden } = await start({ hasList: false });
  act(() => hideListing('1'));
  await passTime(100);
  expect(hidden()).toEqual(['1']);
});

test('keeps what the user changed while the list was on its way', async () => {
  const { hideListing, unhideListing, hidden } = await start({ listDelay: 1000 });
  act(() => hideListing('1'));
  act(() => unhideListing('9'));
  await passTime(2000);

  expect(hidden()).toEqual(['1']);
});

test('sends nothing while signed out, and sends a hide that directly follows the sign-in', async () => {
  const { hideListing, hidden, sent } = await start({ loggedIn: false });
  act(() => hideListing('1'));
  act(() => {
    setLoggedIn(true);
    hideListing('2');
  });
  await passTime(100);
  await passTime(100);

  expect(sent).toEqual(['hideListing 2']);
  expect(hidden()).toEqual(['2', '9']);
});

test('writes nothing more after a sign-out', async () => {
  const { unhideListing, hidden, sent } = await start({ refusals: 3 });
  act(() => unhideListing('9'));
  await passTime(100);
  act(() => {
    endSession();
    client.onResetStore(async () => setLoggedIn(false));
    void client.resetStore();
  });
  await passTime(3000);

  expect(sent).toHaveLength(1);
  expect(hidden()).toEqual([]);
});

test('the home that was hidden last stands first among the hidden ones', async () => {
  const { hideListing } = await start();
  act(() => hideListing('1'));
  await passTime(100);
  expect(client.readQuery({ query: ALL_HIDDEN_LISTING_IDS })).toMatchObject({
    allHiddenListingIds: { hiddenListingIds: ['1', '9'] },
  });
});

test('the next user does not see why the last one has hidden a home', async () => {
  const { setHideReason, getHideReason } = await start();
  act(() => setHideReason('9', 'it_is_overpriced'));
  await passTime(100);
  expect(getHideReason('9')).toBe('it_is_overpriced');

  act(endSession);
  expect(getHideReason('9')).toBeUndefined();
});

test('an unhide that fails after its hide was stored hides the home again, and says so', async () => {
  const { hideListing, unhideListing, hidden } = await start();
  act(() => hideListing('1'));
  act(() => unhideListing('1'));
  fakeApi(async ({ operationName, variables }) => {
    if (operationName !== 'HideListing') return jsonResponse({}, { status: 500 });
    const listingId = (Object.values(variables.input ?? variables) as string[])[0];
    return jsonResponse({ data: { hideListing: { __typename: 'HideListingSuccess', listingId } } });
  });
  await passTime(5000);
  expect(hidden()).toEqual(['1', '9']);
  const failure = expect.objectContaining({ text2: 'We couldn’t unhide that home.' });
  expect(showToast.mock.calls).toEqual([[failure]]);
});
