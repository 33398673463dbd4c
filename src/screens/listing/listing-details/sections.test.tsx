import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';

const NO_MATERIAL = {
  content: null,
  floorPlan: { pdf: [] },
  embeddedContent: null,
  pointsOfInterest: [],
  additionalLinks: [],
  epc: null,
  ntsInfo: null,
};

async function openListing(fields: object, { answers, ...options }: RenderOptions = {}) {
  const listingDetails = { __typename: 'ListingData', publicationStatus: 'Live', ...NO_MATERIAL, ...fields };
  const app = await renderScreen(
    SCREEN.LISTING_DETAILS,
    { listingId: '1' },
    { ...options, answers: { getListingDetails: { listingDetails }, ...answers } },
  );
  await screen.findByText('More information');
  return app;
}

describe('"More information"', () => {
  const [A, B, NO_URL] = [{ url: 'https://a.example' }, { url: 'https://b.example' }, { url: '' }];
  const embedded = (lists: object) => ({ embeddedContent: { videos: [], tours: [], links: [], ...lists } });
  const rows = () =>
    screen
      .getAllByTestId(/^(floorplans|video|virtual-tour|landmarks|nts-info|downloads|report)-button$/)
      .map(({ props }) => props.testID.replace('-button', ''));

  test.each([
    ['no material', {}, ['nts-info']],
    ['a tour sent as a video too', embedded({ videos: [A], tours: [A] }), ['virtual-tour', 'nts-info']],
    ['a video and a link', embedded({ videos: [A], links: [B] }), ['video', 'virtual-tour', 'nts-info']],
    ['no addresses', embedded({ videos: [NO_URL], links: [NO_URL] }), ['nts-info']],
    ['an empty certificate', { epc: { image: [], pdf: null } }, ['nts-info', 'downloads']],
    ['a certificate as a file', { epc: { image: null, pdf: [{}] } }, ['nts-info', 'downloads']],
  ])('%s', async (_case, fields, expected) => {
    await openListing(fields);
    expect(rows()).toEqual(expected);
  });

  const PLAN = { original: 'https://a.example/plan' };
  const UPSTAIRS = { original: 'https://a.example/upstairs' };
  const EPC = { image: null, pdf: [PLAN] };
  const LINK = { __typename: 'AdditionalLink', href: 'https://a.example/brochure' };
  const HOME = { listingId: '1', title: 'A cottage', displayAddress: '1 High Street', section: 'for-sale' };

  test.each([
    ['video', embedded({ videos: [NO_URL, B] }), SCREEN.WEB_VIEW, { title: 'Video', ...B }, 'Click Video'],
    [
      'virtual-tour',
      embedded({ videos: [A], links: [B] }),
      SCREEN.WEB_VIEW,
      { title: 'Virtual tour', ...B },
      'Click Virtual Tour',
    ],
    [
      'landmarks',
      { pointsOfInterest: [{ title: 'Oxford' }] },
      SCREEN.LISTING_LANDMARKS,
      { pointsOfInterest: [{ title: 'Oxford' }] },
      'Click Nearby',
    ],
    [
      'downloads',
      { epc: EPC, additionalLinks: [LINK] },
      SCREEN.LISTING_DOWNLOADS,
      { epc: EPC, additionalLinks: [LINK] },
      'Click Downloads',
    ],
    [
      'floorplans',
      { content: { floorPlan: [PLAN, UPSTAIRS] } },
      SCREEN.IMAGE_VIEWER,
      { uris: [PLAN.original, UPSTAIRS.original] },
      'Click Floorplan',
    ],
    [
      'floorplans',
      { floorPlan: { pdf: [PLAN] } },
      SCREEN.LISTING_FLOORPLANS,
      { floorPlans: { pdf: [PLAN] } },
      'Click Floorplan',
    ],
    [
      'report',
      { branchV2: { branchId: 12 }, ...HOME },
      SCREEN.LISTING_REPORT,
      { branchId: '12', ...HOME },
      'Click Report This Listing',
    ],
    ['report', { branchV2: null }, SCREEN.LISTING_DETAILS, {}, 'Click Report This Listing'],
  ])('the row %s (%#)', async (row, fields, name, params, eventName) => {
    const app = await openListing(fields, { flags: [AmplitudeFlag.REPORT_LISTING_SCREEN] });

    fireEvent.press(screen.getByTestId(`${row}-button`));

    await waitFor(() => expect(app.events(eventName)).toHaveLength(1));
    await waitFor(() => expect(app.route()).toMatchObject({ name, params }));
  });

  test('the fields that sellers must state have a page of their own', async () => {
    const additionalNtsInfo = [{ title: 'Water', value: 'Mains', description: '<p>Metered</p>' }];
    const { route } = await openListing({ additionalNtsInfo });
    fireEvent.press(screen.getByTestId('nts-info-button'));
    expect(route()).toMatchObject({ name: SCREEN.LISTING_ADDITIONAL_INFO, params: { additionalNtsInfo } });
    fireEvent.press(screen.getByText('Water: Mains'));
    expect(await screen.findByText('Metered')).toBeOnTheScreen();
  });

  test('help changes its headings, and no word that looks like one', async () => {
    const description = '<H2 class="a">Water</H2><p>Pure h2o, see <a href="https://h2.example">h2</a></p>';
    const app = await openListing({
      derivedEPC: null,
      ntsInfo: [{ title: 'Water', value: 'Mains', description }],
    });

    fireEvent.press(screen.getByHintText('Opens help modal for Water'));

    expect(app.route()?.params).toMatchObject({
      html: '<b class="a">Water</b><p>Pure h2o, see <a href="https://h2.example">h2</a></p>',
    });
    expect(await screen.findByText('Pure h2o, see h2')).toBeOnTheScreen();
  });

  test('exactly "Not available" leads to the agent, and a field without a value is left out', async () => {
    const app = await openListing({
      branch: { name: 'Lyle & Co' },
      ntsInfo: [
        { title: 'Ground rent', value: 'Not available' },
        { title: 'Parking', value: 'not available' },
        { title: 'Tenure', value: '' },
      ],
    });
    expect(screen.queryByText('Tenure')).toBeNull();

    fireEvent.press(screen.getByText('Ask agent'));

    expect(app.route()).toMatchObject({ name: SCREEN.CONTACT_AGENT, params: { agent: 'Lyle & Co' } });
    await waitFor(() => expect(app.events('Click Email Agent')).toHaveLength(1));
  });
});

