import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import PagerView from 'react-native-pager-view';

import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

import { writeRepaymentData } from '@/features/property/mortgage';
import { goBack, navigationRef, SCREEN, type MyHomeRouteParams } from '@/navigation';
import { getShownUprn, showHome } from '@/services/current-user';
import { delay } from '@/utils/async';

const SETTLING_MS = 500;

const SALE_ESTIMATE = {
  currentPrice: 350_000,
  confidenceLevel: 'HIGH',
  valueChange: { numericChange: 50_000, percentageChange: 16.7 },
};

const homeOf = (uprn: unknown) => ({
  uprn,
  address: { fullAddress: `${String(uprn)} Meadow Close, Oxford, OX4 1AA` },
  attributes: { propertyType: 'terraced', bedrooms: 3, userSubmitted: { propertyType: 'flat', bedrooms: 5 } },
  trackedProperty: { isTracked: true, relationship: 'LANDLORD' },
  saleEstimate: SALE_ESTIMATE,
});

/** Tracked last, and so first in the list, but no home of the user's own. */
const TENANCY = { ...homeOf('5'), trackedProperty: { isTracked: true, relationship: 'TENANT' } };

function openMyHome(
  { answers, ...options }: RenderOptions = {},
  params?: MyHomeRouteParams,
  changed: object = {},
) {
  const items = [TENANCY, homeOf('7'), homeOf('2')].map((property) => ({ property }));
  const history = { historicSales: [{ price: 400_000 }, { price: 150_000 }] };
  const withHome = (fields: object) => (variables: Record<string, unknown>) => ({
    property: { ...homeOf(variables.uprn), history, ...changed, ...fields },
  });
  return renderScreen(SCREEN.MY_HOME, params, {
    user: { trackedProperties: { total: items.length, items } },
    answers: {
      myHomeProperty: withHome({}),
      myHomeHistory: withHome({}),
      property: withHome({}),
      buyerDemandData: withHome({}),
      personalisedEstimate: withHome({ estimatePreference: null }),
      ...answers,
    },
    ...options,
  });
}

const shownUprn = () => getShownUprn();

test('an owner who has chosen no home is shown the first, and its page view is sent once', async () => {
  const { events, sent } = await openMyHome();

  expect(await screen.findByText('7 Meadow Close, Oxfo...')).toBeOnTheScreen();
  expect(await screen.findByText('£350,000')).toBeOnTheScreen();
  expect(screen.getByText('+£50k (17%)')).toBeOnTheScreen();
  expect(screen.getByLabelText('5 bedrooms')).toBeOnTheScreen();
  expect(screen.queryByTestId('edit-icon')).toBeNull();
  await waitFor(() => expect(events('Viewed Page')).toMatchObject([{ taxonomy: { screen: 'myHomeSell' } }]));

  // Another tab asks for nothing until it is opened, and its answers don't cost the header its home.
  await act(() => delay(SETTLING_MS));
  expect(sent('myHomeLocalMapMarkers')).toEqual([]);
  fireEvent.press(screen.getByRole('tab', { name: 'Local Area' }));
  await waitFor(() => expect(sent('myHomeLocalMapMarkers')).toHaveLength(1));
  await act(() => delay(SETTLING_MS));
  expect(sent('myHomeProperty')).toHaveLength(1);
  expect(events('Viewed Page')).toMatchObject([{}, { taxonomy: { screen: 'myHomeLocalArea' } }]);
});

const sureAt = (confidenceLevel: string) => ({ saleEstimate: { ...SALE_ESTIMATE, confidenceLevel } });

