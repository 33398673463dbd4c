/*
 * Draws one storey of a house as a floor plan, with one SVG unit to the centimetre. The layout
 * supplies the rooms and the depths of the two rows; the drawing then stacks the upper row, the
 * hall and the lower row, and puts the captions below. A room is drawn as if it lay in the upper
 * row, and its labels are added apart from that outline.
 */
import { at, block, d, group, join, line, placement, rect, shape, svgDocument, text, times } from '../../svg';
import { FLOOR_NAMES, type FloorPlan } from '../picture-name';
import { HALL_DEPTH, layOut, type Layout, type PlanRoom, type Use } from './layout';

const WALL = '#2b323d';
const FITTING = '#9aa3ad';
const NOTE = '#5d6773';
const PAPER = '#ffffff';

const TINTS: Record<Use, string> = {
  living: '#faf1e1',
  dining: '#faf1e1',
  kitchen: '#ecf3e6',
  bedroom: '#f1eef7',
  bathroom: '#e4f1f6',
  study: '#f4f2ed',
};

/** Furniture stands against the outer wall, around the middle of the room. */
const FITTINGS: Record<Use, (width: number) => string> = {
  // The x coordinates count from the middle of the room and y from the outer wall inwards, so a
  // piece keeps its place whatever the width.
  living: () => 'M-105 24h210v84h-210zM-85 108V46H85v62M0 46v62M-45 128h90v40h-90z',
  dining: () =>
    join(
      block(-80, 58, 160, 76),
      [-62, -18, 26].map((x) => block(x, 32, 36, 20) + block(x, 140, 36, 20)),
    ),
  bedroom: () =>
    'M-68 16h136v156H-68zM-58 26h52v28h-52zM6 26h52v28H6zM-68 72h136M-108 16h32v34h-32zM76 16h32v34H76z',
  bathroom: () =>
    'M-80 16h160v70H-80zM-48 26h96a22 25 0 0 1 0 50h-96a22 25 0 0 1 0-50zM-80 108h16v40h-16zM-64 112h20a16 16 0 0 1 0 32h-20z',
  study: () => 'M-65 16h130v58H-65zM-20 84h40v24q-20 18-40 0z',
  // Only the kitchen uses the width: its worktop stops 6 short of both side walls, so in a room of
  // 300 it runs from -144 to 144. The rings are arcs that end 0.1 from their start, since SVG
  // draws nothing for an arc whose ends coincide.
  kitchen: (width) =>
    join(
      block(6 - width / 2, 10, width - 12, 60),
      'M-70 22h54v36h-54z',
      times(4, (ring) => d`M${24 + (ring % 2) * 26} ${ring < 2 ? 28 : 52}a9 9 0 1 0 0-.1`),
    ),
};

/**
 * Rounding to whole inches comes before the split, so the remainder can't show as 12 inches: 183
 * cm is 72 inches, or 6'0".
 */
function feetAndInches(centimetres: number): string {
  const inches = Math.round(centimetres / 2.54);
  return `${Math.floor(inches / 12)}'${inches % 12}"`;
}

/** Drawn with the outer wall along the top; the lower row is then turned over. */
function roomOutline({ use, width, depth }: PlanRoom): string {
  // The window takes half the wall, up to 190: a room of 300 gets 150, one of 500 gets 190.
  const pane = Math.min(width * 0.5, 190);
  // Order matters here: the floor's tint lies under the furniture, and a patch of the same tint
  // then covers part of the inner wall to open the doorway.
  return join(
    rect(0, 0, width, depth, TINTS[use]),
    at(width / 2, 0, 1, shape(FITTINGS[use](width), PAPER, { stroke: FITTING, 'stroke-width': 2 })),
    line(block(0, 0, width, depth), WALL, 9),
    rect(16, depth - 6, 68, 12, TINTS[use]),
    line(d`M16 ${depth}v-68a68 68 0 0 1 68 68`, FITTING, 2),
    rect(0, -14, width, 20, WALL),
    shape(block((width - pane) / 2, -13, pane, 18) + d`M${(width - pane) / 2}-4h${pane}`, PAPER, {
      stroke: WALL,
      'stroke-width': 2,
    }),
  );
}

