import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';

import { GET_SAVED_SEARCHES, type AlertFragment } from '@/graphql';
import { SCREEN } from '@/navigation';
import { AuthorizationStatus, pushClient } from '@/platform/vendors/push';
import { AmplitudeFlag } from '@/services/flags';
import { refetchQuery } from '@/services/network';
import { storage, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

type Answers = NonNullable<RenderOptions['answers']>;
type Alert = Omit<AlertFragment, '__typename'>;

const WARNING = 'Notifications are currently switched off';
const SIGNED_IN = { user: {}, flags: [AmplitudeFlag.NOTIFICATION_CENTRE] };

const flip = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const isOn = (testID: string) => screen.getByTestId(testID).props.accessibilityState.checked;

function home(uprn: string, relationship: string, createdAt: string | null = null, ids: string[] = []) {
  const trackedProperty = { isTracked: true, relationship, permissions: { ids } };
  const address = { uprn, fullAddress: `${uprn} Mill Lane` };
  // A record can be filed under another number than its address: the home is that of the address.
  return { createdAt, property: { uprn: `record-${uprn}`, address, similarProperties: [], trackedProperty } };
}
const tracking = (...items: object[]) => ({ user: { ...TEST_USER, trackedProperties: { items } } });
const searching = (...savedSearches: object[]) => ({ user: { ...TEST_USER, savedSearches } });

beforeEach(() => jest.useFakeTimers());

test.each([
  [SCREEN.NOTIFICATION_PREFERENCES, 'trackedProperties', 'We couldn’t load your homes.'],
  [SCREEN.MY_HOME_NOTIFICATIONS, 'trackedProperties', 'We couldn’t load your homes.'],
  [SCREEN.SAVED_SEARCH_NOTIFICATIONS, 'savedSearches', 'We couldn’t load your saved searches.'],
])('%s says so when %s fail to load, and can load them again', async (name, operation, message) => {
  const answers: Answers = { [operation]: FAILS };
  await renderScreen(name, undefined, { ...SIGNED_IN, answers });
  await passTime(4000);
  expect(screen.getByText(message)).toBeOnTheScreen();

  delete answers[operation];
  fireEvent.press(screen.getByText('Try again'));
  await passTime(1000);
  expect(screen.queryByText(message)).toBeNull();
});

test.each([
  SCREEN.NOTIFICATION_PREFERENCES,
  SCREEN.MY_HOME_NOTIFICATIONS,
  SCREEN.SAVED_SEARCH_NOTIFICATIONS,
  SCREEN.CHANGE_EMAIL_SCREEN,
  SCREEN.ACCOUNT_DELETION,
])('a user who is signed out is asked to sign in before %s', async (name) => {
  const { route } = await renderScreen(name, undefined, { flags: SIGNED_IN.flags });
  expect(route()?.name).toBe(SCREEN.AUTHENTICATION);
});

describe('the hub', () => {
  const open = (answers: Answers) =>
    renderScreen(SCREEN.NOTIFICATION_PREFERENCES, undefined, { ...SIGNED_IN, answers });

  test('the warning leads to the phone’s settings, and goes as soon as they allow notifications', async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const getStatus = jest.spyOn(pushClient, 'getStatus').mockResolvedValue(AuthorizationStatus.DENIED);
    await open({});
    expect(screen.getByText(WARNING)).toBeOnTheScreen();
    const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
    fireEvent.press(screen.getByText('Open device settings'));
    expect(openSettings).toHaveBeenCalledTimes(1);

    getStatus.mockResolvedValue(AuthorizationStatus.AUTHORIZED);
    for (const state of ['background', 'active'] as const)
      act(() => listen.mock.calls.forEach(([, hear]) => hear(state)));
    await passTime(100);
    expect(screen.queryByText(WARNING)).toBeNull();
  });

  test.each([
    ['No saved searches yet', SCREEN.NOTIFICATION_PREFERENCES, { savedSearches: searching() }],
    [
      'Manage notifications for 1 saved search',
      SCREEN.SAVED_SEARCH_NOTIFICATIONS,
      { savedSearches: searching({ id: '1' }) },
    ],
    [
      'Manage notifications for your saved searches',
      SCREEN.SAVED_SEARCH_NOTIFICATIONS,
      { savedSearches: FAILS },
    ],
    [
      'Manage notifications for 2 properties',
      SCREEN.MY_HOME_NOTIFICATIONS,
      { trackedProperties: tracking(home('1', 'LANDLORD'), home('2', 'HOMEOWNER')) },
    ],
  ])('a press on "%s" ends on %s', async (subtitle, routeAfterPress, answers) => {
    const { route } = await open(answers);
    fireEvent.press(screen.getByText(subtitle));
    await passTime(100);
    expect(route()?.name).toBe(routeAfterPress);
  });

  test('saved searches that are slow to come are not taken for none', async () => {
    await open({ savedSearches: HANGS });
    expect(screen.getByText('Manage notifications for your saved searches')).toBeOnTheScreen();
  });

  test.each([
    [['INTERESTED'], [], 0],
    [['TENANT', 'HOMEOWNER'], ['notification-preferences-my-home-card'], 1],
    [['LANDLORD', 'HOMEOWNER'], ['notification-preferences-my-home-chevron-card'], 0],
  ])('homes tracked as %j', async (relationships, cards, addresses) => {
    await open({ trackedProperties: tracking(...relationships.map((as) => home(as, as))) });
    expect(screen.queryAllByTestId(/my-home.*card$/).map(({ props }) => props.testID)).toEqual(cards);
    expect(screen.queryAllByText('HOMEOWNER Mill Lane')).toHaveLength(addresses);
  });
});