test.each<[type: string, value: number | null, texts: string[], home?: object]>([
  ['agent', 380_000, ['£380,000', '-£20k (5%)']],
  ['agent', 380_000, ['£380,000', '-£20k (5%)'], { saleEstimate: null }],
  ['agent', null, ['£350,000', '-£50k (13%)']],
  ['personalised', null, ['£440,000', '+£40k (10%)']],
  ['personalised', null, ['£440,000'], { history: { historicSales: [] } }],
  ['priceBand', 375_000, ['£375,000', '+£50k (17%)', 'High confidence']],
  ['quarvo', 380_000, ['£350,000', '+£50k (17%)', 'Medium confidence'], sureAt('MEDIUM')],
  ['quarvo', 380_000, ['£350,000', '+£50k (17%)', 'Low confidence'], sureAt('LOW')],
  ['personalised', 0, ['£ -']],
])(
  'the preference %s with the value %p shows %j',
  async (estimatePreferenceType, estimateValue, texts, home = {}) => {
    const property = {
      uprn: '7',
      estimatePreference: { estimatePreferenceType, estimateValue },
      latestPersonalisedEstimate: { estimate: 440_000 },
    };
    const personalisedEstimate = ({ uprn }: { uprn?: unknown }) => ({
      property: uprn === '7' ? property : null,
    });
    const answers = { personalisedEstimate, buyerDemandData: { property } };
    const { sent } = await openMyHome({ answers }, undefined, home);

    for (const text of texts) {
      expect(await screen.findAllByText(text, { includeHiddenElements: true })).not.toHaveLength(0);
    }
    const changes = screen.queryAllByText(/^[+-]£.*%\)$/).map(({ props }) => props.children);
    expect(changes).toEqual(texts.filter((text) => text.endsWith('%)')));
    // The prices that demand is told for lie around the same value.
    const usePersonalisedEstimate = estimatePreferenceType === 'personalised';
    expect(sent('buyerDemandData')).toContainEqual({ uprn: '7', usePersonalisedEstimate });
  },
);

test('a preference that cannot be loaded holds up neither our own estimate nor the tab below it', async () => {
  await openMyHome({ answers: { personalisedEstimate: FAILS } });
  expect(await screen.findByText('£350,000')).toBeOnTheScreen();
  expect(await screen.findByText('Request a valuation')).toBeOnTheScreen();
});

test('whoever turns a page changes the tab, and a page on which the pager lands by itself does not', async () => {
  await openMyHome();
  await screen.findByText('£350,000');
  const pager = screen.UNSAFE_getByType(PagerView);
  const tab = (name: string) => screen.getByRole('tab', { name });
  const land = (position: number) => fireEvent(pager, 'pageSelected', { nativeEvent: { position } });
  const move = (pageScrollState: string) =>
    fireEvent(pager, 'pageScrollStateChanged', { nativeEvent: { pageScrollState } });
  land(1);
  expect(tab('Sell')).toBeSelected();

  move('dragging');
  move('settling');
  land(1);
  move('idle');
  expect(tab('Mortgage & Equity')).toBeSelected();

  // TalkBack's gesture and switches don't drag.
  move('settling');
  land(0);
  move('idle');
  expect(tab('Sell')).toBeSelected();

  // The pager is still on its way to one tab when the next is pressed.
  fireEvent.press(tab('Mortgage & Equity'));
  move('settling');
  fireEvent.press(tab('Sell'));
  land(1);
  expect(tab('Sell')).toBeSelected();
});

test('the home that is picked is shown, and marked in the choice; it can be removed', async () => {
  const { sent, route } = await openMyHome();
  fireEvent.press(await screen.findByLabelText('Property switcher'));
  fireEvent.press(await screen.findByTestId('property-picker-list-item-1'));
  expect(await screen.findByText('2 Meadow Close, Oxfo...')).toBeOnTheScreen();
  expect(route()?.name).toBe(SCREEN.MY_HOME);

  const switcher = screen.getByLabelText('Property switcher');
  expect(switcher).toHaveAccessibilityValue({ text: '2 Meadow Close, Oxford, OX4 1AA' });
  fireEvent.press(switcher);
  const homes = await screen.findAllByTestId(/^property-picker-list-item/);
  expect(homes.map(({ props }) => props.accessibilityState.checked)).toEqual([false, true]);
  expect(homes[1]).toHaveAccessibilityValue({ text: /^5 bedrooms/ });
  act(goBack);

  fireEvent.press(screen.getByLabelText('Actions'));
  fireEvent.press(await screen.findByText('Remove property from My Home'));
  await waitFor(() =>
    expect(sent('saveTrackedProperty')).toMatchObject([
      { trackedProperty: { uprn: '2', relationship: null } },
    ]),
  );
});

