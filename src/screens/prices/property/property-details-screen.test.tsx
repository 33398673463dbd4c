import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ERROR_MESSAGE } from '@/config';
import { PropertyConsentType } from '@/features/property/tracking';
import { SCREEN } from '@/navigation';
import { fetchProperty } from '@/services/property';
import { DynamicStorageKeys, getItem, setItem } from '@/storage';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';

const PROMPT_KEY = DynamicStorageKeys.hasSeenRelationshipPrompt('100');

const HOME = {
  uprn: '100',
  address: { fullAddress: '18 Divinity Road', latitude: 51.7, longitude: -1.2 },
  similarProperties: [],
  saleEstimate: {
    lowerPrice: 290_000,
    currentPrice: 306_000,
    upperPrice: 320_000,
    confidenceLevel: 'HIGH',
    valueChange: { numericChange: 56_000, percentageChange: 22.4, saleDate: '2019-03-04' },
  },
  saleEstimates: [{ currentPrice: 270_000 }, { currentPrice: 240_000 }, { currentPrice: 306_000 }],
  rentEstimate: { lowerPrice: 1300, currentPrice: 1450, upperPrice: 1600 },
};

async function open(fields: object = {}, options: RenderOptions = {}) {
  const answer = { property: { ...HOME, ...fields } };
  const answers = { property: answer, myHomeProperty: answer };
  const app = await renderScreen(
    SCREEN.HOUSE_PRICES_PROPERTY_DETAILS,
    { uprn: '100' },
    { answers, ...options },
  );
  // A sheet may lie over it.
  await screen.findByText('18 Divinity Road', { includeHiddenElements: true });
  return app;
}

const trackedAs = (relationship: string | null, isTracked = true) => ({
  trackedProperty: { isTracked, relationship },
});

test('the estimate is where the calculator starts, and switches between its two changes, and to the rent', async () => {
  const app = await open();
  const change = () => screen.getByTestId('price-estimate-swtch');
  expect(screen.getByTestId('property-details-screen-property-price-estimates')).toHaveTextContent(
    /£290kLow£306,000£320kHigh/,
  );
  expect(screen.getByLabelText('Property value')).toHaveDisplayValue('£306,000');
  expect(change()).toHaveTextContent('+£66,000 (28%)Since last month');
  fireEvent.press(change());
  expect(change()).toHaveTextContent('+£56,000 (22%)Since last sold - 04 Mar 19');

  fireEvent.press(screen.getByText('Rental estimate'));
  expect(screen.getByTestId('property-details-screen-property-price-estimates')).toHaveTextContent(
    /£1,300Low£1,450pcm£1,600High/,
  );
  await waitFor(() => expect(app.events('Click Rental Value')).toHaveLength(1));
});

test.each([[[{ currentPrice: 1 }]], [[{ currentPrice: 0 }, { currentPrice: 1 }]], [null]])(
  'the monthly estimates %j give no change',
  async (saleEstimates) => {
    await open({ saleEstimates });
    expect(screen.queryByTestId('price-estimate-swtch')).toBeNull();
  },
);