describe('the alerts of a saved search', () => {
  const EMAIL = 'saved-search-card-9-email-toggle';
  const PUSH = 'saved-search-card-9-push-toggle';
  const frequency = (days: number) => screen.getByTestId(`saved-search-card-9-frequency-${days}`);

  /** A server that takes 300 ms over each change. */
  async function open(...alerts: Alert[]) {
    const search = {
      id: '9',
      name: '',
      alerts,
      descriptionBulletsShort: ['Up to &pound;300,000', 'Semi_detached'],
      filters: { section: 'to-rent', geoSuggestion: { geoLabel: 'Oxford' } },
    };
    const forSale = { ...search.filters, section: 'for-sale' };
    const other = { id: '10', name: 'For Mum', filters: forSale, alerts: [], descriptionBulletsShort: null };
    const answers: Answers = {
      // The one that was changed last comes first.
      savedSearches: () => searching(...(alerts.length > 0 ? [search, other] : [other, search])),
      AddAlertToSavedSearch: async ({ searchId, input }) => {
        await delay(300);
        if (searchId !== search.id) return { addAlertToSavedSearch: null };
        alerts.push({ ...(input as Alert), id: 'added' });
        return { addAlertToSavedSearch: alerts.at(-1) };
      },
      EditSavedSearchAlert: async ({ input }) => {
        await delay(300);
        const { id } = input as Alert;
        return {
          editSavedSearchAlert: Object.assign(
            alerts.find((alert) => alert.id === id)!,
            input,
          ),
        };
      },
    };
    const app = await renderScreen(SCREEN.SAVED_SEARCH_NOTIFICATIONS, undefined, { ...SIGNED_IN, answers });
    return { ...app, answers, alerts };
  }

  test('on, then off at once, adds one alert, leaves it off, and moves no search', async () => {
    const { alerts, toasts } = await open();
    const list = 'saved-search-notifications-screen-list';
    const ids = () =>
      screen.UNSAFE_getAllByProps({ testID: list })[0]?.props.data.map(({ id }: { id: string }) => id);
    const before = ids();
    expect(screen.getByTestId('saved-search-card-9')).toHaveTextContent(
      /^To rentOxfordUp to £300,000 • Semi-detached/,
    );
    expect(screen.getByTestId('saved-search-card-10')).toHaveTextContent(/^For saleFor Mum/);
    flip(EMAIL);
    await passTime(100);
    flip(EMAIL);
    await passTime(300);
    expect(isOn(EMAIL)).toBe(false);
    await passTime(2000);

    expect(alerts).toEqual([{ id: 'added', channel: 'EMAIL', frequency: null }]);
    expect(isOn(EMAIL)).toBe(false);
    expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
    expect(ids()).toEqual(before);
  });

  test('the searches themselves are changed on the search home', async () => {
    const { route } = await open();
    fireEvent.press(screen.getByText('Manage saved searches'));
    await passTime(100);
    expect(route()?.name).toBe(SCREEN.SEARCH_HOME);
  });

  test('pushes that are switched on ask the phone to allow them', async () => {
    const ask = jest.spyOn(pushClient, 'requestPermission').mockResolvedValue(AuthorizationStatus.AUTHORIZED);
    await open();
    flip(PUSH);
    await passTime(400);
    expect(ask).toHaveBeenCalledTimes(1);
    flip(PUSH);
    await passTime(400);
    expect(ask).toHaveBeenCalledTimes(1);
  });

  test('a channel is all its alerts, also one that another device has added meanwhile', async () => {
    const { alerts } = await open(
      { id: 'a', channel: 'EMAIL', frequency: null },
      { id: 'b', channel: 'EMAIL', frequency: 7 },
      { id: 'c', channel: 'EMAIL', frequency: 3 },
    );
    const stored = () => alerts.map(({ frequency }) => frequency);
    alerts.push({ id: 'd', channel: 'EMAIL', frequency: 0 });
    expect(isOn(EMAIL)).toBe(true);
    expect(screen.getByTestId('saved-search-card-9-frequency-3-selected')).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('radio', { name: 'Daily' }));
    await passTime(2000);
    expect(stored()).toEqual([1, null, null, null]);

    alerts[2]!.frequency = 0;
    flip(EMAIL);
    await passTime(2000);
    expect(stored()).toEqual([null, null, null, null]);
  });

  test('a search that a late list puts under the finger keeps its alerts', async () => {
    const { answers, sent } = await open();
    answers.savedSearches = searching({ id: '10', alerts: [] });
    void refetchQuery({ query: GET_SAVED_SEARCHES });
    await passTime(100);
    expect(screen.queryByTestId(EMAIL)).toBeNull();
    const next = screen.getByTestId('saved-search-card-10-email-toggle');
    fireEvent.press(next, { nativeEvent: { pageX: 300, pageY: 150 } });
    await passTime(2000);
    expect(sent('AddAlertToSavedSearch')).toEqual([]);
  });

  test('the frequencies stay dimmed when e-mails go off, so that the next switch stays in place', async () => {
    await open({ id: 'a', channel: 'EMAIL', frequency: 3 });
    flip(EMAIL);
    expect(screen.queryByText('Email frequency')).toBeNull();
    const chosen = 'saved-search-card-9-frequency-3-selected';
    expect(screen.getByTestId(chosen, { includeHiddenElements: true })).toBeOnTheScreen();
  });

  test.each([
    [14, undefined, 14, 0],
    [3, 7, 7, 7],
  ])('stored at %i, then %s: off and on again sends %i', async (before, choice, stored, shown) => {
    const { alerts } = await open({ id: 'a', channel: 'EMAIL', frequency: before });
    const switchOffAndOn = async () => {
      for (let press = 0; press < 2; press++) {
        flip(EMAIL);
        await passTime(1000);
      }
    };
    await switchOffAndOn();
    if (choice) fireEvent.press(frequency(choice));
    await switchOffAndOn();

    expect(alerts[0]?.frequency).toBe(stored);
    expect(screen.getByTestId(`saved-search-card-9-frequency-${shown}-selected`)).toBeOnTheScreen();
  });

  test('each channel comes back at its own pace', async () => {
    const { alerts } = await open(
      { id: 'a', channel: 'EMAIL', frequency: 7 },
      { id: 'b', channel: 'MOBILE', frequency: 0 },
    );
    for (const toggle of [EMAIL, PUSH, EMAIL, PUSH]) {
      flip(toggle);
      await passTime(1000);
    }
    expect(alerts.map(({ frequency: pace }) => pace)).toEqual([7, 0]);
  });

  test('an alert that is stored by now is no failure, though the answer was lost', async () => {
    const { alerts, answers, toasts } = await open({ id: 'a', channel: 'EMAIL', frequency: 3 });
    answers.EditSavedSearchAlert = () => {
      alerts[0]!.frequency = null;
      return { editSavedSearchAlert: null };
    };
    flip(EMAIL);
    await passTime(4000);
    expect(isOn(EMAIL)).toBe(false);
    expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
  });

  test.each([
    ['EditSavedSearchAlert', 3],
    ['EditSavedSearchAlert', null],
    ['savedSearches', 3],
  ])('when %s fails, a switch and its frequencies spring back (stored: %s)', async (operation, stored) => {
    const { alerts, answers, toasts } = await open({ id: 'a', channel: 'EMAIL', frequency: stored });
    const canChoose = () => screen.queryByRole('radio', { name: 'Daily' }) !== null;
    const wasOn = stored !== null;
    const working = answers[operation]!;
    answers[operation] = FAILS;
    flip(EMAIL);
    expect([isOn(EMAIL), canChoose()]).toEqual([!wasOn, !wasOn]);
    await passTime(4000);
    expect([isOn(EMAIL), canChoose()]).toEqual([wasOn, wasOn]);
    expect(alerts).toMatchObject([{ frequency: stored }]);
    expect(toasts()).toMatchObject([{ heading: 'Update not successful' }]);

    answers[operation] = working;
    flip(PUSH);
    await passTime(2000);
    expect(toasts().slice(1)).toMatchObject([{ heading: 'Update successful' }]);
  });
});

