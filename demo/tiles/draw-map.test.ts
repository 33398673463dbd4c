/*
 * Checks the finished map as text and the plots beneath it as geometry. The tests cover repeatable
 * output, the limits of tile numbers, agreement between views of different size, and homes that
 * must not stand on green land. Where a list of offenders is compared with an empty one, a failure
 * names the places at fault.
 */
import { isInside } from '../world/geometry';
import { PLACES } from '../world/places';
import { HOUSE_NUMBERS, positionOfHouse, STREETS } from '../world/streets';
import { PARKS } from './atlas/parks';
import { drawStaticMap, drawTile } from './draw-map';
import { PALETTES } from './palettes';
import { districtsIn, isInSight, outlineOf } from './plots';
import { toPoint, viewAround, WORLD_SIZE, type Point } from './view';

const OXFORD = { latitude: 51.752, longitude: -1.2577 };

/**
 * Dividing by the side of a tile and rounding down gives the column and row of the tile that holds
 * Oxford.
 */
function oxfordTile(zoom: number, kind: keyof typeof PALETTES) {
  const { x, y } = toPoint(OXFORD);
  const span = WORLD_SIZE / 2 ** zoom;
  return drawTile(zoom, Math.floor(x / span), Math.floor(y / span), kind);
}

// The zooms fall on both sides of the steps at which detail appears. The second drawing takes its
// names from the cache, so it also checks that path.
test.each(['light', 'dark', 'satellite'] as const)('draws sound %s tiles, the same each time', (kind) => {
  for (const zoom of [0, 5, 9, 11, 13, 15, 17, 19, 22]) {
    const tile = oxfordTile(zoom, kind);
    expect(tile).toContain(PALETTES[kind].land);
    expect(tile).not.toMatch(/NaN|undefined|Infinity/);
    expect(oxfordTile(zoom, kind)).toBe(tile);
  }
});

// At zoom 3 columns run from 0 to 7, so 8 is the first one too many.
test.each([
  [-1, 0, 0],
  [23, 0, 0],
  [3, 8, 0],
  [3, 0, -1],
  [3.5, 0, 0],
  [3, NaN, 0],
])('has no tile %d/%d/%d', (z, x, y) => {
  expect(drawTile(z, x, y, 'light')).toBeNull();
});

test('finds for a tile every plot that a wider view shows there', () => {
  const { x, y } = toPoint(OXFORD);
  for (let step = 0; step < 40; step++) {
    const centre = { x: x + step * 0.37, y: y + step * 0.61 };
    const tile = viewAround(centre, 15, 256, 256);
    const plotsOf = (side: number) =>
      districtsIn(viewAround(centre, 15, side, side))
        .flatMap(({ plots }) => plots)
        .filter(({ quad }) => isInSight(tile, quad));
    // The order counts too: both views walk rows first, then columns.
    expect(plotsOf(256)).toEqual(plotsOf(1500));
  }
});

test('has streets in every neighbourhood, and only water out at sea', () => {
  const closeUp = (centre: typeof OXFORD) =>
    drawStaticMap({ ...centre, zoom: 16, width: 200, height: 200, kind: 'dark' });
  // Main roads share the street colour, so one of them is enough to pass.
  const withoutStreets = PLACES.filter(({ kind }) => kind !== 'village')
    .flatMap(({ neighbourhoods }) => neighbourhoods)
    .filter(({ centre }) => !closeUp(centre).includes(PALETTES.dark.street));
  expect(withoutStreets).toEqual([]);
  expect(closeUp({ latitude: 55, longitude: 3 })).not.toContain(PALETTES.dark.land);
});

test('no home stands in a park or a field', () => {
  // The map plane is handed to isInside as if it were degrees, which keeps the shapes as they are
  // drawn.
  const onGrid = ({ x, y }: Point) => ({ latitude: y, longitude: x });
  const parks = PARKS.map(({ outline }) => outline.map(onGrid));

  const misplaced = STREETS.filter((street) => {
    const view = viewAround(toPoint(street.centre), 16, 600, 600);
    const plots = districtsIn(view).flatMap((district) => district.plots);
    const green = plots
      .filter(({ use }) => use !== 'homes')
      .map(({ quad }) => outlineOf(view, quad).map(onGrid));
    return HOUSE_NUMBERS.some((number) => {
      const home = onGrid(toPoint(positionOfHouse(street, number)));
      return [...parks, ...green].some((outline) => isInside(home, outline));
    });
  });
  expect(misplaced.map(({ name }) => name)).toEqual([]);
});

test('bounds the work for a huge map', () => {
  const map = drawStaticMap({ ...OXFORD, zoom: 13, width: 8192, height: 8192, kind: 'light' });
  expect(map).toContain('width="8192" height="8192" viewBox="0 0 1280 1280"');
});
