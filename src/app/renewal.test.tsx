import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { GET_USER_LOGGED_IN_WITH_FAVOURITES, SAVED_LISTINGS_SUMMARIES_QUERY } from '@/graphql';
import { openInTabs, SCREEN } from '@/navigation';
import { refetchQuery, client, inTurn } from '@/services/network';
import { passTime } from '@test/pass-time';
import { setInternetReachable } from '@test/reachability';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

const RETURN = ['fetchUserLoggedInWithFavourites', 'AllHiddenListingIds'];
const HOME_LIST = 'housePricesTrackedProperties';
const listeners = new Set<(state: AppStateStatus) => void>();

async function comeBack(ms = 100) {
  for (const state of ['background', 'active'] as const) {
    act(() => listeners.forEach((listener) => listener(state)));
  }
  await passTime(ms);
}

/** House prices, which lists the tracked homes. Gives the requests since it stood. */
async function start(options: RenderOptions) {
  const { sent } = await renderScreen(SCREEN.HOUSE_PRICES_HOME, undefined, options);
  await passTime(1000);
  const operations = [...RETURN, HOME_LIST];
  const before = operations.map((operation) => sent(operation).length);
  return () => operations.map((operation, index) => sent(operation).length - (before[index] ?? 0));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
});

test('what was changed elsewhere is asked for, though not at every glance at the phone', async () => {
  const answers: RenderOptions['answers'] = {};
  const asked = await start({ user: {}, answers });
  answers.fetchUserLoggedInWithFavourites = { favourites: { listings: ['5'] } };
  await passTime(60_000);
  await comeBack();
  expect(asked()).toEqual([1, 1, 1]);
  expect(client.readQuery({ query: GET_USER_LOGGED_IN_WITH_FAVOURITES })?.favourites?.listings).toEqual([
    '5',
  ]);

  await passTime(50_000);
  await comeBack();
  expect(asked()).toEqual([1, 1, 1]);
});

test('what failed without a line comes once there is one', async () => {
  const items = [{ property: { uprn: '1', trackedProperty: { isTracked: true } } }];
  const answers: RenderOptions['answers'] = { [HOME_LIST]: FAILS };
  await start({ user: {}, answers });
  setInternetReachable(false);
  answers[HOME_LIST] = { user: { ...TEST_USER, trackedProperties: { total: 1, items } } };
  act(() => setInternetReachable(true));
  await passTime(1000);
  expect(screen.getByText('Tracked properties')).toBeOnTheScreen();
});

test('nobody is asked about while signed out', async () => {
  const asked = await start({});
  await passTime(60_000);
  await comeBack();
  expect(asked().slice(0, 2)).toEqual([0, 0]);
});

test('a home on show has its alerts as another device has left them', async () => {
  const withAlerts = (...ids: string[]) => {
    const permissions = { ids, hasPermissions: ids.length > 0 };
    const trackedProperty = { isTracked: true, relationship: 'LANDLORD', permissions };
    const items = [{ property: { uprn: '1', trackedProperty } }];
    return { user: { ...TEST_USER, trackedProperties: { total: 1, items } } };
  };
  const answers: RenderOptions['answers'] = { [HOME_LIST]: withAlerts() };
  await start({ user: {}, answers });
  expect(screen.getByLabelText('Enable alerts')).toBeOnTheScreen();

  answers[HOME_LIST] = withAlerts('1');
  await passTime(60_000);
  await comeBack();
  expect(screen.getByLabelText('Disable alerts')).toBeOnTheScreen();
});

test('moving between tabs is enough, asks once a minute, and not for what is left behind', async () => {
  const asked = await start({ user: {} });
  await passTime(60_000);
  for (const [tab, homeLists] of [
    [SCREEN.SAVED, 0],
    [SCREEN.HOUSE_PRICES_HOME, 1],
  ] as const) {
    act(() => openInTabs(tab));
    await passTime(1000);
    expect(asked()).toEqual([1, 1, homeLists]);
  }
});

test('homes that are hidden stay hidden though the first question for them has failed', async () => {
  const answers: RenderOptions['answers'] = { AllHiddenListingIds: FAILS };
  const asked = await start({ user: {}, answers });
  act(() => openInTabs(SCREEN.SAVED));
  await passTime(1000);
  expect(asked()[1]).toBe(1);
});

test('the first good answer after a failure renews all that is on show, and repeats no lost cause', async () => {
  let isDown = true;
  const answers: RenderOptions['answers'] = new Proxy(
    {},
    { get: (_, operation) => (isDown || operation === 'AllHiddenListingIds' ? FAILS : undefined) },
  );
  const asked = await start({ user: {}, answers });
  isDown = false;
  const ask = () => refetchQuery({ query: SAVED_LISTINGS_SUMMARIES_QUERY });
  // A heart that is pressed meanwhile has it asked again.
  await act(() => Promise.all([ask(), inTurn('heart', async () => undefined)]));
  await passTime(1000);
  expect(asked()).toEqual([1, 1, 1]);

  await act(ask);
  await passTime(1000);
  expect(asked()).toEqual([1, 1, 1]);
});
