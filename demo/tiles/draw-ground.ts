import { d, group, join, line, ROUND, shape, times } from '../pictures/svg';
import { createRandom } from '../world/random';
import { isBeside, type Stretch } from './atlas/lines';
import { SETTLEMENTS } from './atlas/settlements';
import type { Palette } from './palettes';
import { bend, blocksOf, course, districtsIn, isInSight, lengthwise, outlineOf, showsStreets, within, type Plot, type Quad } from './plots';
import { boundsOf, distance, overlaps, toPixel, trace, traceAreas, type Point, type View } from './view';

const FIRST_ZOOM_OF = { plotStreets: 12, blocks: 13, buildings: 15, singleHouses: 16 };
const HOUSE = { frontage: 0.015, depth: 0.012, setback: 0.01 };

/** A road at its true width in kilometres, but never too thin to see. */
export function drawRoads(view: View, data: string, width: number, leastPixels: number, colour: string, edge: string) {
  const pixels = Math.max(leastPixels, width * view.scale);
  return { edge: pixels > 1.8 && line(data, edge, pixels + 1.4, ROUND), surface: line(data, colour, pixels, ROUND) };
}

function inColours<T>(colours: string[], items: T[], seedOf: (item: T) => number, draw: (items: T[], colour: string) => string) {
  return colours.map((colour, turn) => draw(items.filter((item) => seedOf(item) % colours.length === turn), colour));
}

/** The houses along both long sides of a block; from further off they run together into terraces. */
function housesOn(view: View, block: Quad): { corners: Point[]; seed: number }[] {
  const quad = lengthwise(block);
  const [length, depth] = [distance(quad[0], quad[1]), distance(quad[1], quad[2])];
  const random = createRandom(Math.round(quad[0].x * 1e4 + quad[2].y * 1e3));
  const frontage = HOUSE.frontage * (view.zoom >= FIRST_ZOOM_OF.singleHouses ? random.between(0.9, 1.6) : 4);
  const margin = HOUSE.setback / length;
  const count = Math.max(1, Math.round(length / frontage));
  const step = (1 - 2 * margin) / count;
  return times(count * 2, (index) => {
    const from = margin + (index >> 1) * step;
    const to = from + step - random.pick([0.001, 0.003, 0.005]) / length;
    const side = (inwards: number) => (index % 2 ? 1 - inwards / depth : inwards / depth);
    const [front, back] = [side(HOUSE.setback), side(HOUSE.setback + HOUSE.depth * random.between(0.9, 1.2))];
    const corners = [within(quad, from, front), within(quad, to, front), within(quad, to, back), within(quad, from, back)];
    return { corners: corners.map(bend), seed: random.int(0, 99) };
  });
}

function drawBuildings(view: View, palette: Palette, blocks: Quad[], obstacles: Stretch[]): string {
  const houses = blocks.flatMap((block) => housesOn(view, block)).filter(({ corners }) => {
    const bounds = boundsOf(corners);
    const isInTheWay = (stretch: Stretch) => overlaps(bounds, stretch.bounds, stretch.width) && corners.some((corner) => isBeside(corner, stretch, 0.002));
    return overlaps(bounds, view, 2 / view.scale) && !(view.zoom >= FIRST_ZOOM_OF.singleHouses && obstacles.some(isInTheWay));
  });
  const edge = view.zoom >= FIRST_ZOOM_OF.singleHouses ? { stroke: palette.roofEdge, 'stroke-width': 0.7 } : {};
  return join(inColours(palette.roofs, houses, ({ seed }) => seed, (some, roof) => shape(traceAreas(view, some.map(({ corners }) => corners)), roof, edge)));
}

function drawTrees(view: View, palette: Palette, plots: Plot[], gardens: Quad[]): string {
  const inParks = plots.flatMap(({ quad, seed, use }) => {
    const random = createRandom(seed);
    return times(use === 'wood' ? 110 : 36, () => within(quad, random.between(0.06, 0.94), random.between(0.06, 0.94)));
  });
  const inGardens = gardens.flatMap((block) => {
    const random = createRandom(Math.round(block[0].x * 1e4));
    return times(16, () => within(lengthwise(block), random.between(0.08, 0.92), random.between(0.36, 0.64)));
  });
  const crowns = [...inParks, ...inGardens].map(bend).filter((tree) => overlaps(boundsOf([tree]), view, 0.01)).map((tree) => toPixel(view, tree));
  return line(crowns.map(({ x, y }) => d`M${x} ${y}h.1`), palette.tree, 0.013 * view.scale, ROUND);
}