test('of many saved searches only those in view are drawn, and each remembers its own choice', async () => {
  const alerts = [3, 7].map((frequency, index) => ({
    id: String(index),
    channel: 'EMAIL',
    frequency: frequency as number | null,
  }));
  const searches = Array.from({ length: 100 }, (_, index) => ({
    id: String(100 + index),
    alerts: alerts.slice(index, index + 1),
  }));
  await renderScreen(SCREEN.SAVED_SEARCH_NOTIFICATIONS, undefined, {
    ...SIGNED_IN,
    answers: {
      savedSearches: () => searching(...searches),
      EditSavedSearchAlert: ({ input }) => {
        const { id } = input as Alert;
        return { editSavedSearchAlert: Object.assign(alerts[Number(id)]!, input) };
      },
    },
  });
  const drawn = () => screen.queryAllByTestId(/^saved-search-card-\d+$/);
  const scrollTo = async (y: number) => {
    fireEvent.scroll(screen.getByTestId('saved-search-notifications-screen-list'), {
      nativeEvent: { contentOffset: { x: 0, y } },
    });
    await passTime(1000);
  };
  const flipBoth = async () => {
    flip('saved-search-card-100-email-toggle');
    flip('saved-search-card-101-email-toggle');
    await passTime(2000);
    return alerts.map(({ frequency }) => frequency);
  };
  expect(drawn().length).toBeLessThan(40);
  expect(await flipBoth()).toEqual([null, null]);

  await scrollTo(6000);
  expect(screen.queryByTestId('saved-search-card-100')).toBeNull();
  expect(drawn().map(({ props }) => isOn(`${props.testID}-email-toggle`))).not.toContain(true);

  await scrollTo(0);
  expect(await flipBoth()).toEqual([3, 7]);
});