test.each([
  [
    true,
    { label: 'Under offer' },
    ['shared_ownership', 'deposit_unlock'],
    ['Deposit UnlockBuy with a 5% deposit', 'Shared OwnershipPart buy'],
  ],
  [
    true,
    null,
    ['part_exchange', 'deposit_unlock'],
    ['Buy this home with a 5% deposit using Deposit Unlock, a scheme'],
  ],
  [true, null, ['own_new_rate_reducer'], ['Get a low mortgage rate on this home']],
  [true, null, ['part_exchange'], []],
  [false, null, ['deposit_unlock'], []],
])('savings of a developer (%s), %j, %j', async (isDeveloper, statusSummary, buyerIncentives, texts) => {
  await openListing({ branchV2: { isDeveloper }, derived: { buyerIncentives }, statusSummary });

  const items = screen.queryAllByTestId('listing-available-savings-item');
  expect(items).toHaveLength(texts.length);
  texts.forEach((text, index) => expect(items[index]).toHaveTextContent(text, { exact: false }));
  expect(screen.queryByRole('button', { name: 'Available savings' }) !== null).toBe(texts.length > 0);
  expect(screen.queryByText('Available offer') !== null).toBe(texts.length === 1);
  expect(screen.queryByText('Learn more') !== null).toBe(texts.length > 1);
});

test('several savings are explained on request', async () => {
  const buyerIncentives = ['shared_ownership', 'deposit_unlock'];
  await openListing({ branchV2: { isDeveloper: true }, derived: { buyerIncentives } });
  expect(screen.queryAllByTestId('listing-available-savings-dialog-item')).toEqual([]);

  fireEvent.press(screen.getByText('Learn more'));
  const items = screen.getAllByTestId('listing-available-savings-dialog-item');
  expect(items).toHaveLength(2);
  expect(items[0]).toHaveTextContent(/a scheme that lowers your upfront costs/);

  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByTestId('listing-available-savings-dialog-item')).toBeNull());
});

test('a partner’s offer is left for at its own address, by its button and its logo', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const link = { url: 'https://partner.example/offer', text: 'See the offer' };
  const logo = { src: 'https://partner.example/logo.png' };
  const other = { title: 'Settled in?', link: null, logo: null };
  await openListing({ staticWidgets: [other, { title: 'Moving soon?', link, logo }] });
  expect(screen.getByText('Moving soon?')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('See the offer'));
  fireEvent.press(screen.getByTestId('static-widget-logo'));
  await waitFor(() => expect(openURL.mock.calls).toEqual([[link.url], [link.url]]));
});

