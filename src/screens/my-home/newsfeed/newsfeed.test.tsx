/*
 * Tests the feed through the whole My Home screen, with answers made up for its queries.
 * `openFeed` renders the screen for one home whose nearby searches are answered by radius, and the
 * tests then look at what is drawn, which requests were sent and which events were reported. They
 * cover when the feed appears or gives way to Sell, where its cards lead, and how it behaves as
 * the user switches tabs and homes.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { ownerOf } from '@test/owner-of';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';

import { goBack, openInTabs, SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { showHome } from '@/services/current-user';
import { renewShown } from '@/services/network';
import { delay } from '@/utils/async';

/**
 * The listings made below are terraces with three bedrooms. Matched against the uncorrected flat
 * with one bedroom they would all be filtered out, so the tests also show that the owner's
 * corrections count.
 */
const HOME = {
  uprn: '1',
  address: { fullAddress: '1 Meadow Close', postcode: 'OX4 1AA', outcode: 'OX4' },
  // The owner has corrected the record.
  attributes: { propertyType: 'flat', bedrooms: 1, userSubmitted: { propertyType: 'terraced', bedrooms: 3 } },
  trackedProperty: { isTracked: true, relationship: 'HOMEOWNER', equity: null },
  saleEstimates: null,
  buyerDemandData: null,
};

const NO_INSIGHTS = { insightsArea: { __typename: 'InsightsAreaError' } };

/** Terraces by the radius that finds them. Null is a search that fails. */
type Found = Record<string, string[] | null | Promise<string[]>>;

type Options = RenderOptions & { home?: object; others?: { uprn: string }[] };

/**
 * `home` replaces whole top-level fields of `HOME`, not nested ones. `others` are further homes of
 * the same owner.
 */
function openFeed(found: Found, { home = {}, others = [], answers, ...options }: Options = {}) {
  const owner = ownerOf({ ...HOME, ...home }, ...others);

  async function searchListingsHomepage(variables: Record<string, unknown>) {
    // `found` is read at the time of the request, so a test may change it after rendering. The
    // `await` lets a pending promise hold a search open, and a radius that is not listed finds
    // nothing.
    const ids = await found[radiusOf(variables)];
    if (ids === null) return (FAILS as () => object)();
    // The id makes address and price recognisable: `1` becomes "1 New Road" at £100,000. The
    // shared date of 1 May 2025 lets cards with later dates come first.
    const regular = (ids ?? []).map((listingId) => ({
      listingId,
      address: `${listingId} New Road`,
      image: { src: 'front.jpg' },
      gallery: ['back.jpg'],
      propertyType: 'terraced',
      features: [{ iconId: 'bed', content: 3 }],
      price: `£${listingId}00,000`,
      lastPublishedDate: '2025-05-01',
    }));
    return { searchListings: { listings: { regular } } };
  }

  // Later spreads win: a test's `answers` replace the defaults one operation at a time, while
  // `flags` in the options replace the whole list.
  return renderScreen(SCREEN.MY_HOME, undefined, {
    flags: [AmplitudeFlag.MY_HOME_NEWSFEED],
    user: owner.user,
    answers: {
      ...owner.answers,
      NewsfeedInsights: NO_INSIGHTS,
      searchListingsHomepage,
      ...answers,
    },
    ...options,
  });
}

/**
 * The radius is taken from the search path inside the variables, wherever that path stands in
 * them.
 */
const radiusOf = (variables: Record<string, unknown>) =>
  /radius=([\d.]+)/.exec(JSON.stringify(variables))?.[1] ?? '';
const THREE_NEARBY = { '0.25': ['1', '2', '3'] };
const findFeed = () => screen.findAllByText('New to market');

