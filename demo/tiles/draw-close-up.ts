/*
 * Draws what shows only close up: houses along the blocks and trees in parks, woods and gardens.
 * Positions are worked out on straight quads, then passed through bend, and only then tested
 * against the view. Random choices are seeded from the block or plot and not from the view, so
 * neighbouring tiles draw the same house or tree at their common edge.
 */
import { createRandom } from '../random';
import { d, join, line, ROUND, shape, times } from '../svg';
import { isBeside, type Stretch } from './atlas/lines';
import { byColour, type Palette } from './palettes';
import { bend, lengthwise, within, type Plot, type Quad } from './plots';
import { boundsOf, distance, overlaps, toPixel, traceAreas, type Point, type View } from './view';

const SINGLE_HOUSES_ZOOM = 16;
const HOUSE = { frontage: 0.015, depth: 0.012, setback: 0.01 };

/** The houses along both long sides of a block; from further off they run together into terraces. */
function housesOn(view: View, block: Quad): { corners: Point[]; seed: number }[] {
  const quad = lengthwise(block);
  const [length, depth] = [distance(quad[0], quad[1]), distance(quad[1], quad[2])];
  // The order and number of draws below decide each house, so an extra draw shifts all that
  // follow.
  const random = createRandom(Math.round(quad[0].x * 1e4 + quad[2].y * 1e3));
  const frontage = HOUSE.frontage * (view.zoom >= SINGLE_HOUSES_ZOOM ? random.between(0.9, 1.6) : 4);
  const margin = HOUSE.setback / length;
  const count = Math.max(1, Math.round(length / frontage));
  // A block 0.2 km long at zoom 15 has a frontage of 0.06, hence 3 houses a side, a margin of 0.05
  // and a step of 0.3.
  const step = (1 - 2 * margin) / count;
  return times(count * 2, (index) => {
    // Indexes 4 and 5 share the third place along the block; the odd one stands on the far side.
    const from = margin + (index >> 1) * step;
    const to = from + step - random.pick([0.001, 0.003, 0.005]) / length;
    const side = (inwards: number) => (index % 2 ? 1 - inwards / depth : inwards / depth);
    const [front, back] = [side(HOUSE.setback), side(HOUSE.setback + HOUSE.depth * random.between(0.9, 1.2))];
    const corners = [
      within(quad, from, front),
      within(quad, to, front),
      within(quad, to, back),
      within(quad, from, back),
    ];
    return { corners: corners.map(bend), seed: random.int(0, 99) };
  });
}

export function drawBuildings(view: View, palette: Palette, blocks: Quad[], obstacles: Stretch[]): string {
  const houses = blocks
    .flatMap((block) => housesOn(view, block))
    .filter(({ corners }) => {
      const bounds = boundsOf(corners);
      // The comparison of bounds is cheap and spares most corners the closer test.
      const isInTheWay = (stretch: Stretch) =>
        overlaps(bounds, stretch.bounds, stretch.width) &&
        corners.some((corner) => isBeside(corner, stretch, 0.002));
      return (
        overlaps(bounds, view, 2 / view.scale) &&
        !(view.zoom >= SINGLE_HOUSES_ZOOM && obstacles.some(isInTheWay))
      );
    });
  const edge = view.zoom >= SINGLE_HOUSES_ZOOM ? { stroke: palette.roofEdge, 'stroke-width': 0.7 } : {};
  return join(
    byColour(palette.roofs, houses).map(([roof, some]) =>
      shape(
        traceAreas(
          view,
          some.map(({ corners }) => corners),
        ),
        roof,
        edge,
      ),
    ),
  );
}

export function drawTrees(view: View, palette: Palette, plots: Plot[], gardens: Quad[]): string {
  const inParks = plots.flatMap(({ quad, seed, use }) => {
    const random = createRandom(seed);
    return times(use === 'wood' ? 110 : 36, () =>
      within(quad, random.between(0.06, 0.94), random.between(0.06, 0.94)),
    );
  });
  const inGardens = gardens.flatMap((block) => {
    const random = createRandom(Math.round(block[0].x * 1e4));
    // Across a block 0.1 km deep, houses end at 0.0244 / 0.1, about 0.24, so trees from 0.36 on
    // stand behind them.
    return times(16, () => within(lengthwise(block), random.between(0.08, 0.92), random.between(0.36, 0.64)));
  });
  const crowns = [...inParks, ...inGardens]
    .map(bend)
    .filter((tree) => overlaps(boundsOf([tree]), view, 0.01))
    .map((tree) => toPixel(view, tree));
  // The stroke's width makes the crown, which lets one path hold all the trees.
  return line(
    crowns.map(({ x, y }) => d`M${x} ${y}h.1`),
    palette.tree,
    0.013 * view.scale,
    ROUND,
  );
}
