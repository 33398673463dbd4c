/*
 * Sends links through `navigateDeepLink` in a rendered app and checks the screens, params, events,
 * toasts and loading overlay that follow. For the table of destinations `resetRoot` is mocked and
 * the state handed to it is read; the tests on sign-in and search let the navigation happen.
 * Timers are fake, so the calls to `passTime` decide whether a search's answer comes before or
 * after a sign-out, a newer link or a check. The times in the search tests therefore depend on the
 * delays of their mocked answers and have to change with them.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { signOut } from '@/features/account/sign-out';
import { navigate, navigationRef, SCREEN } from '@/navigation';
import { messagingClient } from '@/platform/vendors/messaging';
import { getShownUprn } from '@/services/current-user';
import { setSavedSearchId } from '@/state/search';
import { store } from '@/state/store';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';

import { setDeeplinkSessionId } from '../events';
import { navigateDeepLink } from './navigate-deep-link';

jest.useFakeTimers();
// Some tests replace `resetRoot` on the shared `navigationRef`. Left in place, that mock would
// stop the navigation of the tests after them.
afterEach(() => jest.restoreAllMocks());

const SITE = 'https://www.quarvo.example';
const HOME = '/myaccount/my-home/uprn/12';

/**
 * The legal screen lies above the tabs, which tells the outcomes apart: a link that leaves the
 * user in place keeps it in the root stack, and one that resets the stack removes it.
 */
const renderApp = (options?: RenderOptions) => renderScreen(SCREEN.LEGAL_SCREEN, { path: 'terms' }, options);

/**
 * The async `act` lets pending promise callbacks run but does not move the fake clock, so whatever
 * waits on a timer needs a `passTime` after this.
 */
const open = (path: string, options?: Partial<Parameters<typeof navigateDeepLink>[0]>) =>
  act(async () => navigateDeepLink({ url: SITE + path, ...options }));

const rootStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * As much of a navigation state as the tests read. A route has a `state` when it is itself a
 * navigator with routes inside.
 */
type State = { routes: { name: string; params?: object; state?: State }[] };

/** "Tabs(Search(Search Home)), Listing Details" */
const describeStack = ({ routes }: State): string =>
  routes.map(({ name, state }) => name + (state ? `(${describeStack(state)})` : '')).join(', ');

/**
 * Takes the last route of a level as the shown one and goes down until a route has no state of its
 * own. In `Tabs(Search(Search Home, Search Filters))` that is Search Filters. A level without
 * routes would throw.
 */
function shownIn({ routes }: State): State['routes'][number] {
  const route = routes.at(-1)!;
  return route.state ? shownIn(route.state) : route;
}