// The search widens until three different homes are found. In the second row 1, 2 and 2, 3 make
// three after the repeat is dropped, and in the third row 0.5 brings nothing new, so radius 1 is
// asked too. A failed search counts as one that found nothing.
test.each<[Found, string[]]>([
  [THREE_NEARBY, ['0.25']],
  [{ '0.25': ['1', '2'], '0.5': ['2', '3'] }, ['0.25', '0.5']],
  [{ '0.25': ['1', '2'], '0.5': ['1', '2'], '1': ['3'] }, ['0.25', '0.5', '1']],
  [{ '0.25': null, '0.5': ['1', '2', '3'] }, ['0.25', '0.5']],
])('finding %j takes the searches %j', async (found, radii) => {
  const { sent, events } = await openFeed(found);

  await findFeed();
  // A search that has failed is repeated once.
  expect([...new Set(sent('searchListingsHomepage').map(radiusOf))]).toEqual(radii);
  // The count is that of the three new listings, as the home has no data for other cards.
  await waitFor(() =>
    expect(events('Viewed Page')).toMatchObject([
      { taxonomy: { screen: 'myHomeFeed', feed_content_count: 3 } },
    ]),
  );
});

// Two cards are too few for a feed. The number tells how often "Newsfeed No Data" is expected:
// once when the answers came but held too little, and not at all when a source failed.
test.each<[string, Options, number, Found?]>([
  ['two cards', {}, 1, { '0.25': ['1', '2'] }],
  [
    'a home without a postcode',
    { home: { address: { fullAddress: 'A field', postcode: null, outcode: null } } },
    1,
  ],
  ['a failed source', { answers: { myHomeRecentlySoldListings: FAILS } }, 0],
  ['failed insights', { answers: { NewsfeedInsights: FAILS } }, 0],
])('for %s the feed gives way to Sell', async (_name, options, noDataEvents, found = THREE_NEARBY) => {
  const { events } = await openFeed(found, options);

  // Waiting for the Sell page view first makes sure the feed has been decided before its absence
  // is checked.
  await waitFor(() => expect(events('Viewed Page')).toMatchObject([{ taxonomy: { screen: 'myHomeSell' } }]));
  expect(screen.queryByText('Feed')).toBeNull();
  expect(events('Newsfeed No Data')).toHaveLength(noDataEvents);
});

const month = (date: string, similarListingsCount: number) => ({ date, count: 90, similarListingsCount });
/**
 * Similar homes rise from 4 to 6, which is 2 homes or 50 per cent. The reported change of 50
 * differs from 2, so it is taken as a percentage as it stands.
 */
const impressionsMonthly = [month('2025-04-01', 4), month('2025-05-01', 6)];
const changes = { impressionsMonthlyPercentageChange: -12, similarListingsMonthlyChange: 50 };
/**
 * May is the latest month, so the demand cards are dated 3 and 9 May. Both stand before the
 * listings of 1 May and are among the first rows drawn.
 */
const DEMAND = {
  insights: { currentPrice: { dataV2: { __typename: 'BucketStatsV2', impressionsMonthly, ...changes } } },
};
/**
 * Dated one day after the new listings, so that the sold home comes first and is drawn.
 */
const SOLD = {
  listingId: '8',
  lifeCycleStatus: 'sold',
  displayAddress: '8 Old Lane',
  pseudoFirstPublishedDate: '2025-05-02',
  pricing: { price: 410_000 },
  totalBedrooms: 3,
  propertyType: 'terraced',
  content: [{ type: 'property_image', filename: 'front.jpg' }],
};
const keyTakeaways = {
  publishedDate: '2025-05-20',
  body: { content: [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: 'Prices rose' }] }] },
};
const insightsArea = {
  __typename: 'InsightsArea',
  localArea: { name: 'Oxford', insights: { keyTakeaways } },
};

/**
 * Answers with the report only for the right outcode, so a query sent with another one would leave
 * the card out.
 */
const insightsOf = ({ outcode }: { outcode?: unknown }) =>
  outcode === 'OX4' ? { insightsArea } : NO_INSIGHTS;