test('what was chosen for one home is not chosen for the next', async () => {
  await openMyHome({ prepare: () => showHome('2') });
  await screen.findByText('6 Months');
  act(() => showHome('7'));
  fireEvent.press(await screen.findByText('6 Months'));

  // It is known by now, so that no skeleton comes between the two.
  act(() => showHome('2'));
  expect(screen.getByRole('radio', { name: '2 Years' })).toBeChecked();
});

test('another home is added from the choice', async () => {
  const { route } = await openMyHome();
  fireEvent.press(await screen.findByLabelText('Property switcher'));
  fireEvent.press(await screen.findByText('Own another property?'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.PROPERTY_ADDRESS_LOOKUP));
});

test('a home that is missing from the choice can be asked for again', async () => {
  const items = ['7', '2'].map((uprn) => ({ property: homeOf(uprn) }));
  let isFailing = true;
  const trackedProperties = ({ limit }: Record<string, unknown>) => {
    if (!limit && isFailing) return (FAILS as () => object)();
    return { user: { ...TEST_USER, trackedProperties: { total: 2, items: limit ? items.slice(1) : items } } };
  };
  await renderScreen(SCREEN.PROPERTY_PICKER, undefined, { user: {}, answers: { trackedProperties } });
  const retry = await screen.findByText('Try again');
  expect(screen.getByTestId('property-picker-list-item-0')).toBeOnTheScreen();
  isFailing = false;
  fireEvent.press(retry);
  expect(await screen.findByTestId('property-picker-list-item-1')).toBeOnTheScreen();
});

test('a home that fails is not given up, can be asked for again and again, and keeps the others in reach', async () => {
  let isFailing = true;
  const fail = FAILS as () => object;
  const myHomeProperty = ({ uprn }: Record<string, unknown>) =>
    isFailing && uprn === '2' ? fail() : { property: homeOf(uprn) };
  const { route } = await openMyHome({ answers: { myHomeProperty } });
  await screen.findByText('7 Meadow Close, Oxfo...');
  act(() => showHome('2'));

  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(/^7 Meadow Close/)).toBeNull();
  fireEvent.press(screen.getByLabelText('Property switcher'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.PROPERTY_PICKER));
  act(() => navigationRef.goBack());

  // The app repeats once by itself what has failed. After that only the press asks for it.
  fireEvent.press(retry);
  await act(() => delay(SETTLING_MS));
  isFailing = false;
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('2 Meadow Close, Oxfo...')).toBeOnTheScreen();
});

test('a home that does not exist gives way to the next, and the owner is told', async () => {
  const myHomeProperty = ({ uprn }: Record<string, unknown>) => ({
    property: uprn === '2' ? null : homeOf(uprn),
  });
  const { toasts } = await openMyHome({ answers: { myHomeProperty } });
  expect(await screen.findByText('7 Meadow Close, Oxfo...')).toBeOnTheScreen();
  expect(toasts()).toEqual([]);

  for (const pick of [1, 2]) {
    act(() => showHome('2'));
    await waitFor(() => expect(toasts()).toHaveLength(pick));
    expect(await screen.findByText('7 Meadow Close, Oxfo...')).toBeOnTheScreen();
  }
  expect(toasts()).toMatchObject([{ heading: 'We couldn’t find that home' }, {}]);
});

test('while a home loads, the one before is off the screen and the others are in reach', async () => {
  const hang = HANGS as () => Promise<object>;
  const myHomeProperty = ({ uprn }: Record<string, unknown>) =>
    uprn === '2' ? hang() : { property: homeOf(uprn) };
  await openMyHome({ answers: { myHomeProperty } });
  await screen.findByText('7 Meadow Close, Oxfo...');
  act(() => showHome('2'));

  expect(screen.queryByText(/^7 Meadow Close/)).toBeNull();
  expect(screen.getByLabelText('Property switcher')).toBeOnTheScreen();
});

