/*
 * Draws what stands between a garden and the street: picket fences, low walls, iron railings and a
 * street lamp. The three barriers run from one x to another with their foot at `y`, and mark both
 * ends with a post or pier. Ends are drawn at the exact limits, so they stick out a little beyond
 * the run.
 */
import { at, block, d, ellipse, join, line, rect, shape } from '../../svg';
import { INK, WHITE } from '../colour';
import type { Material } from '../houses/finish';
import { castShadow, DRESSED_STONE, surface } from '../houses/masonry';
import { paint } from '../paint';

/** A row of uprights, drawn as one broad dashed line. */
function uprights(from: number, to: number, y: number, height: number, dashes: string, colour: string) {
  // The stroke is as thick as the uprights are tall, so its middle lies half a height above the
  // foot. The dashes run along it: '7 7' gives pales 7 wide with gaps of 7.
  return line(d`M${from} ${y - height / 2}H${to}`, colour, height, { 'stroke-dasharray': dashes });
}

export function picketFence(from: number, to: number, y: number): string {
  return join(
    line(d`M${from} ${y - 12}H${to}M${from} ${y - 32}H${to}`, '#d8d3c6', 4),
    uprights(from, to, y, 43, '7 7', WHITE),
    shape(
      [from, to].map((x) => d`M${x - 5} ${y}v-50l5-5 5 5v50z`),
      WHITE,
    ),
  );
}

export function gardenWall(from: number, to: number, y: number, material: Material): string {
  const pier = (x: number) => [
    surface(block(x - 12, y - 50, 24, 50), material),
    shape(d`M${x - 15} ${y - 48}v-5l15-6 15 6v5z`, DRESSED_STONE),
  ];
  // The piers come last to cover the cut ends of the coping. With their caps they stand 59 high
  // against 30 for the wall.
  return join(
    surface(block(from, y - 26, to - from, 26), material),
    castShadow(block(from, y - 26, to - from, 5)),
    rect(from, y - 30, to - from, 5, DRESSED_STONE),
    [from, to].map(pier),
  );
}

export function ironRailings(from: number, to: number, y: number): string {
  // The stone base is drawn last and hides the lowest 9 of the bars and end posts.
  return join(
    uprights(from, to, y, 54, '1.8 8', INK),
    line(d`M${from} ${y - 45}H${to}M${from} ${y - 15}H${to}`, INK, 2),
    line(
      [from, to].map((x) => d`M${x} ${y}v-60`),
      INK,
      5,
    ),
    rect(from - 3, y - 9, to - from + 6, 9, DRESSED_STONE),
  );
}

export function streetLamp(x: number, y: number): string {
  // The origin is the foot of the post. The glow is centred on the lantern, 214 up, and painted
  // first so that the post and glass stay sharp.
  return at(
    x,
    y,
    1,
    ellipse(0, -214, 46, 46, paint('glow')),
    shape(
      'M-8 0v-10l3-4v-34l3-6v-142h4v142l3 6v34l3 4V0zM-15-228l13-11v-6h4v6l13 11zM-14-186h28v3h-28z',
      INK,
    ),
    shape('M-12-228h24l-6 30H-6z', '#fff0c4', { stroke: INK, 'stroke-width': 2 }),
  );
}