// Only the first cards are drawn.
test.each<[card: string, Options, says: RegExp, name: string, params: object, changes?: string[]]>([
  ['new_listing', {}, /£100,000.*1 New Road/, SCREEN.MY_HOME_LISTING_CARD, { listingId: '1' }],
  [
    'recently_sold',
    { home: { buyerDemandData: { priceBandLow: [SOLD] } } },
    /^Sold in your area.*Asking price£410,000.*8 Old Lane/,
    SCREEN.MY_HOME_LISTING_CARD,
    { listingId: '8' },
  ],
  [
    'buyer_demand',
    { home: { buyerDemandData: DEMAND } },
    /appear in 90 searches12.0%and.*compete with 6 similar homes50.0%/,
    SCREEN.BUYER_DEMAND,
    { uprn: '1' },
    ['down 12.0%', 'up 50.0%'],
  ],
  [
    'market_activity',
    { home: { buyerDemandData: DEMAND } },
    /6 comparable homes.*50.0%increase/,
    SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP,
    { uprn: '1' },
    ['up 50.0%'],
  ],
  [
    'market_report',
    { answers: { NewsfeedInsights: insightsOf, getLocalMarketInsights: insightsOf } },
    /May 2025 update.*Oxford.*1Prices rose/,
    SCREEN.LOCAL_MARKET_STATS,
    { property: { uprn: '1' } },
  ],
])(
  'the card %s tells its figures, and all of it leads on',
  async (card, options, says, name, params, changes = []) => {
    const { route } = await openFeed(THREE_NEARBY, options);
    await screen.findAllByTestId(`newsfeed-card-${card}`);
    // Looked up anew at each use, since going to another screen and back may replace the elements.
    const getCard = () => screen.getAllByTestId(`newsfeed-card-${card}`)[0]!;
    // A map in a card is only a picture.
    const getButtons = () => within(getCard()).getAllByRole('button', { name: /^(?!Map)/ });
    expect(getCard()).toHaveTextContent(says);
    const photos = within(getCard()).queryAllByTestId('carousel-image', { includeHiddenElements: true });
    const rooms = within(getCard()).queryAllByLabelText('3 bedrooms');
    const isListing = name === SCREEN.MY_HOME_LISTING_CARD;
    // Photos and room counts belong to the two cards that open a listing, and the others must show
    // neither.
    expect([photos.length > 0, rooms.length > 0]).toEqual([isListing, isListing]);
    const badges = within(getCard()).queryAllByLabelText(/^(up|down) /);
    expect(badges.map(({ props }) => props['aria-label'])).toEqual(changes);

    // Each button of the card is pressed in turn and has to lead to the same screen, with `goBack`
    // restoring the feed before the next.
    for (const index of getButtons().keys()) {
      await act(async () => fireEvent.press(getButtons()[index]!));
      expect(route()).toMatchObject({ name, params });
      act(goBack);
    }
  },
);

test.each([
  ['is compared with the last one', 'quarvo', '£270,000', 1],
  ['stands alone where it is the owner’s own', 'personalised', '£350,000', 0],
])('the card of a new value leads to Sell, and %s', async (_, estimatePreferenceType, value, comparisons) => {
  // The reported value falls from 300,000 to 270,000, hence "down 10.0%". `ingestedAt` dates the
  // card 3 May, ahead of the listings.
  const saleEstimates = [
    { builtAt: '2025-04-01', currentPrice: 300_000 },
    { builtAt: '2025-05-02', ingestedAt: '2025-05-03', currentPrice: 270_000 },
  ];
  const estimatePreference = { estimatePreferenceType, estimateValue: null };
  const latestPersonalisedEstimate = { estimate: 350_000, date: '2025-05-04' };
  const home = { saleEstimates, estimatePreference, latestPersonalisedEstimate };
  await openFeed(THREE_NEARBY, { home });
  const card = within(await screen.findByTestId('newsfeed-card-valuation_change'));
  expect(card.getByText(value)).toBeOnTheScreen();
  // With the personalised preference the card shows £350,000 and no comparison, as the percentage
  // belongs to the reported estimates.
  expect(card.queryAllByLabelText('down 10.0%')).toHaveLength(comparisons);

  fireEvent.press(screen.getByLabelText('Explore your estimate'));
  expect(screen.getByRole('tab', { name: 'Sell', selected: true })).toBeOnTheScreen();
});