describe('destinations', () => {
  const SEARCH = 'Tabs(Search(Search Home))';
  const LISTING = `${SEARCH}, Listing Details`;
  const FILTERS = 'Tabs(Search(Search Home, Search Filters))';
  const PRICES = 'Tabs(Prices(House Prices))';
  const MAP = 'Tabs(Prices(House Prices, House Prices Results Hybrid Search))';
  const MY_HOME = 'Tabs(My Home)';

  const landing = { searchValue: '', remainOnHome: true };
  const property = { selectedProperty: { uprn: '100' }, geoSuggestion: {}, isDeepLink: true };
  const fromLink = { isFromDeepLink: true };

  // The params are those of the innermost shown route, not of the whole stack. The event is
  // written as activity and section with a space between; a row without one expects that no
  // 'Deeplink Opened' is sent.
  test.each<[path: string, stack: string, params: object | undefined, event?: string]>([
    ['/', SEARCH, undefined, 'search_home search'],
    ['/home/', SEARCH, undefined, 'search_home search'],
    ['/discover/moving-house', SEARCH, undefined],
    ['/for-sale/', FILTERS, { geoSuggestion: {}, section: 'for-sale' }, 'search_filters for_sale'],
    ['/to-rent', FILTERS, { geoSuggestion: {}, section: 'to-rent' }, 'search_filters to_rent'],
    ['/to-rent/details/123?utm_source=x', LISTING, { listingId: '123' }, 'listing_details to-rent'],
    ['/new-homes/details/report-content/77', LISTING, { listingId: '77' }, 'listing_details new-homes'],
    ['/for-sale/contact/55', LISTING, { listingId: '55' }, 'listing_contact for-sale'],
    [
      '/for-sale/calculators/mortgage-calculator/?utm_source=mail&price=35',
      `${SEARCH}, Mortgage calculator`,
      { price: 35 },
    ],
    ['/for-sale/calculators/mortgage-calculator', `${SEARCH}, Mortgage calculator`, undefined],
    ['/house-prices', PRICES, { ...landing, isDeepLink: false }, 'house_prices_search_home house-prices'],
    [
      '/favourites/tracked-properties',
      PRICES,
      { ...landing, isDeepLink: true },
      'house_prices_search_home house-prices',
    ],
    ['/property/uprn/100', MAP, { ...property, autoLoadAreaSearch: false }, 'property_details house-prices'],
    ['/property/uprn/100#a', MAP, { ...property, autoLoadAreaSearch: true }, 'property_details house-prices'],
    [
      '/house-prices/london/king%27s-cross',
      MAP,
      { geoSuggestion: { geoIdentifier: "london/king's-cross", geoLabel: "King's Cross" } },
      'house_prices_search_results house-prices',
    ],
    ['/my-home', MY_HOME, { isDeepLink: false }, 'my_home_hub my_home'],
    ['/myaccount/my-home', MY_HOME, { isDeepLink: true }, 'my_home_hub my_home'],
    [`${HOME}/sell`, MY_HOME, { isDeepLink: true }, 'my_home_hub my_home'],
    [
      `${HOME}/sell?buyerDemandReport=true`,
      `${MY_HOME}, Buyer Demand`,
      { uprn: '12' },
      'buyer_demand my_home',
    ],
    [
      `${HOME}/mortgages-equity`,
      MY_HOME,
      { isDeepLink: true, initialTab: 'Mortgage & Equity' },
      'mortgages_equity my_home',
    ],
    [`${HOME}/local-area`, `${MY_HOME}, My Home Local Activity Map`, undefined, 'my_home_hub my_home'],
    [
      `${HOME}/local-area?view_report=true`,
      `${MY_HOME}, Local market insights`,
      { insights: fromLink, property: fromLink },
      'my_home_hub my_home',
    ],
    [
      `${HOME}/local-area/?utm_source=mail&selectedListingId=34`,
      `${MY_HOME}, My Home Listing Card`,
      { listingId: '34', isDeepLink: true },
      'my_home_hub my_home',
    ],
    ...['', '/web-view'].map((prefix): [string, string, object] => [
      `${prefix}${HOME}/sell/find-agents/`,
      `${MY_HOME}, Web View`,
      {
        title: 'Compare matched agents',
        url: `${SITE}/web-view${HOME}/sell/find-agents/`,
        screenName: 'My Home',
        withCredentials: true,
      },
    ]),
  ])('%s gives %s', async (...[path, stack, params, event]) => {
    // The empty user counts as signed in. Without one, the account links in the table would lead
    // to sign-in and not to their own screens.
    const app = await renderApp({ user: {} });
    // The screens are not drawn: some would move on by themselves.
    const resetRoot = jest.spyOn(navigationRef, 'resetRoot').mockImplementation(() => {});

    await open(path);
    await passTime(10);

    const state = resetRoot.mock.calls[0]?.[0] as State;
    expect(describeStack(state)).toBe(stack);
    expect(shownIn(state).params).toEqual(params);
    const [activity, section] = event?.split(' ') ?? [];
    // `search_home search` is compared as activity `search_home` and section `search`. An empty
    // array matches nothing but an empty array, so rows without an event fail if one is sent.
    expect(app.events('Deeplink Opened')).toMatchObject(event ? [{ taxonomy: { activity, section } }] : []);
    // The home is expected to change for the links under `HOME`, whose uprn is 12, except
    // find-agents, whose destination names no home. `/my-home` and `/myaccount/my-home` carry no
    // uprn and must leave it unset.
    const namesMyHome = path.startsWith(HOME) && !path.includes('find-agents');
    expect(getShownUprn()).toBe(namesMyHome ? '12' : undefined);
  });

  // Both links report the activity `my_home_hub`. The one with a listing id has its `source` set
  // to null by the destination, and its event is expected without a screen name.
  test.each([
    ['', 'MY_HOME_LOCAL_AREA'],
    ['?selectedListingId=34', undefined],
  ])('the event of local-area/%s names the screen %s', async (query, screenName) => {
    const app = await renderApp({ user: {} });
    jest.spyOn(navigationRef, 'resetRoot').mockImplementation(() => {});

    await open(`${HOME}/local-area/${query}`);
    await passTime(10);

    const [event] = app.events('Deeplink Opened');
    expect(event).toMatchObject({ taxonomy: { activity: 'my_home_hub' } });
    expect(event).toHaveProperty('taxonomy.screen_name', screenName);
  });

  test('the remortgage question opens above what is shown', async () => {
    const app = await renderApp({ user: {} });

    await open('/my-home/remortgage-data-capture/uprn/5');

    // The legal screen is still there beneath the question, which shows that the link added to the
    // stack and did not replace it.
    expect(rootStack()).toEqual([SCREEN.TABS, SCREEN.LEGAL_SCREEN, SCREEN.REMORTGAGE_DATA_CAPTURE]);
    expect(app.route()?.params).toEqual({ uprn: '5', isDeepLink: true });
    await waitFor(() =>
      expect(app.events('Module Shown')[0]).toMatchObject({ event_label: 'remortgage_question' }),
    );
  });
});

