import { act } from '@testing-library/react-native';

import { goBack, SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { fakeWebSite, redirectedTo } from '@test/fake-web-site';
import { passTime } from '@test/pass-time';
import { renderScreen } from '@test/render-screen';

import { handleDeepLink, iterableUrlHandler } from '../intake';
import { handlePushNotifications } from '../pushes';

jest.useFakeTimers();

const SITE = 'https://www.quarvo.example';
const ANSWER_MS = 2000;

const followLink = (url: string) => () => void handleDeepLink({ url });

/** Each needs an answer from a server before its screen can open. */
const SLOW_ARRIVALS = {
  'a click-tracked link': followLink('https://links.quarvo.example/u/click?t=1'),
  'a banner link': followLink('https://app.quarvo.example/?token=1'),
  'a linked search': followLink(`${SITE}/for-sale/property/bath/`),
  'a search in a marketing message': () => void iterableUrlHandler(`${SITE}/for-sale/property/bath/`),
};

const alert = { notification_type: 'property_alert', properties: '[1]', search_identifier: '5' };

const QUICK_ARRIVALS = {
  'a link': [followLink(`${SITE}/for-sale/details/1`), SCREEN.LISTING_DETAILS],
  'a push': [
    () =>
      void handlePushNotifications({
        remoteMessage: { data: alert },
        lastTrackedProperties: { current: alert.properties },
      }),
    SCREEN.NEW_LISTINGS,
  ],
  'a marketing message': [() => void iterableUrlHandler(`${SITE}/house-prices`), SCREEN.HOUSE_PRICES_HOME],
} as const;

async function renderApp() {
  const results = { searchListings: { normalizedResultsURL: '/for-sale/property/bath/?q=Bath' } };
  const answers = { searchListingsApp: () => delay(ANSWER_MS).then(() => results) };
  const app = await renderScreen(SCREEN.LEGAL_SCREEN, { path: 'terms' }, { answers });
  fakeWebSite(async ({ pathname }) => {
    await delay(ANSWER_MS);
    return pathname.endsWith('deferred-link')
      ? jsonResponse({ destination: '/house-prices' })
      : redirectedTo(`${SITE}/house-prices`);
  });
  async function receive(arrive: () => void) {
    act(arrive);
    await passTime(10);
  }
  return { ...app, receive };
}

describe.each(Object.entries(SLOW_ARRIVALS))('%s', (_what, arrive) => {
  test('keeps the user waiting until its screen opens', async () => {
    const app = await renderApp();

    await app.receive(arrive);
    expect(app.route()?.name).toBe(SCREEN.LOADING_OVERLAY);
    await passTime(ANSWER_MS);

    expect([SCREEN.HOUSE_PRICES_HOME, SCREEN.SEARCH_RESULTS]).toContain(app.route()?.name);
  });

  test('is dropped by Back', async () => {
    const app = await renderApp();

    await app.receive(arrive);
    act(goBack);
    await passTime(2 * ANSWER_MS);

    expect(app.route()?.name).toBe(SCREEN.LEGAL_SCREEN);
  });

  test.each(Object.entries(QUICK_ARRIVALS))('gives way to %s', async (_newer, [arriveLater, route]) => {
    const app = await renderApp();

    await app.receive(arrive);
    await app.receive(arriveLater);
    expect(app.route()?.name).toBe(route);
    await passTime(2 * ANSWER_MS);

    expect(app.route()?.name).toBe(route);
  });
});