test.each([
  ['without a postcode has no feed', null, { screen: 'myHomeSell' }],
  [
    'whose area is unknown has no report in its feed',
    'OX4 1AB',
    { screen: 'myHomeFeed', feed_content_count: 3 },
  ],
])('next to one that has all, a home %s', async (_, postcode, taxonomy) => {
  // The second home never has an outcode. With a postcode it still gets its three listings, and
  // without one no search can be made.
  const next = { ...HOME, uprn: '2', address: { fullAddress: 'A field', postcode, outcode: null } };
  const keyTakeaways = { publishedDate: '2025-05-20', body: { content: [] } };
  // This answer ignores what was asked, so a report card for the second home would mean the query
  // ran, or the first home's answer was kept, although the area is unknown.
  const insightsArea = { __typename: 'InsightsArea', localArea: { insights: { keyTakeaways } } };
  // Local Area asks for the same record.
  const answers = { NewsfeedInsights: { insightsArea }, getLocalMarketInsights: { insightsArea } };
  const { events } = await openFeed(THREE_NEARBY, { others: [next], answers });
  await screen.findByTestId('newsfeed-card-market_report');

  await act(async () => showHome('2'));
  await screen.findAllByText('A field');
  // Its tab is reported as soon as the home's feed is decided.
  await waitFor(() => expect(events('Viewed Page')).toMatchObject([{}, { taxonomy }]));
  const feeds = taxonomy.screen === 'myHomeFeed' ? 1 : 0;
  expect(screen.queryAllByRole('tab', { name: 'Feed' })).toHaveLength(feeds);
  // Hidden elements are included because a card left behind in a tab out of sight would otherwise
  // go unnoticed.
  expect(screen.queryByTestId('newsfeed-card-market_report', { includeHiddenElements: true })).toBeNull();
});

describe('the Feed comes and goes out of sight', () => {
  const hasFeed = () => screen.queryByRole('tab', { name: 'Feed' }) !== null;
  // The delay lets answers and the renders they cause settle, which matters where a test then
  // checks that nothing has changed.
  async function actAndWait(action: () => void) {
    act(action);
    await act(() => delay(100));
  }
  const openTab = (name: string) => actAndWait(() => fireEvent.press(screen.getByRole('tab', { name })));
  const leaveAndReturn = async () => {
    await actAndWait(() => openInTabs(SCREEN.ACCOUNT));
    await actAndWait(() => openInTabs(SCREEN.MY_HOME));
  };

  // Every one of these sources can take the feed away when it fails. The answer that follows must
  // not bring the tab back under the user's eyes, only after the screen has been left.
  test.each(['NewsfeedInsights', 'myHomeRecentlySoldListings', 'buyerDemandData', 'myHomeHistory'])(
    'it is back at the next visit once a failed %s has been answered',
    async (operation) => {
      const home = { buyerDemandData: {} };
      const known = ownerOf({ ...HOME, ...home }).answers;
      const answer = (variables: object) => known[operation]?.(variables) ?? NO_INSIGHTS;
      let isDown = true;
      const answers = {
        getLocalMarketInsights: FAILS,
        // `isDown` is read on each request, so setting it to false is enough to mend the source
        // for later requests.
        [operation]: (variables: object) => (isDown ? (FAILS as () => object)() : answer(variables)),
      };
      const { sent } = await openFeed(THREE_NEARBY, { home, answers });
      await waitFor(() => expect(hasFeed()).toBe(false));

      isDown = false;
      // Counted before the other tabs open, to prove that visiting them sends the failed query
      // again.
      const asked = sent(operation).length;
      await openTab('Local Area');
      await openTab('Sell');
      expect(sent(operation).length).toBeGreaterThan(asked);
      // The source has answered by now, yet the tab stays away until the user leaves and returns.
      expect(hasFeed()).toBe(false);

      await leaveAndReturn();
      expect(hasFeed()).toBe(true);
      // The returning Feed tab must not take the selection from the tab the user was on.
      expect(screen.getByRole('tab', { name: 'Sell', selected: true })).toBeOnTheScreen();
    },
  );

  test('it stays while it is read, though a newer answer leaves nothing for it', async () => {
    const found: Found = { ...THREE_NEARBY };
    await openFeed(found);
    await findFeed();

    let widen = () => {};
    // The nearest search now finds nothing and the wider one stays pending until `widen` is
    // called. A promise runs its function at once, so `widen` already holds the resolver when
    // `Object.assign` returns.
    Object.assign(found, { '0.25': [], '0.5': new Promise((resolve) => (widen = () => resolve([]))) });
    // The time is worked out once, so from here `Date.now` stands still a minute ahead.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    await actAndWait(renewShown);
    expect(screen.getByText('No updates available yet')).toBeOnTheScreen();
    await actAndWait(widen);
    // Even with the last search answered and no cards left, the tab remains while it is open.
    // Leaving and returning then removes it.
    expect(hasFeed()).toBe(true);

    await leaveAndReturn();
    expect(hasFeed()).toBe(false);
  });
});