// Without `authenticated` the app's own user decides. An explicit false from the caller outweighs
// a signed-in user, as the last row shows.
test.each([
  ['signed out', undefined, undefined, SCREEN.AUTHENTICATION],
  ['signed in', {}, undefined, SCREEN.MY_HOME],
  ['signed in, but the caller says otherwise', {}, false, SCREEN.AUTHENTICATION],
])('an account link, %s', async (_who, user, authenticated, route) => {
  const app = await renderApp({ user });
  await open('/myaccount/my-home', { authenticated });
  expect(app.route()?.name).toBe(route);
});

test.each([SCREEN.AUTHENTICATION, SCREEN.PASSWORD_AUTH])(
  'an account link over the screen "%s" leaves it what it was opened for',
  async (signIn) => {
    // The user was asked to sign in to save a listing, and that intention must outlive the link.
    const heart = { type: 'save-listing', listingId: '1' } as const;
    const app = await renderApp();
    await act(async () => navigate(signIn, { authenticationType: 'sign-in', action: heart }));

    await open('/myaccount/my-home');

    // The link's action wraps the one that was pending, as `earlier`, where a plain replacement
    // would lose the saved listing. Whichever of the two sign-in screens was open, the user ends
    // on `AUTHENTICATION`.
    const action = { url: `${SITE}/myaccount/my-home`, earlier: heart };
    expect(app.route()).toMatchObject({ name: SCREEN.AUTHENTICATION, params: { action } });
  },
);

// A link is told to be the push's own by comparing it with the address in the last payload.
// `/home` equals it and gives 'Push Opened' with the campaign; `/home?gclid=g` differs by its
// query and gives 'Deeplink Opened'.
test.each([
  ['the link of the last marketing push', '/home', 'Push Opened', { campaign_id: 4, template_name: 'One' }],
  ['another link', '/home?gclid=g', 'Deeplink Opened', { gclid: 'g', search_source: 'iterable' }],
])('%s is reported as such', async (_link, path, eventName, taxonomy) => {
  const app = await renderApp();
  const payload = { url: `${SITE}/home`, templateName: 'One', itbl: { campaignId: 4 } };
  jest.spyOn(messagingClient, 'getLastPushPayload').mockResolvedValue(payload);
  // Set before the link is opened, because the event is expected to carry this id as
  // `context_dim_1`.
  setDeeplinkSessionId('id');

  await open(path);
  await passTime(10);

  expect(app.events(eventName)).toMatchObject([
    { taxonomy: { ...taxonomy, context_dim_1: 'id', screen_name: 'SEARCH_HOME' } },
  ]);
});

