import { getAdjustedInitialMapCoordinates, getFirstPolygon, markerIsWithinCentreSquare } from './framing';

const at = (latitude: number, longitude: number) => ({
  uprn: '1',
  address: 'Home',
  location: { coordinates: { latitude, longitude } },
});

const RING = [
  [1, 50],
  [3, 54],
];

test('sales are framed between header and drawer; without any, the outline is; without that, nothing', () => {
  expect(getAdjustedInitialMapCoordinates([at(51, -1), at(51.3, -1.6)], { 0: [RING] })).toEqual({
    latitude: expect.closeTo(51.059),
    longitude: expect.closeTo(-1.3),
    latitudeDelta: expect.closeTo(0.7),
    longitudeDelta: expect.closeTo(1.4),
  });
  expect(getAdjustedInitialMapCoordinates([], { 0: [RING] })).toMatchObject({ latitude: 52, longitude: 2 });
  expect(getAdjustedInitialMapCoordinates([], null)).toBeUndefined();
});

test.each([[[[RING]]], [{}], [{ 1: [RING] }], [{ 0: [[]] }], [{ 0: [['here']] }]])(
  '%j is no outline',
  (polygons) => {
    expect(getFirstPolygon(polygons)).toBeNull();
  },
);

test.each([
  [53, 0, true],
  [52, 0, false],
  [54, 0, false],
  [53, -1.75, false],
])('a pin at %d, %d is clear of header and drawer: %s', (latitude, longitude, isClear) => {
  const region = { latitude: 50, longitude: 0, latitudeDelta: 10, longitudeDelta: 5 };
  expect(markerIsWithinCentreSquare({ latitude, longitude }, region)).toBe(isClear);
});