test('what stands in another tab counts as shown when that tab first opens', async () => {
  const { events } = await openFeed(THREE_NEARBY);
  // Counts what the two other tabs have reported so far, read afresh on each call.
  const shown = () => ({
    'Mortgage & Equity': events('Module Shown').filter((event) =>
      JSON.stringify(event).includes('benefits_of_remortgaging'),
    ).length,
    Sell: events('Buyer Demand Tool').length,
  });
  await findFeed();
  expect(shown()).toEqual({ 'Mortgage & Equity': 0, Sell: 0 });

  // Each tab is opened twice, so the final count of 1 shows both that the first visit reports and
  // that the second does not report again.
  for (const name of ['Mortgage & Equity', 'Sell', 'Mortgage & Equity', 'Sell']) {
    await act(async () => fireEvent.press(screen.getByRole('tab', { name })));
  }
  await waitFor(() => expect(shown()).toEqual({ 'Mortgage & Equity': 1, Sell: 1 }));
});

test.each([
  ['asks to switch before the month in which the deal ends', 40, 1],
  ['stays without that once it has ended', -40, 0],
])('the mortgage reminder leads to advice, and %s', async (_, days, times) => {
  // 40 days ahead or behind, in milliseconds, places the end of the deal relative to the day the
  // test runs.
  const endDate = new Date(Date.now() + days * 86_400_000);
  const mortgageEndDate = endDate.toISOString();
  // `buildMortgageExpiryCard` makes no card without a date of last update, so one has to be given.
  const equity = { hasMortgage: true, mortgageEndDate, mortgageEndDateLastUpdated: '2020-01-01' };
  const home = { trackedProperty: { ...HOME.trackedProperty, equity } };
  const { route } = await openFeed(THREE_NEARBY, { home });

  expect(await screen.findByText('Mortgage reminder')).toBeOnTheScreen();
  const month = endDate.toLocaleDateString('en-GB', { month: 'long', year: 'numeric' });
  // The first check counts any such request, the second also demands the right month, so a wrong
  // month fails too.
  expect(screen.queryAllByText(/switch before/)).toHaveLength(times);
  expect(screen.queryAllByText(new RegExp(`switch before ${month}`))).toHaveLength(times);

  fireEvent.press(screen.getByLabelText('Get expert advice'));
  expect(route()).toMatchObject({ name: SCREEN.NUSK_HANDOVER_SCREEN, params: { uprn: '1' } });
});

test('without its flag the feed asks for nothing', async () => {
  const { sent, events } = await openFeed(THREE_NEARBY, { flags: [] });

  // The page view comes first, so that requests the feed might make on opening would already have
  // been recorded.
  await waitFor(() => expect(events('Viewed Page')).toHaveLength(1));
  expect([...sent('NewsfeedInsights'), ...sent('searchListingsHomepage')]).toEqual([]);
});
