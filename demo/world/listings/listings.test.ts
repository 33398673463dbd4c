/*
 * Checks the generated listings as a whole: a second run must give the same homes, ids must not
 * repeat, and each listing must pass a table of rules. The rules run over the finished LISTINGS,
 * named and generated alike.
 */
import { parsePictureName } from '../../pictures';
import { isInside } from '../geometry';
import { LISTINGS, type Listing } from '.';

test('makes the same homes every time', () => {
  const outline = (listings: readonly Listing[]) =>
    listings.map(({ id, address, price, description }) => [id, address, price, description]);
  // An isolated registry loads the module afresh, so the generator really runs twice. Without it
  // the cached array would be compared with itself.
  jest.isolateModules(() => {
    const again = jest.requireActual<{ LISTINGS: Listing[] }>('.').LISTINGS;
    expect(again).not.toBe(LISTINGS);
    expect(outline(again)).toEqual(outline(LISTINGS));
  });
});

test('gives every listing an id of its own', () => {
  expect(new Set(LISTINGS.map(({ id }) => id)).size).toBe(LISTINGS.length);
});

test.each<[string, (listing: Listing) => boolean]>([
  [
    'inside the outline of its place',
    ({ coordinates, place }) => !coordinates || isInside(coordinates, place.outline),
  ],
  [
    'pictures that the server can draw',
    ({ photos, floorPlans }) =>
      [...photos, ...floorPlans].every(({ name }) => parsePictureName(name) !== null),
  ],
  ['no photo twice', ({ photos }) => new Set(photos.map(({ name }) => name)).size === photos.length],
  [
    'price changes that lead to its price',
    ({ priceChanges, price }) => (priceChanges.at(-1)?.to ?? price) === price,
  ],
])('every listing: %s', (_, holds) => {
  // Comparing the failures with an empty list makes a failed test print the ids and addresses at
  // fault.
  expect(LISTINGS.filter((listing) => !holds(listing)).map(({ id, address }) => `${id} ${address}`)).toEqual(
    [],
  );
});