test('where a home stands is shown with its nearest station, on a map that opens large', async () => {
  const app = await open({
    pointsOfInterest: [{ type: 'national_rail_station', title: 'Oxford', distanceMiles: 1.3 }],
  });
  expect(screen.getByText('Oxford (1.3 mi)')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Expand map'));
  const coordinates = { latitude: 51.7, longitude: -1.2 };
  const params = { coordinates, title: '18 Divinity Road', uprn: '100' };
  await waitFor(() => expect(app.route()).toMatchObject({ name: SCREEN.PROPERTY_MAP, params }));
});

test('how sure an estimate is leads to how estimates are made', async () => {
  const app = await open();
  fireEvent.press(screen.getByText('HIGH CONFIDENCE'));
  const params = { type: 'estimates-calculation' };
  await waitFor(() => expect(app.route()).toMatchObject({ name: SCREEN.INFO, params }));
});

test('a home without estimates says so on both tabs', async () => {
  await open({ saleEstimate: { currentPrice: null }, rentEstimate: null });
  expect(screen.getByText('Quarvo estimate unavailable')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Rental estimate'));
  expect(screen.getByText('Quarvo rental estimate unavailable')).toBeOnTheScreen();
});

test('the owner’s corrections replace all attributes but the tenure', async () => {
  const userSubmitted = { bedrooms: 5, bathrooms: null, livingRooms: null, propertyType: null };
  await open({ attributes: { bathrooms: 2, propertyType: 'Flat', tenure: 'Leasehold', userSubmitted } });

  expect(screen.getByTestId('property-info-attributes')).toHaveTextContent('5');
  expect(screen.queryByText('FLAT')).toBeNull();
  expect(screen.getByText('LEASEHOLD')).toBeOnTheScreen();
});

test.each([
  ['HOMEOWNER', '/my-home/uprn/100/sell/find-agents/', true],
  ['LANDLORD', '/my-home/uprn/100/sell/find-agents/', true],
  ['TENANT', '/valuation/', false],
])('a %s is named, and valued at %s', async (relationship, path, withCredentials) => {
  const app = await open(trackedAs(relationship), { user: {} });
  expect(screen.getByText(relationship)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Get a free agent valuation'));
  await waitFor(() =>
    expect(app.route()?.params).toMatchObject({ url: expect.stringContaining(path), withCredentials }),
  );
});

test.each([
  ['Track', trackedAs(null, false), { type: PropertyConsentType.TRACK_PROPERTY, relationship: null }],
  [
    'Enable alerts',
    trackedAs('INTERESTED'),
    { type: PropertyConsentType.PERMISSIONS, relationship: 'INTERESTED' },
  ],
])('"%s" asks for no other consent', async (button, tracking, params) => {
  const app = await open(tracking);
  fireEvent.press(screen.getByRole('button', { name: button }));
  await waitFor(() => expect(app.route()?.params).toMatchObject({ ...params, property: { uprn: '100' } }));
});

test.each([
  { isTracked: true, relationship: null, wasAsked: false, asks: true },
  { isTracked: true, relationship: null, wasAsked: true, asks: false },
  { isTracked: true, relationship: 'INTERESTED', wasAsked: false, asks: false },
  { isTracked: false, relationship: null, wasAsked: false, asks: false },
])(
  'tracked: $isTracked, as $relationship, asked before: $wasAsked; asks: $asks',
  async ({ isTracked, relationship, wasAsked, asks }) => {
    await open(trackedAs(relationship, isTracked), {
      user: {},
      prepare: () => wasAsked && setItem(PROMPT_KEY, true),
    });

    await waitFor(() => expect(screen.queryByText('Property relationship') !== null).toBe(asks));
    expect(Boolean(getItem(PROMPT_KEY))).toBe(asks || wasAsked);
  },
);

test('a relationship that is chosen on the page shows among the actions in its header', async () => {
  const property = { ...HOME, ...trackedAs(null) };
  const saveTrackedProperty = () => {
    Object.assign(property, trackedAs('TENANT'));
    return { saveTrackedProperty: true };
  };
  const answers = { property: { property }, myHomeProperty: { property }, saveTrackedProperty };
  await open({}, { user: {}, answers });
  fireEvent.press(await screen.findByText("I'm the tenant"));
  await waitFor(() => expect(screen.queryByText('Property relationship')).toBeNull());

  fireEvent.press(screen.getByLabelText('More info'));
  const action = await screen.findByTestId('property-actions-action-sheet-update-relationship-button');
  expect(action).toHaveTextContent("I'm the tenant");
});

test('a signed-in user’s cached record is refreshed, and stays when that fails', async () => {
  const answers: RenderOptions['answers'] = { property: { property: HOME } };
  async function prepare() {
    await fetchProperty('100');
    Object.assign(answers ?? {}, { property: FAILS });
  }
  const app = await open({}, { user: {}, answers, prepare });

  await waitFor(() => expect(app.sent('property').length).toBeGreaterThan(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText('18 Divinity Road')).toBeOnTheScreen();
});

test.each([
  ['fails', FAILS],
  ['is unknown', { property: null }],
])('a property that %s says so, and can be tried again', async (_, property) => {
  const answers = { property };
  await renderScreen(SCREEN.HOUSE_PRICES_PROPERTY_DETAILS, { uprn: '100' }, { answers });
  await screen.findByText(ERROR_MESSAGE.SOMETHING_WENT_WRONG);

  answers.property = { property: HOME };
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('18 Divinity Road')).toBeOnTheScreen();
});