test('homes are listed oldest first; a switch changes only its own alert, and a refusal springs back and is told, though the next is stored', async () => {
  const old = home('old', 'LANDLORD', '2020', ['1', '2']);
  const homes = [home('none', 'LANDLORD'), home('new', 'HOMEOWNER', '2024'), old];
  const refuseThenStore = [false, true];
  const { sent, toasts } = await renderScreen(SCREEN.MY_HOME_NOTIFICATIONS, undefined, {
    ...SIGNED_IN,
    answers: {
      trackedProperties: tracking(...homes),
      myHomeProperty: ({ uprn }) => homes.find(({ property }) => property.address.uprn === uprn)!,
      saveTrackedProperty: async () => {
        await delay(300);
        const isStored = refuseThenStore.shift();
        if (isStored) old.property.trackedProperty.permissions.ids = ['1', '2', '3', '4'];
        return { saveTrackedProperty: isStored };
      },
    },
  });
  const cards = screen.getAllByTestId(/^my-home-property-card-\w+$/).map(({ props }) => props.testID);
  expect(cards).toEqual(['old', 'new', 'none'].map((uprn) => `my-home-property-card-${uprn}`));
  expect(screen.getByTestId('my-home-property-card-old')).toHaveTextContent(/^old Mill Lane/);

  flip('my-home-property-card-old-email-toggle');
  await passTime(100);
  flip('my-home-property-card-old-push-toggle');
  expect(isOn('my-home-property-card-old-email-toggle')).toBe(false);
  expect(isOn('my-home-property-card-old-push-toggle')).toBe(true);
  expect(isOn('my-home-property-card-new-push-toggle')).toBe(false);
  await passTime(2000);

  const saved = (email: boolean, push: boolean) => ({
    trackedProperty: {
      uprn: 'old',
      relationship: 'LANDLORD',
      consents: {
        email: { consentId: '1', hasConsented: email },
        push: { consentId: '4', hasConsented: push },
      },
    },
  });
  expect(sent('saveTrackedProperty')).toMatchObject([saved(false, false), saved(true, true)]);
  expect(isOn('my-home-property-card-old-email-toggle')).toBe(true);
  expect(isOn('my-home-property-card-old-push-toggle')).toBe(true);
  expect(toasts()).toMatchObject([{ heading: 'Update not successful' }]);
});

