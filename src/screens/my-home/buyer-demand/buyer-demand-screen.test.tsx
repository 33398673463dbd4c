import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

import { SCREEN } from '@/navigation';

const INSIGHTS = 'getPropertyInsightsAndMatchedAgents';

/** The server begins with the oldest month. */
const nodes = (count: number) => [
  { count: count + 500, date: '2024-05-01', similarListingsCount: 9 },
  { count, date: '2025-05-01', similarListingsCount: 3 },
];

const band = (searches: number, fields: object = {}) => ({
  priceRangeLabel: `£${searches}k`,
  dataV2: {
    __typename: 'BucketStatsV2',
    impressionsMonthlyPercentageChange: 12.25,
    savesMonthlyPercentageChange: 0,
    nearbyListings: [searches],
    impressionsMonthly: nodes(searches),
    impressionsTwoMonthly: nodes(searches + 1),
    impressionsSixMonthly: nodes(searches + 2),
    savesMonthly: nodes(0),
    savesTwoMonthly: nodes(2),
    savesSixMonthly: nodes(3),
    ...fields,
  },
});

const preferring = (estimatePreferenceType: string) => ({
  property: { uprn: '1', estimatePreference: { estimatePreferenceType } },
});

function openReport(answers: RenderOptions['answers'] = {}, bands: object = {}) {
  const insights = {
    lowerPrice: band(1200, { nearbyListings: [] }),
    currentPrice: band(84),
    higherPrice: { dataV2: { __typename: 'BucketStatsNoData' } },
    ...bands,
  };
  const listings = [{ __typename: 'ListingData', listingId: '84' }];
  return renderScreen(
    SCREEN.BUYER_DEMAND,
    { uprn: '1' },
    {
      user: {},
      answers: {
        personalisedEstimate: preferring('quarvo'),
        [INSIGHTS]: {
          property: { uprn: '1', address: { fullAddress: '1 Meadow Close' }, buyerDemandData: { insights } },
        },
        getSortedListings: { getSortedListings: { __typename: 'BaseListings', listings } },
        ...answers,
      },
    },
  );
}

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const panel = () => screen.getByTestId('insight-panel');
const graph = () => screen.getByTestId('buyer-demand-graph');

test.each([
  ['personalised', preferring('personalised'), true, 'Your estimate'],
  ['agent', preferring('agent'), false, 'Quarvo estimate'],
  ['unknown', FAILS, false, 'Quarvo estimate'],
])('with the preference %s it asks once', async (_, personalisedEstimate, usePersonalisedEstimate, label) => {
  const { sent } = await openReport({ personalisedEstimate });

  expect(await screen.findByText(label)).toBeOnTheScreen();
  expect(sent('personalisedEstimate')[0]).toEqual({ uprn: '1' });
  expect(sent(INSIGHTS)).toEqual([
    { uprn: '1', usePersonalisedEstimate, withHistoricListings: false, bedroomTolerance: 1 },
  ]);
});

test('nothing is asked before the preference is known', async () => {
  const { sent } = await openReport({ personalisedEstimate: HANGS });

  expect(screen.getByTestId('buyer-demand-screen-skeleton-loader')).toBeOnTheScreen();
  expect(sent(INSIGHTS)).toEqual([]);
});