function tracePlots(view: View, quads: Quad[]): string {
  return traceAreas(view, quads.map((quad) => outlineOf(view, quad)));
}

const quadsOf = (plots: Plot[], use: Plot['use']) => plots.filter((plot) => plot.use === use).map(({ quad }) => quad);

function drawCountry(view: View, palette: Palette, plots: Plot[]): string {
  const hedge = view.zoom >= FIRST_ZOOM_OF.blocks ? { stroke: palette.hedgerow, 'stroke-width': Math.max(0.7, view.scale * 0.005) } : {};
  // From afar a drawn map shows no fields, and an aerial one needs only some for its texture.
  const fields = plots.filter(({ use, seed }) => use === 'field' && (view.zoom >= FIRST_ZOOM_OF.plotStreets || (palette.isAerial && seed % 7 < 3)));
  return join(
    inColours(palette.fields, fields, ({ seed }) => seed, (some, colour) => shape(tracePlots(view, quadsOf(some, 'field')), colour, hedge)),
    shape(tracePlots(view, quadsOf(plots, 'wood')), palette.wood),
  );
}

function drawTownOutlines(view: View, palette: Palette): string {
  const towns = SETTLEMENTS.filter(({ bounds }) => overlaps(bounds, view, 0));
  return shape(traceAreas(view, towns.map(({ outline }) => outline)), palette.town);
}

function streetBlocks(view: View, homes: Plot[]): Quad[] {
  if (view.zoom < FIRST_ZOOM_OF.plotStreets) return [];
  if (view.zoom < FIRST_ZOOM_OF.blocks) return quadsOf(homes, 'homes');
  return homes.flatMap(blocksOf).filter((quad) => isInSight(view, quad));
}

/** Fields, woods, towns and their streets. No house is built on one of the `obstacles`. */
export function drawGround(view: View, palette: Palette, obstacles: Stretch[]): string {
  const districts = districtsIn(view);
  const plots = districts.flatMap((district) => district.plots).filter(({ quad }) => isInSight(view, quad));
  const country = drawCountry(view, palette, plots);
  if (!showsStreets(view)) return group({ opacity: 0.45 }, country) + drawTownOutlines(view, palette);

  const blocks = streetBlocks(view, plots.filter(({ use }) => use === 'homes'));
  const streets = tracePlots(view, blocks);
  const lanes = join(districts.flatMap((district) => district.lanes).map((lane) => trace(view, course(view, lane))));
  const roads = [
    drawRoads(view, streets, 0.008, view.zoom < 14 ? 0.7 : 1.7, palette.street, palette.kerb),
    drawRoads(view, lanes, 0.011, 0.7 + (view.zoom - 11) * 0.6, palette.street, palette.kerb),
  ];
  const hasBuildings = view.zoom >= FIRST_ZOOM_OF.buildings;
  return join(
    country,
    view.zoom < FIRST_ZOOM_OF.plotStreets ? drawTownOutlines(view, palette) : shape(tracePlots(view, quadsOf(plots, 'homes')), palette.town),
    shape(tracePlots(view, quadsOf(plots, 'park')), palette.park),
    hasBuildings && drawTrees(view, palette, plots.filter(({ use }) => use === 'park' || use === 'wood'), palette.isAerial ? blocks : []),
    hasBuildings && drawBuildings(view, palette, blocks, obstacles),
    // From higher up, a dashed band along each street passes for its roofs.
    !hasBuildings && palette.isAerial && line(streets, palette.roofs[0] ?? palette.street, view.scale * 0.042, { 'stroke-dasharray': '2.2 1.2', opacity: 0.75 }),
    roads.map(({ edge }) => edge),
    roads.map(({ surface }) => surface),
  );
}
