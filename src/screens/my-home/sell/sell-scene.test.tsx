import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ownerOf } from '@test/owner-of';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

import { SCREEN } from '@/navigation';
import { pushClient } from '@/platform/vendors/push';
import { showHome } from '@/services/current-user';

afterEach(() => jest.useRealTimers());

const property = { uprn: '1', trackedProperty: { isTracked: true, relationship: 'HOMEOWNER' } };

test('a past that could not be loaded is not told as none, and can be asked for again', async () => {
  let answer = FAILS as () => object;
  const { sent } = await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers: {
      myHomeProperty: { property },
      myHomeHistory: () => answer(),
      buyerDemandData: () => answer(),
    },
    prepare: () => showHome('1'),
  });
  expect(await screen.findByText('We couldn’t load your sales history.')).toBeOnTheScreen();
  expect(screen.queryByText(/do not have enough data|no historic data/)).toBeNull();

  const retries = () => screen.getAllByRole('button', { name: 'Try again' });
  await waitFor(() => expect(retries()).toHaveLength(3));
  const asked = sent('myHomeHistory').length;
  fireEvent.press(retries()[1]!);
  await waitFor(() => expect(sent('myHomeHistory')).toHaveLength(asked + 1));
  await waitFor(() => expect(retries()).toHaveLength(3));

  answer = () => ({ property: { uprn: '1', saleEstimates: [], history: null, buyerDemandData: null } });
  fireEvent.press(retries()[2]!);

  expect(await screen.findByText('Quarvo estimate unavailable')).toBeOnTheScreen();
  expect(await screen.findByText('Property timeline unavailable')).toBeOnTheScreen();
});

test('estimates that fail leave the sales', async () => {
  const history = { historicSales: [{ date: '2011-03-01', price: 210_000 }], historicListings: [] };
  await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers: {
      myHomeProperty: { property },
      myHomeHistory: { property: { uprn: '1', saleEstimates: DOWN, history } },
    },
    prepare: () => showHome('1'),
  });
  expect(await screen.findByText('We couldn’t load your estimates.')).toBeOnTheScreen();
  expect(screen.getByText('£210,000')).toBeOnTheScreen();
});

test.each([
  ['sales', { historicSales: DOWN, historicListings: [{ date: '2019-05-01', price: 220_000 }] }],
  ['listings', { historicSales: [], historicListings: DOWN }],
])('a history whose %s have failed is not told as the whole', async (_, history) => {
  await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers: {
      myHomeProperty: { property: { ...property, history } },
      myHomeHistory: { property: { uprn: '1', saleEstimates: [], history } },
    },
    prepare: () => showHome('1'),
  });
  expect(await screen.findByText('We couldn’t load your sales history.')).toBeOnTheScreen();
});

test('the past of a home is drawn for the chosen time, and leads to a valuation of this home', async () => {
  const saleEstimates = Array.from({ length: 30 }, (_, month) => ({
    builtAt: new Date(Date.UTC(2023, month, 15)).toISOString(),
    currentPrice: 300_000 + month * 1000,
  }));
  const history = { historicSales: [{ date: '2011-03-01', price: 210_000 }], historicListings: [] };
  const { route } = await renderScreen(SCREEN.MY_HOME, undefined, {
    ...ownerOf({ ...property, saleEstimates, history }),
    prepare: () => showHome('1'),
  });
  const drawn = async () => (await screen.findByTestId('estimates-graph')).props['aria-label'];
  expect(await drawn()).toMatch(/^June 2023: £305,000, .*June 2025: £329,000$/);
  fireEvent.press(screen.getByText('12 Months'));
  expect(await drawn()).toMatch(/^June 2024: £317,000, .*June 2025: £329,000$/);
  fireEvent.press(screen.getByText('6 Months'));
  expect(await drawn()).toMatch(/^November 2024: £322,000, .*June 2025: £329,000$/);
  expect(screen.getByRole('radio', { name: '6 Months' })).toBeChecked();
  expect(screen.getByText('£210,000')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Request a valuation'));
  await waitFor(() =>
    expect(route()?.params).toMatchObject({
      url: expect.stringMatching(/\/uprn\/1\//),
      withCredentials: true,
    }),
  );
});

test('a home without a recorded sale still shows its past listings', async () => {
  const history = { historicSales: [], historicListings: [{ date: '2019-05-01', price: 220_000 }] };
  await renderScreen(SCREEN.MY_HOME, undefined, {
    ...ownerOf({ ...property, history }),
    prepare: () => showHome('1'),
  });
  expect(await screen.findByText('£220,000')).toBeOnTheScreen();
});

const NO_FIGURES = { priceRangeLabel: '£300k', dataV2: { __typename: 'BucketStatsNoData' } };
const NONE = 'There are no similar homes for sale in this price range.';
const FAILED = 'We couldn’t load this price range.';

const searchesOf = (past30DayImpressionsPerListings: object | null) => ({
  dataV2: { __typename: 'BucketStatsV2', past30DayImpressionsPerListings },
});

const detailsOf = (propertyType: string | null, bedrooms: number | null) => ({
  ...property,
  attributes: { propertyType, bedrooms, userSubmitted: null },
});

test.each<[string, object, object | null, string]>([
  ['a band without figures', property, { lowerPrice: DOWN, currentPrice: NO_FIGURES }, NONE],
  ['no band', property, { lowerPrice: NO_FIGURES, currentPrice: null }, NONE],
  ['a band that failed', property, { lowerPrice: NO_FIGURES, currentPrice: DOWN }, FAILED],
  ['figures that failed', property, { currentPrice: { ...NO_FIGURES, dataV2: DOWN } }, FAILED],
  ['a figure that failed', property, { currentPrice: searchesOf(DOWN) }, '-'],
  ['a figure that is missing', property, { currentPrice: searchesOf(null) }, '0'],
  ['a home without details', { ...property, attributes: null }, DOWN, 'Unlock sale potential'],
  ['a home without bedrooms', detailsOf('flat', 0), DOWN, 'Unlock sale potential'],
  ['a home without a type', detailsOf(null, 2), DOWN, 'Unlock sale potential'],
  ['a home without an estimate', { ...property, saleEstimate: null }, null, 'Demand data unavailable'],
])('buyer demand tells of %s', async (_, home, insights, text) => {
  await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers: {
      myHomeProperty: { property: home },
      buyerDemandData: { property: { uprn: '1', buyerDemandData: { insights } } },
    },
    prepare: () => showHome('1'),
  });

  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByText('Try again')).toHaveLength(text === FAILED ? 1 : 0);
});

