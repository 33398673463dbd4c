import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { moveMap, startMap, withMapsKey } from '@test/live-map';
import { ownerOf } from '@test/owner-of';
import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';

import type { IconName } from '@/design-system/icon';
import { SCREEN } from '@/navigation';
import { Picture } from '@/platform/ui/picture';
import { showHome } from '@/services/current-user';

withMapsKey();

const at = (latitude: number, longitude = -1) => ({ latitude, longitude });
const listing = (listingId: string, coordinates: object, pseudoFirstPublishedDate = '2024-03-15') => ({
  listingId,
  displayAddress: `Listing ${listingId}`,
  pseudoFirstPublishedDate,
  pricing: { price: 450_000 },
  totalBedrooms: 3,
  bathrooms: 2,
  livingRooms: 1,
  propertyType: 'FLAT',
  tenure: 'LEASEHOLD',
  location: { coordinates },
});

const buyerDemandData = {
  priceBandLow: [
    {
      ...listing('far', at(51.005, -1.2)),
      content: [
        { type: 'floor_plan', filename: 'plan.jpg' },
        { type: 'property_image', filename: 'far.jpg' },
      ],
    },
    listing('nowhere', at(0)),
  ],
  priceBandMedium: [listing('shared', at(51.05), 'spring')],
  priceBandHigh: [
    {
      ...listing('near', at(51.01, -1.02)),
      content: [{ type: 'property_image', filename: 'https://photos.example/near.jpg' }],
    },
  ],
  propertySoldNearby: [
    {
      uprn: '9',
      address: { fullAddress: 'Sold home', ...at(51.05) },
      attributes: { bedrooms: 5, bathrooms: 4, livingRooms: 6, propertyType: 'Bungalow', tenure: 'Freehold' },
      history: {
        historicSales: [
          { price: 300_000, date: '2023-07-10' },
          { price: 120_000, date: '2001-02-10' },
        ],
        historicListings: [
          { images: [] },
          { images: [null, { thumbnail: 'sold-s.jpg', medium: 'sold.jpg' }] },
        ],
      },
    },
  ],
};

const NOTHING_NEARBY = {
  priceBandLow: null,
  priceBandMedium: null,
  priceBandHigh: null,
  propertySoldNearby: null,
};

const around = (latitude: number) => (variables: Record<string, unknown>) => ({
  property: { uprn: variables.uprn, address: at(latitude), buyerDemandData },
});

/** Or the tab below would fill the same home's record with sample values. */
const TAB_BELOW = { myHomeProperty: HANGS };

const isDrawn = (name: IconName) => screen.UNSAFE_queryAllByProps({ name }).length > 0;
const pictureOf = (testID: string) =>
  within(screen.getByTestId(testID)).UNSAFE_getByType(Picture).props.source;

const openMap = (answers: RenderOptions['answers'] = { ...TAB_BELOW, myHomeLocalActivity: around(51) }) =>
  renderScreen(
    SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP,
    { uprn: '1' },
    { user: {}, answers, prepare: () => showHome('2') },
  );

test('it opens on the home of its route, wide enough for the two nearest, and lists all that have a place', async () => {
  const { sent, route } = await openMap();
  const map = await startMap();

  expect(sent('myHomeLocalActivity')).toEqual([{ uprn: '1' }]);
  expect(map.region).toEqual({
    ...at(51),
    latitudeDelta: expect.closeTo(0.06),
    longitudeDelta: expect.closeTo(0.04),
  });
  expect(screen.getByText('4 similar properties')).toBeOnTheScreen();
  expect(
    screen.getAllByTestId(/^location-list-item/).map(({ props }) => props.testID.split('-').at(-1)),
  ).toEqual(['near', 'shared', '9', 'far']);
  expect(screen.getByTestId('location-list-item-9')).toBeDisabled();
  expect(screen.getByTestId('location-list-item-9')).toHaveTextContent(
    /^Sold homeSold .*546Bungalow · Freehold$/,
  );
  expect(screen.getByTestId('location-list-item-far')).toHaveTextContent(
    /^Listing farListed .*321Flat · Leasehold$/,
  );

  expect(pictureOf('location-list-item-far')).toMatch(/far.jpg$/);
  expect(pictureOf('location-list-item-near')).toBe('https://photos.example/near.jpg');
  expect(pictureOf('location-list-item-9')).toBe('sold.jpg');

  fireEvent.press(screen.getByTestId('location-list-item-far'));
  expect(route()).toMatchObject({ name: SCREEN.MY_HOME_LISTING_CARD, params: { listingId: 'far' } });
});

