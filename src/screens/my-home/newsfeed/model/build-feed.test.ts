import type { MyHomeProperty } from '@/features/property/vocabulary';

import { buildFeed, type FeedSources } from './build-feed';
import { formatRelativeDate } from './dates';
import { buildNewListingCards, buildSearchPath, matchesPropertyType } from './new-listings';
import { formatLifeCycleStatus } from './recently-sold';

const NOW = new Date('2025-06-15T12:00:00Z');
const SEMI = { propertyType: 'semi_detached', bedrooms: 3 };

beforeAll(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());

function feedOf(sources: object, mortgageEndDate?: string) {
  const equity = { hasMortgage: true, mortgageEndDate, mortgageEndDateLastUpdated: '2024-01-01' };
  const home = { attributes: SEMI, trackedProperty: { equity } } as MyHomeProperty;
  return buildFeed(home, { newListings: [], ...sources } as FeedSources);
}

function demand(before: number, latest: number, similarListingsMonthlyChange?: number) {
  const impressionsMonthly = [
    { date: '2025-04-01', count: 800, similarListingsCount: before },
    { date: '2025-05-01', count: 900, similarListingsCount: latest },
  ];
  const changes = { impressionsMonthlyPercentageChange: 12, similarListingsMonthlyChange };
  const dataV2 = { __typename: 'BucketStatsV2', impressionsMonthly, ...changes };
  return { property: { buyerDemandData: { insights: { currentPrice: { dataV2 } } } } };
}

const paragraph = (...content: object[]) => ({ nodeType: 'paragraph', content });
const text = (value: string, marks: object[] = []) => ({ nodeType: 'text', value, marks });

function insights(publishedDate: string, content: object[] = []) {
  const localArea = { name: 'Oxford', insights: { keyTakeaways: { publishedDate, body: { content } } } };
  return { insightsArea: { __typename: 'InsightsArea', localArea } };
}

function sold(...listings: object[]) {
  const priceBandLow = listings.map((fields, index) => ({
    listingId: `${index}`,
    lifeCycleStatus: 'sold',
    propertyType: null,
    totalBedrooms: null,
    bathrooms: 2,
    livingRooms: 1,
    pseudoFirstPublishedDate: `2025-03-1${index}`,
    content: [{ type: 'property_image', filename: 'front.jpg' }],
    ...fields,
  }));
  return { property: { buyerDemandData: { priceBandLow, priceBandMedium: null } } };
}

const history = {
  property: {
    saleEstimates: [
      { builtAt: '2024-05-01', currentPrice: 250_000 },
      { builtAt: '2025-05-01', currentPrice: 300_000 },
      { builtAt: '2025-06-01', ingestedAt: '2025-06-04', currentPrice: 402_000 },
    ],
  },
};

describe('the order of the feed', () => {
  const sources = {
    history,
    demand: demand(20, 21),
    sold: sold({}),
    newListings: buildNewListingCards([{ listingId: '9', lastPublishedDate: '2025-05-20T00:00:00Z' }], SEMI),
  };
  const others = ['new_listing', 'market_activity', 'buyer_demand', 'recently_sold', 'mortgage_expiry'];

  test.each([
    [
      'newest first, and equal instants in build order',
      '2025-05-20',
      ['valuation_change', 'market_report', ...others],
    ],
    ['an unreadable date costs its own card only', 'last May', ['valuation_change', ...others]],
  ])('%s', (_name, reportDate, types) => {
    const feed = feedOf({ ...sources, insights: insights(reportDate) }, '2025-08-31');
    expect(feed.map(({ type }) => type)).toEqual(types);
  });
});

test.each([
  ['2025-08-31', [{ publishDate: '2025-03-03T00:00:00.000Z', hasEnded: false }]],
  ['2025-06-02', [{ publishDate: '2024-12-02T00:00:00.000Z', hasEnded: false }]],
  ['2025-05-20', [{ publishDate: '2024-11-20T00:00:00.000Z', hasEnded: true }]],
  ['2025-03-01', [{ publishDate: '2024-09-01T00:00:00.000Z', hasEnded: true }]],
  ['2025-02-28', []],
  ['2025-12-20', []],
  ['soon', []],
])('a deal that ends %s has the cards %j', (endDate, cards) => {
  expect(feedOf({}, endDate)).toMatchObject(cards);
});

test.each([
  [20, 21, undefined, "That's a 5.0% increase compared to last month."],
  [20, 21, -0.06, "That's a 0.1% decrease compared to last month."],
  [6, 4, -2, "That's a 33.3% decrease compared to last month."],
  [20, 21, -0.04, undefined],
  [10, 10, undefined, undefined],
  [0, 5, 12, undefined],
])(
  'similar homes going from %d to %d, with a reported change of %p, read %p',
  (before, latest, change, bodyText) => {
    const feed = feedOf({ demand: demand(before, latest, change) });

    expect(feed.find((card) => card.type === 'market_activity')?.bodyText).toBe(bodyText);
    expect(feed.at(-1)).toMatchObject({
      publishDate: '2025-05-03T00:00:00.000Z',
      searchCount: 900,
      searchPercentageChange: 12,
      monthlyImpressions: [{ count: 800 }, { count: 900 }],
    });
  },
);

test('demand whose figures have failed is left out, not told as 0', () => {
  expect(feedOf({ demand: demand(10, undefined as never) })).toEqual([]);
});

