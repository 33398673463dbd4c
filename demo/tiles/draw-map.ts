/*
 * Assembles the whole picture as SVG, for a numbered tile or for a free-standing map. Both entry
 * points reduce their input to a view and hand it to drawMap, which lays land, sea, names and pin
 * over one another in that order. drawLand picks the rivers, roads and parks in sight and passes
 * the first two on as obstacles for houses. The view sets the drawing's own units, while the frame
 * sets the size at which it is shown.
 */
import { block, d, ellipse, join, line, rect, ROUND, shape, svgDocument } from '../svg';
import { LANDS } from './atlas/coasts';
import type { Stretch } from './atlas/lines';
import { PARKS } from './atlas/parks';
import { RIVERS } from './atlas/rivers';
import { MAIN_ROADS, TRUNK_ROADS } from './atlas/roads';
import { drawGround, drawRoads } from './draw-ground';
import { drawNames } from './draw-names';
import { PALETTES, type MapKind, type Palette } from './palettes';
import {
  clipArea,
  overlaps,
  TILE_SIZE,
  toPixel,
  toPoint,
  trace,
  traceAreas,
  viewAround,
  WORLD_SIZE,
  type View,
} from './view';

type StaticMap = {
  latitude: number;
  longitude: number;
  zoom: number;
  width: number;
  height: number;
  kind: MapKind;
  /** Six hexadecimal digits. With them a pin stands on the centre. */
  pinColor?: string;
};

const MAX_ZOOM = 22;
const MAX_DETAILED_SIDE = 1280;
/**
 * Web map projections stretch without limit towards the poles, so latitude stops short of them.
 */
const MAX_LATITUDE = 85;

const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));
const traceAll = (view: View, stretches: Stretch[]) =>
  join(stretches.map(({ points }) => trace(view, points)));

/**
 * Rivers of equal width share a path. All banks are drawn before any water, so where rivers meet
 * no bank covers the other's stream.
 */
function drawRivers(view: View, palette: Palette, rivers: Stretch[]): string {
  const byWidth = [...new Set(rivers.map(({ width }) => width))].sort().map((width) => ({
    width,
    data: traceAll(
      view,
      rivers.filter((river) => river.width === width),
    ),
  }));
  return join(
    view.zoom >= 13 &&
      byWidth.map(({ width, data }) => line(data, palette.park, (width + 0.05) * view.scale, ROUND)),
    byWidth.map(({ width, data }) =>
      line(data, palette.water, Math.max(view.zoom * 0.2, width * view.scale), ROUND),
    ),
  );
}

function drawLand(view: View, palette: Palette): string {
  // Strokes reach beyond the bounds of their points, hence the margin. Six pixels cover the widest
  // road held at its least width: at zoom 22 a main road measures 14 * 0.7 + 1.4 = 11.2 with its
  // edge, or 5.6 to either side.
  const inSight = (stretches: Stretch[], fromZoom: number) =>
    view.zoom < fromZoom
      ? []
      : stretches.filter(({ bounds, width }) => overlaps(bounds, view, width + 0.05 + 6 / view.scale));
  const rivers = inSight(RIVERS, 7);
  const mainRoads = inSight(MAIN_ROADS, 10);
  const trunkRoads = inSight(TRUNK_ROADS, 6);
  const parks = PARKS.filter(({ bounds }) => view.zoom >= 10 && overlaps(bounds, view, 0));
  const main = drawRoads(
    view,
    traceAll(view, mainRoads),
    { widthKm: 0.014, leastPixels: (view.zoom - 8) * 0.7 },
    palette.street,
    palette.kerb,
  );
  const trunk = drawRoads(
    view,
    traceAll(view, trunkRoads),
    { widthKm: 0.018, leastPixels: (view.zoom - 3) * 0.36 },
    palette.trunk,
    palette.trunkEdge,
  );
  const water = drawRivers(view, palette, rivers);
  // Houses appear from zoom 15, when none of these lists is held back by its first zoom.
  const obstacles = [...rivers, ...mainRoads, ...trunkRoads];
  return join(
    drawGround(view, palette, obstacles),
    shape(
      traceAreas(
        view,
        parks.map(({ outline }) => outline),
      ),
      palette.park,
    ),
    // From afar a road is drawn wider than it is, and would hide a river that it follows.
    view.zoom < 14 ? [main.edge, main.surface, water] : [water, main.edge, main.surface],
    trunk.edge,
    trunk.surface,
  );
}