test('each band, metric and period has its own figures, and keeps the other choices', async () => {
  const { events, sent } = await openReport();
  await screen.findByTestId('similar-listing-carousel-card-84');
  expect(panel()).toHaveTextContent(/would appear in 84 searches\.That's up 12\.3% since last month\./);

  expect(screen.getByText(/^£1200k/)).toBeOnTheScreen();
  expect(screen.getByText(/^£84k/)).toBeOnTheScreen();

  await press('3 years');
  expect(graph()).toHaveAccessibleName(/May 25: Searches 86, Similar homes 3$/);
  await press('1 year');
  await press('Lower');
  expect(panel()).toHaveTextContent(/1,200 searches/);
  expect(graph()).toHaveAccessibleName(/May 25: Searches 1201, Similar homes 3$/);
  expect(screen.queryByText('Your similar homes')).toBeNull();
  expect(sent('getSortedListings')).toEqual([{ ids: [84], from: 0, size: 20 }]);

  await press('Lower');
  await press('Saves');
  expect(panel()).toHaveTextContent(/could have been saved 0 times\.That's not changed since/);
  expect(graph()).toHaveAccessibleName(/May 25: Saves 2, Similar homes 3$/);
  await press('3 years');
  expect(graph()).toHaveAccessibleName(/May 25: Saves 3, Similar homes 3$/);
  expect(screen.getByText('1 Meadow Close')).toBeOnTheScreen();
  expect(screen.getByText('Last updated')).toBeOnTheScreen();
  expect(screen.getByText(/^\d+ days ago$/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '3 years' })).toBeSelected();
  expect(screen.getByRole('tab', { name: 'Saves' })).toBeSelected();
  await press('6 months');
  expect(graph()).toHaveAccessibleName(/May 25: Saves 0, Similar homes 3$/);

  await waitFor(() =>
    expect(events('Module Interaction')).toMatchObject(
      [
        'time_filter_3years',
        'time_filter_1year',
        'price_lower',
        'metric_saves',
        'time_filter_3years',
        'time_filter_6months',
      ].map((label) => ({ event_label: label })),
    ),
  );
});

test('a period without points says so', async () => {
  await openReport({}, { currentPrice: band(84, { impressionsSixMonthly: [] }) });

  await press('3 years');
  expect(screen.getByText(/show you the 3 years view\./)).toBeOnTheScreen();
});

test.each(['BucketStatsNoData', 'BucketStatsMissingPropertyAttributes'])(
  'a band that cannot be worked out takes the whole page: %s',
  async (__typename) => {
    await openReport({}, { higherPrice: { dataV2: { __typename } } });
    await press('Higher');
    expect(screen.getByTestId('buyer-demand-no-data')).toBeOnTheScreen();
  },
);

test('a band without figures shows no 0; failed listings can be asked for again, and open in My Home', async () => {
  const listings = [{ __typename: 'ListingData', listingId: '84', viewCount: DOWN }];
  let answer = FAILS as () => object;
  const { route } = await openReport(
    { getSortedListings: () => answer() },
    { currentPrice: band(84, { impressionsMonthly: null }) },
  );
  expect(await screen.findByText(/Maybe next month\?/)).toBeOnTheScreen();

  await screen.findByText('We couldn’t load the homes like yours.');
  answer = () => ({ getSortedListings: { __typename: 'BaseListings', listings } });
  fireEvent.press(screen.getByText('Try again'));
  fireEvent.press(await screen.findByTestId('similar-listing-carousel-card-84'));
  expect(route()).toMatchObject({ name: SCREEN.MY_HOME_LISTING_CARD, params: { listingId: '84' } });
});

const halfReport = (insights: unknown) => () => ({ property: { uprn: '1', buyerDemandData: { insights } } });

test.each([
  ['report', FAILS as () => object],
  ['report’s insights', halfReport(DOWN)],
  ['report’s bands', halfReport({ lowerPrice: DOWN, currentPrice: DOWN, higherPrice: DOWN })],
  ['report’s only band', halfReport({ lowerPrice: DOWN, currentPrice: null, higherPrice: null })],
])('a %s that failed can be asked for again, and none leads back to My Home', async (_, failure) => {
  let answer = failure;
  const { route } = await openReport({ [INSIGHTS]: () => answer() });
  await screen.findByText('We couldn’t load your market potential report.');

  answer = () => ({ property: { uprn: '1', buyerDemandData: null } });
  fireEvent.press(screen.getByText('Try again'));
  await press('Back to My Home');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.MY_HOME));
});

test.each<[string, unknown]>([
  ['band', DOWN],
  ['band’s figures', { priceRangeLabel: '£250k', dataV2: DOWN }],
  ['band’s change of searches', band(1200, { impressionsMonthlyPercentageChange: DOWN })],
  ['band’s change of saves', band(1200, { savesMonthlyPercentageChange: DOWN })],
])('a %s that failed can be asked for again, with the other bands in reach', async (_, failure) => {
  let lowerPrice = failure;
  await openReport({ [INSIGHTS]: () => halfReport({ lowerPrice, currentPrice: band(84) })() });
  await press('Lower');
  expect(screen.queryByTestId('insight-panel')).toBeNull();
  await press('Quarvo estimate');
  expect(panel()).toHaveTextContent(/84 searches/);

  await press('Lower');
  lowerPrice = band(1200);
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(/1,200 searches/)).toBeOnTheScreen();
});

test('a link to a home that the server does not know leads back to My Home', async () => {
  await openReport({ [INSIGHTS]: { property: null } });
  expect(await screen.findByText('Back to My Home')).toBeOnTheScreen();
});

test('a valuation is asked for on the signed-in web page', async () => {
  const { events, route } = await openReport();

  await press('Request a valuation');
  expect(route()?.params).toMatchObject({
    url: expect.stringMatching(/\/uprn\/1\/sell\/find-agents\/$/),
    withCredentials: true,
  });
  await waitFor(() =>
    expect(events('Agent Valuation Clickout')).toMatchObject([
      { taxonomy: { screen: 'buyerDemand', property_id: '1' } },
    ]),
  );
});