test('the cards of a spot replace the list until the map is pressed, which leaves the spot marked as visited; only a listing leads on', async () => {
  const { route, events } = await openMap();
  const map = await startMap();

  fireEvent.press(screen.getByLabelText(/^2 homes/));
  expect(screen.queryByText('4 similar properties')).toBeNull();
  fireEvent.press(screen.getByText('Sold Jul 2023 for £300k'));
  expect(route()?.name).toBe(SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP);
  expect(screen.queryByText(/^Listed/)).toBeNull();

  await act(async () => map.props.onPress?.({ nativeEvent: {} }));
  expect(screen.getByText('4 similar properties')).toBeOnTheScreen();
  expect([isDrawn('clusterPinVisited'), isDrawn('pricePinVisited')]).toEqual([true, false]);

  fireEvent.press(screen.getByTestId('map-marker-far'));
  expect(pictureOf('selected-location-card')).toMatch(/far.jpg$/);
  expect(map.animateCamera.mock.lastCall?.[0]).toMatchObject({ center: at(51.005, -1.2) });
  expect(isDrawn('pricePinSelected')).toBe(true);
  fireEvent.press(screen.getByTestId('map-marker-near'));
  for (const label of ['3 bedrooms', '2 bathrooms', '1 living rooms']) {
    expect(screen.getByLabelText(label)).toBeOnTheScreen();
  }
  fireEvent.press(screen.getByText('Listed Mar 2024 for £450k'));
  expect(route()).toMatchObject({ name: SCREEN.MY_HOME_LISTING_CARD, params: { listingId: 'near' } });
  await waitFor(() => expect(events('Selected Pin Card Press')).toHaveLength(1));
});

test('the cards of another spot begin with its first, and a drag brings the list back', async () => {
  const priceBandLow = ['a', 'b', 'c', 'd'].map((id) => listing(id, at(id < 'c' ? 51.01 : 51.02)));
  const property = { uprn: '1', address: at(51), buyerDemandData: { ...NOTHING_NEARBY, priceBandLow } };
  await openMap({ ...TAB_BELOW, myHomeLocalActivity: { property } });
  await startMap();

  fireEvent.press(screen.getByLabelText('2 homes, Listing a'));
  const cards = screen.getByTestId('location-carousel');
  fireEvent.press(screen.getByLabelText('2 homes, Listing c'));
  expect(screen.getByTestId('location-carousel') === cards).toBe(false);

  await moveMap({ latitude: 51.1 });
  expect(screen.getByText('4 similar properties')).toBeOnTheScreen();
});

test('a price that is not known is left out, and "POA" where it is for sale', async () => {
  const sold = {
    ...buyerDemandData.propertySoldNearby[0],
    history: { historicSales: [{ price: null, date: '2023-07-10' }] },
  };
  const property = {
    uprn: '1',
    address: at(51),
    buyerDemandData: {
      ...NOTHING_NEARBY,
      priceBandLow: [{ ...listing('secret', at(51.02)), pricing: null }],
      propertySoldNearby: [sold],
    },
  };
  await openMap({ ...TAB_BELOW, myHomeLocalActivity: { property } });
  await startMap();

  expect(screen.getByText('Sold Jul 2023')).toBeOnTheScreen();
  expect(screen.getByTestId('map-marker-9')).toHaveAccessibleName('Sold Jul 2023, Sold home');
  expect(screen.getByTestId('map-marker-secret')).toHaveTextContent('POA');
  const soldPin = within(screen.getByTestId('map-marker-9'));
  expect(soldPin.UNSAFE_getByProps({ name: 'recentlySoldMapPinNarrow' })).toBeTruthy();
});

test('opened without a home while the homes fail, it finds one when tried again', async () => {
  const answers: RenderOptions['answers'] = {
    myHomeLocalActivity: around(51),
    myHomeTrackedProperties: FAILS,
    trackedProperties: FAILS,
  };
  const { user } = ownerOf({ uprn: '7', trackedProperty: { relationship: 'HOMEOWNER' } });
  const { sent } = await renderScreen(SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP, undefined, { user, answers });

  const retry = await screen.findByText('Try again');
  delete answers.trackedProperties;
  fireEvent.press(retry);

  await startMap();
  expect(sent('myHomeLocalActivity')).toEqual([{ uprn: '7' }]);
});

test('a visitor is asked to sign in, and comes back to the map', async () => {
  const { route } = await renderScreen(SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP, undefined);
  const action = { type: 'navigate-to-my-home-local-activity-map' };
  await waitFor(() => expect(route()?.params).toMatchObject({ action }));
});

test('whoever has no home is asked to add it', async () => {
  const { route } = await renderScreen(SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP, undefined, { user: {} });

  fireEvent.press(await screen.findByText('Add My Home'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.PROPERTY_ADDRESS_LOOKUP));
});

test('a failure can be tried again, and a home without a place gets no pin', async () => {
  const answers = { ...TAB_BELOW, myHomeLocalActivity: FAILS };
  const { sent } = await openMap(answers);

  const retry = await screen.findByText('Try again');
  answers.myHomeLocalActivity = around(0);
  fireEvent.press(retry);

  expect((await startMap()).region).toMatchObject(at(51.005, -1.2));
  // Any answer lets the app repeat what has failed, though only once.
  expect(sent('trackedProperties')).toEqual([]);
  expect(screen.queryByTestId('home-pin')).toBeNull();
});