/**
 * The tip of the pin is at x, y; the white dot sits near the centre of the round head, some 20
 * above.
 */
function drawPin(x: number, y: number, color: string): string {
  return join(
    shape(d`M${x} ${y}l-9 -15a10.5 10.5 0 1 1 18 0z`, color, { stroke: '#fff', 'stroke-width': 1.5 }),
    ellipse(x, y - 20.5, 3.5, 3.5, '#fff'),
  );
}

function drawMap(
  view: View,
  frameWidth: number,
  frameHeight: number,
  kind: MapKind,
  pinColor?: string,
): string {
  // The bottom right corner in pixels is also the size of the view, since its top left is the
  // origin.
  const { x: width, y: height } = toPixel(view, { x: view.right, y: view.bottom });
  const palette = PALETTES[kind];
  const shores = traceAreas(
    view,
    LANDS.map((land) => clipArea(view, land)),
  );
  // Under the even-odd rule a spot inside both the block and a shore is left open, and the land
  // shows through. Without any land in view the block stays whole and the costly land drawing is
  // skipped. Names follow the sea, or it would cover those that reach past a coast.
  const body = join(
    shores !== '' && [rect(-8, -8, width + 16, height + 16, palette.land), drawLand(view, palette)],
    // The sea goes on top, with the land cut out of it, so nothing else has to know where the coast is.
    shape([block(-16, -16, width + 32, height + 32), shores], palette.water, { 'fill-rule': 'evenodd' }),
    drawNames(view, palette),
    pinColor !== undefined && drawPin(width / 2, height / 2, `#${pinColor}`),
  );
  return svgDocument(frameWidth, frameHeight, d`0 0 ${width} ${height}`, body);
}

/** A tile of the usual web map scheme as SVG text, or null when there is no such tile. */
export function drawTile(z: number, x: number, y: number, kind: MapKind): string | null {
  const isBelow = (value: number, limit: number) => Number.isInteger(value) && value >= 0 && value < limit;
  // The zoom is tested first, so 2 ** z is only worked out for a valid one. Number.isInteger also
  // turns away NaN and fractions.
  if (!isBelow(z, MAX_ZOOM + 1) || !isBelow(x, 2 ** z) || !isBelow(y, 2 ** z)) return null;
  const span = WORLD_SIZE / 2 ** z;
  return drawMap(
    viewAround({ x: (x + 0.5) * span, y: (y + 0.5) * span }, z, TILE_SIZE, TILE_SIZE),
    TILE_SIZE,
    TILE_SIZE,
    kind,
  );
}

export function drawStaticMap({
  latitude,
  longitude,
  zoom,
  width,
  height,
  kind,
  pinColor,
}: StaticMap): string {
  const centre = toPoint({ latitude: clamp(latitude, -MAX_LATITUDE, MAX_LATITUDE), longitude });
  // A very large map shows the same ground with the detail of a smaller one, which bounds the work.
  const shrink = Math.max(1, width / MAX_DETAILED_SIDE, height / MAX_DETAILED_SIDE);
  // For 8192 pixels at zoom 13, shrink is 6.4 and the view has 1280 pixels at zoom 13 - 2.68 =
  // 10.32. Smaller maps keep a shrink of 1.
  const view = viewAround(
    centre,
    clamp(zoom - Math.log2(shrink), 0, MAX_ZOOM),
    width / shrink,
    height / shrink,
  );
  return drawMap(view, width, height, kind, pinColor);
}