test('an owner who switches pushes off is not asked by My Home to switch them on', async () => {
  const homes = [home('old', 'LANDLORD', '2020', ['1', '2', '3', '4'])];
  await renderScreen(SCREEN.MY_HOME_NOTIFICATIONS, undefined, {
    ...SIGNED_IN,
    answers: { trackedProperties: tracking(...homes), myHomeProperty: homes[0]! },
  });
  const isHeldBack = () => storage.contains(StorageKeys.PUSH_NOTIFICATION_NUDGE_DISMISSED_AT);
  flip('my-home-property-card-old-email-toggle');
  expect(isHeldBack()).toBe(false);
  flip('my-home-property-card-old-push-toggle');
  expect(isHeldBack()).toBe(true);
  await passTime(2000);
});

test('alerts of a home that was removed elsewhere are not said to be updated', async () => {
  const { createdAt, property } = home('old', 'LANDLORD', '2020', ['1', '2']);
  const removed = { ...property, trackedProperty: { isTracked: false, relationship: null } };
  const { toasts } = await renderScreen(SCREEN.MY_HOME_NOTIFICATIONS, undefined, {
    ...SIGNED_IN,
    answers: {
      trackedProperties: tracking({ createdAt, property }),
      myHomeProperty: { property: removed },
    },
  });
  flip('my-home-property-card-old-email-toggle');
  await passTime(3000);
  expect(toasts()).toMatchObject([{ heading: 'You no longer track this property' }]);
});
