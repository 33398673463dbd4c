import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { shownMap, startMap, withMapsKey } from '@test/live-map';
import { FAILS, renderScreen } from '@test/render-screen';

const coordinates = { latitude: 51.7, longitude: -1.2 };

withMapsKey();

const open = (getEvChargingStations: object) =>
  renderScreen(SCREEN.PROPERTY_EV_CHARGING, { coordinates }, { answers: { getEvChargingStations } });

test('one station is selected at a time, and a second press lets it go', async () => {
  const at = (latitude: number) => ({ coordinates: { ...coordinates, latitude } });
  const locations = [
    { id: 'a', address: 'Lane', postcode: 'OX1', distance: 0, numberOfConnectors: 1, ...at(51.71) },
    { id: 'b', address: 'Road', postcode: 'OX2', distance: 1, numberOfConnectors: 0, ...at(51.72) },
    { id: 'c', address: 'Hill', postcode: 'OX3', distance: 2.5, numberOfConnectors: 4, ...at(51.73) },
  ];
  await open({ eVChargingStations: { locations } });
  await startMap();
  const card = () => screen.queryByTestId('property-ev-charging-card-container');
  const press = async (index: number) =>
    fireEvent.press(await screen.findByTestId(new RegExp(`-additional-${index}$`)));

  expect(await screen.findByTestId(/-additional-2$/)).toHaveProp('coordinate', locations[2]!.coordinates);

  await press(0);
  expect(card()).toHaveTextContent('Lane, OX1<0.1 miles1 charging point');
  await press(1);
  expect(card()).toHaveTextContent('Road, OX21 mile0 charging points');
  await press(2);
  expect(card()).toHaveTextContent('Hill, OX32.5 miles4 charging points');
  await press(2);
  expect(card()).toBeNull();
});

test.each([
  ['a near one', { latitude: 51.7001, longitude: -1.2001 }, { latitudeDelta: 0.003, longitudeDelta: 0.003 }],
  ['a far one', { latitude: 51.69, longitude: -1.2 }, { latitudeDelta: 0.04, longitudeDelta: 0.003 }],
])(
  'the map opens with the nearest charger in sight: %s',
  async (_name, place, { latitudeDelta, longitudeDelta }) => {
    const locations = [
      { id: 'a', coordinates: { latitude: 52, longitude: 1 } },
      { id: 'b', coordinates: place },
    ];
    await open({ eVChargingStations: { nearestStationId: 'b', locations } });
    await startMap();

    const { region } = shownMap();
    expect(region).toMatchObject(coordinates);
    expect(region.latitudeDelta).toBeCloseTo(latitudeDelta, 5);
    expect(region.longitudeDelta).toBeCloseTo(longitudeDelta, 5);
  },
);

test('stations that cannot be loaded say so, and can be asked for again', async () => {
  let answer = FAILS as () => object;
  await open(() => answer());
  await screen.findByText(/^EV charging stations can't be loaded/);

  answer = () => ({ eVChargingStations: { locations: [] } });
  fireEvent.press(screen.getByText('Try again'));
  await startMap();
  expect(screen.queryByText('Try again')).toBeNull();
});