test('a failed list leaves the home alone, and failed demand is not told as no demand', async () => {
  const answers = { myHomeTrackedProperties: FAILS, buyerDemandData: FAILS };
  await openMyHome({ prepare: () => showHome('9'), answers, user: TEST_USER });

  expect(await screen.findByTestId('no-data')).toBeOnTheScreen();
  expect(shownUprn()).toBe('9');
});

test.each([
  ['beside a missing home', DOWN],
  ['in part', { uprn: '7', buyerDemandData: { insights: DOWN } }],
])('demand that fails %s is not told as none, and takes no home away', async (_, property) => {
  const { toasts } = await openMyHome({ answers: { buyerDemandData: { property } } });

  expect(await screen.findByTestId('no-data')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  await act(() => delay(SETTLING_MS));
  expect(screen.getByText('7 Meadow Close, Oxfo...')).toBeOnTheScreen();
  expect([shownUprn(), toasts()]).toEqual(['7', []]);
});

test.each([
  ['estimate and its past sales', { saleEstimate: DOWN, history: DOWN }, '7 Meadow Close, Oxfo...'],
  ['mortgage', { trackedProperty: { relationship: 'LANDLORD', equity: DOWN } }, '7 Meadow Close, Oxfo...'],
  [
    'alerts',
    { trackedProperty: { relationship: 'LANDLORD', permissions: DOWN } },
    'We couldn’t load your home.',
  ],
  ['tracking', { trackedProperty: DOWN }, 'We couldn’t load your home.'],
])('of a home whose %s failed, that much is shown', async (_, failed, text) => {
  const answers = { myHomeTrackedProperties: FAILS };
  await openMyHome({ answers, prepare: () => showHome('7') }, undefined, failed);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a list that fails before anybody knows the user is not told as having no home, and can be asked for again', async () => {
  let answer = FAILS as () => object;
  await openMyHome({ answers: { fetchUser: FAILS, myHomeTrackedProperties: () => answer() } });
  expect(await screen.findByText('We couldn’t load your home.')).toBeOnTheScreen();

  answer = () => ({});
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('7 Meadow Close, Oxfo...')).toBeOnTheScreen();
});

test('signed out, the stored home is forgotten and a link leads to sign-in', async () => {
  const { route } = await openMyHome({ user: undefined, prepare: () => showHome('7') }, { isDeepLink: true });

  await waitFor(() =>
    expect(route()).toMatchObject({
      name: SCREEN.AUTHENTICATION,
      params: { action: { type: 'navigate-to-my-home' } },
    }),
  );
  act(goBack);
  await waitFor(() => expect(shownUprn()).toBeUndefined());
});

test('a home that newer trackings have pushed off the first page is found, also at a later try', async () => {
  const firstPage = { total: 3, items: [{ property: TENANCY }] };
  let answer = FAILS as () => object;
  await openMyHome({
    answers: {
      myHomeTrackedProperties: { user: { ...TEST_USER, trackedProperties: firstPage } },
      trackedProperties: () => answer(),
    },
  });
  fireEvent.press(await screen.findByText('Try again'));
  await act(() => delay(SETTLING_MS));
  answer = () => ({});
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('7 Meadow Close, Oxfo...')).toBeOnTheScreen();
});

test('whoever has no home yet is led to the search for its address', async () => {
  const { route } = await openMyHome({ user: { trackedProperties: { total: 0, items: [] } } });
  fireEvent.press(await screen.findByText("See my home's value"));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.PROPERTY_ADDRESS_LOOKUP));
});

const OWN = { uprn: '2' };
const withEquity = (equity: object | null) => ({
  trackedProperty: { isTracked: true, relationship: 'HOMEOWNER', equity },
});
const EQUITY = { calculatedEquity: 100_000, estimatedPrice: 400_000, mortgageEndDate: null };