describe('the timeline', () => {
  test('tells the rooms of an earlier listing, and opens the photo of it that is pressed', async () => {
    const images = ['front', 'kitchen'].map((name) => ({ thumbnail: `${name}-s.jpg`, large: `${name}.jpg` }));
    const attributes = { bedrooms: 2, bathrooms: null, livingRooms: null };
    const historicListings = [{ date: '2019-05-01', price: 200_000, images, attributes }];
    const getPropertyHistory = { property: { history: { historicListings, historicSales: [] } } };
    const { route, sent } = await openListing(
      { priceHistory: null, location: { uprn: '100' } },
      { answers: { getPropertyHistory } },
    );
    fireEvent.press(await screen.findByLabelText('Earlier photo 2 of 2'));
    expect(sent('getPropertyHistory')).toEqual([{ uprn: '100' }]);
    expect(screen.getByText('2 beds', { hidden: true })).toBeOnTheScreen();

    const uris = ['front.jpg', 'kitchen.jpg'];
    expect(route()).toMatchObject({ name: SCREEN.IMAGE_VIEWER, params: { index: 1, uris } });
  });

  const firstPublished = { firstPublishedDate: '2024-04-15', priceLabel: '£100,000' };

  test('does without a history that failed, and tells by how much a price has changed', async () => {
    const change = { priceChangeDate: '2024-06-02', priceLabel: '£95,000', priceChangeLabel: '£5,000' };
    const priceChanges = [{ ...change, percentageChangeLabel: '5', isPriceDrop: true }];
    await openListing(
      { priceHistory: { firstPublished, priceChanges } },
      { answers: { getPropertyHistory: FAILS } },
    );
    const [changed, listed] = await screen.findAllByTestId('timeline-item');
    expect(changed).toHaveTextContent('ReducedJune 2024£95,000£5,000 (5%)');
    expect(listed).toHaveTextContent('ListedApril 2024£100,000');
  });

  test('asks nothing without a UPRN, and is gone when it has nothing to tell', async () => {
    const app = await openListing({ priceHistory: null, location: { uprn: null } });

    expect(screen.queryByText('Property timeline')).toBeNull();
    expect(app.sent('getPropertyHistory')).toEqual([]);
  });
});

test('the nearest railway station is told, and the nearest charging station, which leads to all', async () => {
  const locations = [
    { id: 'far', distance: 2.5 },
    { id: 'near', distance: 1 },
  ];
  const getEvChargingStations = { eVChargingStations: { nearestStationId: 'near', locations } };
  const location = { coordinates: { latitude: 51.7, longitude: -1.2 } };
  const pointsOfInterest = [{ type: 'national_rail_station', title: 'Oxford', distanceMiles: 1.3 }];
  const { route } = await openListing({ location, pointsOfInterest }, { answers: { getEvChargingStations } });
  expect(screen.getByText('Oxford (1.3 mi)')).toBeOnTheScreen();
  fireEvent.press(await screen.findByText(/^1 mile to nearest EV charger/));
  expect(route()).toMatchObject({ name: SCREEN.PROPERTY_EV_CHARGING, params: location });
});

test.each([
  [null, '1 High Street'],
  ['OX1 1AA', '1 High Street. OX1 1AA'],
])(
  'an agent with the postcode %j stands at "%s", and a strange professional body keeps its place',
  async (...given) => {
    const [postcode, address] = given;
    const getAgentDetails = {
      agentBranch: { branchDisplayName: 'Lyle', address: '1 High Street', postcode, logoUrl: 'lyle.png' },
      agentAdditional: { memberships: ['rics', 'constructor', 'tpo'].map((memberOf) => ({ memberOf })) },
    };
    const { sent } = await openListing({ branchV2: { branchId: 12 } }, { answers: { getAgentDetails } });
    expect(sent('getAgentDetails')).toMatchObject([{ branchId: 12 }]);

    expect(await screen.findByRole('heading', { name: 'Lyle' })).toBeOnTheScreen();
    expect(screen.getByText(address)).toBeOnTheScreen();
    expect(screen.getByTestId('listing-agent-summary-logo')).toBeOnTheScreen();
    expect(screen.getAllByTestId(/membership-logo/)).toHaveLength(2);
    expect(screen.getByTestId('listing-agent-summary-membership-logo-2')).toHaveTextContent(
      'The Property Ombudsman',
    );
  },
);

test('a listing without analytics data opens, with an agent who belongs to no professional body', async () => {
  const agentBranch = { branchDisplayName: 'Lyle' };
  await openListing(
    { branchV2: { branchId: 12 }, analyticsTaxonomy: null },
    { answers: { getAgentDetails: { agentBranch, agentAdditional: { memberships: null } } } },
  );
  expect(await screen.findByRole('heading', { name: 'Lyle' })).toBeOnTheScreen();
  expect(screen.queryByText('Member of')).toBeNull();
});