const OUR_ESTIMATE = {
  currentPrice: 402_000,
  publishDate: '2025-06-04',
  percentageChange: 34,
  showPercentageChange: true,
};

test.each([
  ['quarvo', OUR_ESTIMATE],
  ['agent', OUR_ESTIMATE],
  ['personalised', { currentPrice: 450_000, publishDate: '2025-02-02', showPercentageChange: false }],
])('the valuation card follows the preference %s', (estimatePreferenceType, card) => {
  const property = {
    estimatePreference: { estimatePreferenceType },
    latestPersonalisedEstimate: { estimate: 450_000, date: '2025-02-02' },
  };
  expect(feedOf({ history, personalised: { property } })).toMatchObject([card]);
});

test('sources that answer nothing bring no cards', () => {
  const nothing = { property: null };
  const sources = { demand: nothing, sold: nothing, history: nothing, personalised: nothing };
  expect(feedOf({ ...sources, insights: { insightsArea: null } })).toEqual([]);
});

test('the report card takes three paragraphs from any depth, and makes their figures bold', () => {
  const bold = [{ type: 'bold' }];
  const list = {
    nodeType: 'unordered-list',
    content: [{ nodeType: 'list-item', content: [paragraph(text('Up 4.5% to £300,000, again'))] }],
  };
  const content = [
    paragraph(),
    { nodeType: 'hr', content: null },
    list,
    paragraph(text('By 2%', [{ type: 'italic' }])),
    paragraph(text('c')),
    paragraph(text('d')),
  ];

  expect(feedOf({ insights: insights('2025-05-01', content) })).toMatchObject([
    {
      insights: [
        [text('Up '), text('4.5%', bold), text(' to '), text('£300,000', bold), text(', again')],
        [text('By 2%', [{ type: 'italic' }])],
        [text('c')],
      ],
    },
  ]);
});

test.each<[object, string[]]>([
  [{}, ['3', '2', '1']],
  [{ lifeCycleStatus: 'for_sale' }, ['2', '1', '0']],
  [{ content: [{ type: 'floor_plan', filename: 'plan.jpg' }] }, ['2', '1', '0']],
  [{ propertyType: 'Maisonette' }, ['2', '1', '0']],
  [{ totalBedrooms: 4 }, ['3', '2', '1']],
  [{ totalBedrooms: 5 }, ['2', '1', '0']],
  [{ pseudoFirstPublishedDate: 'March' }, ['2', '1', '0']],
])('when the newest of four sold listings has %j, the feed shows %j', (fields, ids) => {
  expect(feedOf({ sold: sold({}, {}, {}, fields) })).toMatchObject(
    ids.map((listingId) => ({ listingId, priceLabel: 'Price not available', bathrooms: 2, livingRooms: 1 })),
  );
});

test.each([
  [SEMI, 'houses', 'beds_min=2&beds_max=4&'],
  [{ propertyType: 'Converted flat', bedrooms: 1 }, 'flats', 'beds_min=1&beds_max=2&'],
  [{ bedrooms: 0 }, 'property', ''],
])('the search for %j', (home, kind, beds) => {
  expect(buildSearchPath('sw1a 1aa', 0.25, home)).toBe(
    `/for-sale/${kind}/sw1a-1aa/?${beds}q=SW1A+1AA&radius=0.25&results_sort=newest_listings&page_size=3&search_source=for-sale`,
  );
});

test.each([
  [{ propertyType: 'detached' }, SEMI, 1],
  [{ propertyType: 'flat' }, SEMI, 0],
  [{ propertyType: 'flat' }, {}, 1],
  [{ features: [{ iconId: 'bed', content: 4 }] }, SEMI, 1],
  [{ features: [{ iconId: 'bed', content: 5 }] }, SEMI, 0],
])('a new listing with %j near the home %j makes %i cards', (fields, home, cards) => {
  expect(buildNewListingCards([{ listingId: '9', ...fields }], home)).toHaveLength(cards);
});

test('a new listing shows its rooms', () => {
  const features = [
    { iconId: 'bed', content: 3 },
    { iconId: 'bath', content: 2 },
    { iconId: 'chair', content: 1 },
  ];
  expect(buildNewListingCards([{ listingId: '9', features }], SEMI)).toMatchObject([
    { bedrooms: 3, bathrooms: 2, livingRooms: 1 },
  ]);
});

test.each([
  ['Semi-detached house', 'end_terrace', true],
  ['semi_detached', 'flat', false],
  ['semi_detached', 'cottage', false],
  ['Bungalow', 'bungalow ', true],
  ['Bungalow', 'detached_bungalow', false],
  ['flat', null, true],
])('a %s is like a new listing of type %s: %s', (home, listing, isLike) => {
  expect(matchesPropertyType(home, listing)).toBe(isLike);
});

test.each([
  [-3, 'Today'],
  [0.95, 'Today'],
  [1, '1 day ago'],
  [13, '1 week ago'],
  [30, '4 weeks ago'],
  [45, '1 month ago'],
  [400, '13 months ago'],
])('%d days back reads "%s"', (days, words) => {
  expect(formatRelativeDate(new Date(NOW.getTime() - days * 86_400_000).toISOString())).toBe(words);
});

test.each([
  ['sale_under_offer', 'Under offer'],
  ['rent_under_offer', 'Rent Under Offer'],
  ['SSTC', 'Sold STC'],
])('the status %s reads "%s"', (status, words) => {
  expect(formatLifeCycleStatus(status)).toBe(words);
});