test.each<[MyHomeRouteParams['initialTab'], label: string, name: string, params: object, home?: object]>([
  ['Sell', 'View my full report', SCREEN.BUYER_DEMAND, OWN],
  [
    'Sell',
    'Add property details',
    SCREEN.EDIT_ATTRIBUTES_SCREEN,
    OWN,
    { attributes: { propertyType: 'terraced', bedrooms: null, userSubmitted: null } },
  ],
  ['Sell', 'Build your estimate', SCREEN.CHANGE_ESTIMATE_QUESTIONS, OWN],
  ['Mortgage & Equity', 'Set mortgage reminder', SCREEN.MORTGAGE_REMINDERS, OWN, withEquity(null)],
  ['Mortgage & Equity', 'Work out my equity', SCREEN.HOME_EQUITY, OWN, withEquity(null)],
  ['Mortgage & Equity', 'Compare matched deals', SCREEN.NUSK_HANDOVER_SCREEN, OWN, withEquity(EQUITY)],
  ['Mortgage & Equity', 'Check my repayments', SCREEN.REPAYMENT_CALCULATOR, OWN],
  ['Mortgage & Equity', 'See my mortgage options', SCREEN.NUSK_HANDOVER_SCREEN, OWN],
  ['Local Area', 'Read more', SCREEN.LOCAL_MARKET_STATS, { property: OWN }],
  ['Local Area', 'See all recently sold properties', SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP, OWN],
])('in %s, "%s" leads on for the home that is shown', async (initialTab, label, name, params, home = {}) => {
  const myHomeProperty = ({ uprn }: Record<string, unknown>) => ({ property: { ...homeOf(uprn), ...home } });
  const options = { prepare: () => showHome('2'), answers: { myHomeProperty } };
  const { route } = await openMyHome(options, { initialTab });
  fireEvent.press(await screen.findByText(label));
  await waitFor(() => expect(route()).toMatchObject({ name, params }));
});

test('the estimate and the demand are each explained by a page of their own', async () => {
  const { route } = await openMyHome();
  await screen.findByText('When you price at:');
  for (const [place, type] of ['estimates-calculation', 'buyer-demand-info'].entries()) {
    fireEvent.press(screen.getAllByLabelText('More info on the estimate')[place]!);
    expect(route()).toMatchObject({ name: SCREEN.INFO, params: { type } });
    act(goBack);
  }
});

test('the estimate that is shown can be chosen', async () => {
  const property = { uprn: '7', estimatePreference: { estimatePreferenceType: 'quarvo' } };
  const { route } = await openMyHome({ answers: { personalisedEstimate: { property } } });
  fireEvent.press(await screen.findByLabelText('Choose your estimate'));
  expect(route()).toMatchObject({ name: SCREEN.ESTIMATE_PREFERENCE, params: { uprn: '7' } });
  expect(await screen.findByLabelText('Quarvo Insights, £350,000')).toBeOnTheScreen();
});

test('a choice is not made anew because an estimate has failed', async () => {
  const down = { latestPersonalisedEstimate: DOWN };
  const estimatePreference = { estimatePreferenceType: 'personalised', estimateValue: 200_000 };
  const personalisedEstimate = { property: { uprn: '7', estimatePreference, ...down } };
  await openMyHome({ answers: { personalisedEstimate } }, { initialTab: 'Sell' }, down);
  fireEvent.press(await screen.findByLabelText('Choose your estimate'));
  expect(await screen.findByRole('heading', { name: 'Choose your estimate' })).toBeOnTheScreen();
  expect(screen.queryByText('Confirm Selection')).toBeNull();
});

test('the repayments are looked at again with the figures of the last time', async () => {
  const figures = { homeValue: 300_000, mortgageAmount: 250_000, loanTerm: 25, interestRate: 4.05 };
  const prepare = () => {
    showHome('2');
    writeRepaymentData('2', figures, TEST_USER.userId);
  };
  const { route } = await openMyHome({ prepare }, { initialTab: 'Mortgage & Equity' });
  fireEvent.press(await screen.findByText('Check my repayments'));
  expect(route()?.params).toMatchObject({
    existingHomeValue: '300000',
    existingMortgageAmount: '250000',
    existingLoanTerm: '25',
    existingInterestRate: '4.05',
    existingMonthlyRepayment: expect.stringMatching(/^1326/),
  });
});