describe('a search link', () => {
  const resultsIn = (place: string) => ({
    searchListings: {
      normalizedResultsURL: `/to-rent/property/${place}/?q=${place}&price_frequency=per_week&price_max=300`,
      geoData: { geoIdentifier: place, label: place.toUpperCase() },
    },
  });

  /** Answers after a second, and for "slow" after three. */
  async function searchListingsApp({ input }: Record<string, unknown>) {
    // The path begins with a slash, so the first piece is empty: `/to-rent/flats/bath/` splits
    // into an empty piece, `to-rent`, `flats` and `bath`, and the place is the fourth.
    const [, , , place = ''] = (input as { path: string }).path.split('/');
    await new Promise((resolve) => setTimeout(resolve, place === 'slow' ? 3000 : 1000));
    return resultsIn(place);
  }

  // `pn` must go wherever it stands in the query. Both rows are sent as `?beds_min=2&q=Bath`, with
  // the other parameters in their order, so a link to page 3 starts at the first results.
  test.each(['?pn=3&beds_min=2&q=Bath', '?beds_min=2&pn=3&q=Bath'])(
    '%s waits under the overlay, then shows the first results, which are no saved search',
    async (query) => {
      const app = await renderApp({ answers: { searchListingsApp } });
      // An id has to be there beforehand, or the null expected at the end would prove nothing.
      act(() => void store.dispatch(setSavedSearchId('42')));

      await open(`/to-rent/flats/bath/${query}`);
      // The answer takes 1000 ms, so at 1 ms the search is still under way; the next step takes
      // the clock to 1101, past the answer.
      await passTime(1);
      expect(screen.getByTestId('loading-overlay')).toBeOnTheScreen();
      await passTime(1100);

      expect(app.sent('searchListingsApp')[0]).toEqual({
        input: { path: '/to-rent/flats/bath/?beds_min=2&q=Bath' },
      });
      // The results lie inside the tabs, and the legal screen the user came from is gone, so there
      // is nothing to go back to.
      expect(rootStack()).toEqual([SCREEN.TABS]);
      expect(navigationRef.canGoBack()).toBe(false);
      // The place comes from the answer's `geoData`, and the price is converted: 300 a week is 300
      // × 52 / 12 = 1300 a month.
      expect(app.route()?.params).toMatchObject({
        geoSuggestion: { geoIdentifier: 'bath', geoLabel: 'BATH' },
        filterParams: { filters: { priceFrequency: 'per_month', priceMax: '1300' } },
      });
      expect(store.getState().search.savedSearchId).toBeNull();
    },
  );

  test('searches the place of its address where the server names none', async () => {
    // The place and its label are both read from this address: `london/camden-town` follows the
    // `property` segment, and `Camden` is the value of `q`. The `camden` of the opened link is not
    // used.
    const normalizedResultsURL = '/to-rent/property/london/camden-town/?q=Camden';
    const app = await renderApp({
      answers: { searchListingsApp: { searchListings: { normalizedResultsURL, geoData: null } } },
    });
    await open('/to-rent/flats/camden/');
    await passTime(100);

    expect(app.route()?.params).toMatchObject({
      geoSuggestion: { geoIdentifier: 'london/camden-town', geoLabel: 'Camden' },
    });
  });

  test('leads to Search Home on system back, and only then out of the app', async () => {
    // Spied on before the render, so that the listeners added by the screens are recorded too.
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    const app = await renderApp({ answers: { searchListingsApp } });
    await open('/to-rent/property/bath/');
    await passTime(1100);

    // Plays the system's back press by calling the listener registered last, which is the one
    // `BackHandler` asks first. Afterwards `canGoBack` is false, so a further press has no screen
    // left to return to.
    await act(async () => void (listen.mock.lastCall![1] as () => void)());

    expect(app.route()?.name).toBe(SCREEN.SEARCH_HOME);
    expect(navigationRef.canGoBack()).toBe(false);
  });

  test.each([
    ['the request fails', FAILS],
    ['there is no answer', { searchListings: null }],
    ['the answer names no path', { searchListings: { normalizedResultsURL: null } }],
  ])('leaves the user in place, with a toast, when %s', async (_failure, answer) => {
    // `FAILS` is a function and is called after the delay, while the other answers are plain
    // objects. The 100 ms leave room to see the overlay at 50 and its removal at 150.
    const searchListingsApp = () =>
      delay(100).then(() => (typeof answer === 'function' ? answer({}) : answer));
    const app = await renderApp({ answers: { searchListingsApp } });

    await open('/to-rent/property/bath/');
    await passTime(50);
    expect(screen.getByTestId('loading-overlay')).toBeOnTheScreen();
    await passTime(100);

    // The stack is the one the user started with: a failed search must not have reset anything
    // before its answer was known.
    expect(rootStack()).toEqual([SCREEN.TABS, SCREEN.LEGAL_SCREEN]);
    expect(screen.queryByTestId('loading-overlay')).toBeNull();
    expect(app.toasts()).toMatchObject([{ type: 'error', text: 'We couldn’t open that search.' }]);
    expect(app.events('Deeplink Dropped')).toMatchObject([
      { taxonomy: { failure_reason: 'search_results_error' } },
    ]);
  });

  test('needs no user, and so outlasts a sign-out', async () => {
    const app = await renderApp({ user: {}, answers: { searchListingsApp } });
    await open('/to-rent/property/bath/');
    // At 100 ms the search still has 900 to go, so the sign-out falls in the middle of it and the
    // results are expected all the same.
    await passTime(100);
    act(() => void signOut());
    await passTime(1200);

    expect(app.route()?.params).toMatchObject({ geoSuggestion: { geoIdentifier: 'bath' } });
  });

  test('takes its overlay along when a newer link opens above the screen', async () => {
    await renderApp({ answers: { searchListingsApp } });

    await open('/to-rent/property/bath/');
    await passTime(1);
    // With nobody signed in, this link opens the sign-in screen above the legal one and leaves the
    // stack beneath it, unlike a link that resets the root.
    await open('/myaccount/my-home');
    // Runs past the moment the older search answers. Had that answer still counted, its results
    // would have replaced the sign-in screen.
    await passTime(1100);

    expect(rootStack()).toEqual([SCREEN.TABS, SCREEN.LEGAL_SCREEN, SCREEN.AUTHENTICATION]);
  });

  // The older search settles at 1000 ms and the newer at 3000, so the older one ends while the
  // newer is still waiting. It must neither close the overlay nor navigate, and its failure must
  // stay silent.
  test.each([
    ['succeeds', searchListingsApp],
    ['fails', () => delay(1000).then(() => Promise.reject(new Error('Offline')))],
  ])('that %s late leaves a newer one its overlay and its results', async (_, answerOlder) => {
    const app = await renderApp({
      answers: {
        // Tells the two searches apart by the text of their variables: the one for `bath` gets the
        // row's answer, the one for `slow` the usual one after three seconds.
        searchListingsApp: (variables) =>
          JSON.stringify(variables).includes('bath') ? answerOlder(variables) : searchListingsApp(variables),
      },
    });

    await open('/to-rent/property/bath/');
    await open('/to-rent/property/slow/');
    await passTime(1100);
    // At 1100 ms the older search is over, so the overlay still shown belongs to the newer.
    expect(screen.getByTestId('loading-overlay')).toBeOnTheScreen();

    // Brings the clock to 3100 ms, just past the newer answer.
    await passTime(2000);
    expect(app.route()?.params).toMatchObject({ geoSuggestion: { geoIdentifier: 'slow' } });
    expect(app.toasts()).toEqual([]);
  });
});