/**
 * Only the outline is flipped for the lower row; the text stays outside the group, or it would be
 * upside down. Both label positions begin beyond the furniture, which reaches at most 172 from the
 * outer wall.
 */
function planRoom(room: PlanRoom, height: number): string {
  const isUpper = room.row === 'upper';
  const middle = room.x + room.width / 2;
  const y = isUpper ? 202 : height - 236;
  const metres = [room.width, room.depth].map((length) => `${(length / 100).toFixed(2)}m`).join(' × ');
  return join(
    group({ transform: placement(room.x, isUpper ? 0 : height, 1, isUpper ? 1 : -1) }, roomOutline(room)),
    text(middle, y, room.name, Math.min(27, room.width / 7.5), WALL, { 'font-weight': 'bold' }),
    text(middle, y + 26, metres, Math.min(20, room.width / 10), NOTE),
    text(middle, y + 49, `${feetAndInches(room.width)} × ${feetAndInches(room.depth)}`, 18, NOTE),
  );
}

/**
 * Positions count from the hall's upper edge. The ten treads of 24 end 10 short of the right-hand
 * side. On the ground floor a paper-coloured patch cuts the front door out of the left outer wall,
 * so the hall has to be drawn after that wall.
 */
function hall({ width, upperDepth }: Layout, { floor, isOneStorey }: FloorPlan): string {
  const treads = times(10, (step) => block(width - 250 + step * 24, 36, 24, 58));
  return at(
    0,
    upperDepth,
    1,
    !isOneStorey && [
      shape(treads, PAPER, { stroke: FITTING, 'stroke-width': 2 }),
      line(d`M${width - 270} 65h210l-14-9m14 9l-14 9`, WALL, 2),
    ],
    text(width * 0.36, 74, floor === 0 ? 'Hall' : 'Landing', 25, WALL, { 'font-weight': 'bold' }),
    floor === 0 && [
      rect(-16, 23, 24, 84, PAPER),
      line('M0 23h84a84 84 0 0 1-84 84', FITTING, 2),
      shape('M-52 51l22 14-22 14z', WALL),
    ],
  );
}

export function drawFloorPlan(plan: FloorPlan, width: number, height: number): string {
  const layout = layOut(plan);
  const depth = layout.upperDepth + HALL_DEPTH + layout.lowerDepth;
  // Square centimetres become square metres: 800 by 800 gives 64.0 sq m, shown with 689 sq ft. The
  // hall is included.
  const area = (layout.width * depth) / 10_000;
  const body = join(
    // A plan is never cropped: its paper runs on to fill a frame of any shape.
    rect(-20_000, -20_000, 40_000, 40_000, PAPER),
    rect(0, 0, layout.width, depth, '#faf9f6'),
    layout.rooms.map((room) => planRoom(room, depth)),
    shape(
      [-14, layout.width - 6].map((x) => block(x, -14, 20, depth + 28)),
      WALL,
    ),
    hall(layout, plan),
    text(
      layout.width / 2,
      depth + 76,
      plan.isOneStorey ? 'Floor plan' : (FLOOR_NAMES[plan.floor] ?? ''),
      36,
      WALL,
      { 'font-weight': 'bold' },
    ),
    text(
      layout.width / 2,
      depth + 112,
      `Approx. ${area.toFixed(1)} sq m (${Math.round(area * 10.764)} sq ft)`,
      24,
      NOTE,
    ),
  );
  // The view box leaves 80 at either side, 60 above and 150 below, where the two captions stand.
  return svgDocument(width, height, `-80 -60 ${layout.width + 160} ${depth + 210}`, body, 'meet');
}