test.each<[string, object]>([
  ['details', DOWN],
  ['corrections', { propertyType: null, bedrooms: 3, userSubmitted: DOWN }],
])('an owner is not asked again for %s that failed', async (_, attributes) => {
  const corrected = { propertyType: 'flat', bedrooms: 2 };
  const answers = {
    myHomeProperty: { property: { ...property, attributes } },
    buyerDemandData: { property: { uprn: '1', buyerDemandData: { insights: { currentPrice: NO_FIGURES } } } },
  };
  await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers,
    prepare: () => showHome('1'),
  });
  expect(await screen.findByText('Demand data unavailable')).toBeOnTheScreen();
  expect(screen.queryByText('Unlock sale potential')).toBeNull();
  expect(screen.queryByLabelText('3 bedrooms')).toBeNull();

  answers.myHomeProperty.property.attributes = { ...corrected, userSubmitted: corrected };
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(NONE)).toBeOnTheScreen();
});

test('a band that failed beside another one can be asked for again', async () => {
  const demandOf = (insights: object) => ({ property: { uprn: '1', buyerDemandData: { insights } } });
  const answers = {
    myHomeProperty: { property },
    buyerDemandData: demandOf({ currentPrice: NO_FIGURES, lowerPrice: DOWN }),
  };
  await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers,
    prepare: () => showHome('1'),
  });
  fireEvent.press(await screen.findByText('Lower'));
  expect(screen.getByText(FAILED)).toBeOnTheScreen();

  answers.buyerDemandData = demandOf({ currentPrice: NO_FIGURES, lowerPrice: NO_FIGURES });
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(NONE)).toBeOnTheScreen();
});

test('buyer demand tells of the chosen price band, and of its latest month', async () => {
  const band = (price: string, searches: number, homes: number, change: number | null = -3) => ({
    priceRangeLabel: price,
    dataV2: {
      __typename: 'BucketStatsV2',
      past30DayImpressionsPerListings: searches,
      impressionsMonthly: [
        { date: '2024-05-01', similarListingsCount: 2 * homes },
        { date: '2025-05-01', similarListingsCount: homes },
      ],
      impressionsMonthlyPercentageChange: 12,
      similarListingsMonthlyChange: change,
    },
  });
  const insights = {
    lowerPrice: band('£200k', 990, 77),
    currentPrice: band('£300k', 880, 66),
    higherPrice: band('£400k', 0, 55, null),
  };
  // What the owner has said counts where the records say nothing.
  const attributes = {
    propertyType: null,
    bedrooms: 0,
    userSubmitted: { propertyType: 'flat', bedrooms: 2 },
  };
  await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [{ property }] } },
    answers: {
      myHomeProperty: { property: { ...property, attributes } },
      buyerDemandData: { property: { uprn: '1', buyerDemandData: { insights } } },
    },
    prepare: () => showHome('1'),
  });
  for (const text of ['880', '66', "12.0% since May '25", "3 homes since May '25"]) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }

  fireEvent.press(screen.getByText(/£200k/));
  expect(screen.getByText('990')).toBeOnTheScreen();
  expect(screen.getByText('77')).toBeOnTheScreen();

  // A price that nobody searches for still has homes to compete with.
  fireEvent.press(screen.getByText(/£400k/));
  expect(screen.getByText('55')).toBeOnTheScreen();
  expect(screen.queryByText(/No change/)).toBeNull();
  expect(screen.queryByText(NONE)).toBeNull();
});

test('a landlord is nudged about a home without a push alert only, and stays a landlord', async () => {
  jest.useFakeTimers();
  // In development no nudge opens. In the other tests it would cover the tab after a moment.
  const replaced = jest.replaceProperty(require('@/config/build'), 'IS_DEV', false);
  jest.spyOn(pushClient, 'getStatus').mockResolvedValue('AUTHORIZED');
  const homeOf = (uprn: string, ids: string[]) => ({
    uprn,
    trackedProperty: { isTracked: true, relationship: 'LANDLORD', permissions: { ids } },
  });
  const { sent } = await renderScreen(
    SCREEN.MY_HOME,
    { initialTab: 'Local Area' },
    {
      ...ownerOf(homeOf('1', ['3', '4']), homeOf('2', [])),
      prepare: () => showHome('1'),
    },
  );
  await passTime(3000);
  expect(screen.queryByText('Turn on app notifications')).toBeNull();

  act(() => showHome('2'));
  await passTime(3000);
  fireEvent.press(screen.getByText('Turn on app notifications'));
  await passTime(1000);
  expect(sent('saveTrackedProperty')).toMatchObject([
    { trackedProperty: { uprn: '2', relationship: 'LANDLORD' } },
  ]);
  replaced.restore();
});
