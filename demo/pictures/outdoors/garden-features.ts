/*
 * Draws the larger things that stand in a garden, returning each as an SVG string around its own
 * origin. Ground level is y 0 and height runs into negative y, so the caller can set a piece on
 * the ground and scale it with one `at`. Inside a piece, the order of the parts is the painting
 * order, and a later part covers an earlier one. Fills made with `paint` are references by id, so
 * the finished drawing must also carry the matching definitions.
 */
import type { Random } from '../../random';
import { at, d, ellipse, join, line, rect, ROUND, shape, times } from '../../svg';
import { darker, INK, WHITE } from '../colour';
import { climber, flowerSpikes, leaves } from '../foliage';
import { RED_BRICK, SLATE } from '../houses/finish';
import { glazing } from '../houses/joinery';
import { gable, wall } from '../houses/masonry';
import { paint } from '../paint';

const PAINTED_WOOD = ['#8fae9f', '#7c9db5', '#3f4a52', '#c39a68', '#e9e2cf'];

export function summerHouse(random: Random): string {
  // One pick serves both the wall and the gable, so the boards match. `as const` keeps 'boards' as
  // a literal type instead of widening it to string.
  const boards = { colour: random.pick(PAINTED_WOOD), texture: 'boards' } as const;
  return join(
    wall(-90, 180, 104, boards),
    gable(0, 180, -104, 46, boards, { wall: boards, roof: random.pick(SLATE), door: WHITE, frame: WHITE }),
    [-29, 1].map((x) => glazing(x, -88, 28, 84, [2, 3], WHITE)),
    [-74, 50].map((x) => glazing(x, -82, 24, 44, [2, 2], WHITE)),
  );
}

/**
 * The climber is drawn twice with fresh random draws, so the two posts differ. The second, shorter
 * one goes through a scale of -1 to reach the post at x 80.
 */
export function pergola(random: Random): string {
  return join(
    line('M-80 0v-124M80 0v-124M-102-122h204', '#e9dfc9', 7),
    line('M-44 0v-46M44 0v-46M-44-44h88M-44-35h88M-48-22h96', random.pick(PAINTED_WOOD), 6),
    climber(random, -80, 128, 96),
    at(0, 0, -1, climber(random, -80, 128, 70)),
  );
}

export function bistroSet(random: Random): string {
  const colour = random.pick([INK, '#35594d', '#7a5638']);
  // Built once and drawn twice, the second time at scale -1, so both chairs share one colour and
  // shape.
  const seat = [
    line('M-88-88l8 46h36M-80-42l36 42M-48-42l-36 42', colour, 4, ROUND),
    rect(-80, -50, 38, 7, WHITE, { rx: 3 }),
  ];
  // Picked before the 0.7 chance is tried, so this draw is used up even when no parasol appears.
  // The halves laid over the canopy, one darker and one whitened, give it a lit side and a shaded
  // side from this single colour.
  const canopy = random.pick(['#f6eedb', '#e08a64', '#efc964']);
  return join(
    ellipse(20, 0, 140, 16, paint('pool'), { opacity: 0.7 }),
    random.chance(0.7) && [
      line('M0 0v-214', '#8a6a48', 4),
      shape('M-122-168L0-214l122 46q-34 12-72 8-50 10-100 0-38 4-72-8z', canopy),
      shape('M0-214l122 46q-34 12-72 8z', darker(canopy, 0.14)),
      shape('M0-214l-122 46q34 12 72 8z', WHITE, { opacity: 0.35 }),
    ],
    seat,
    at(0, 0, -1, seat),
    line('M-22 0l36-66M22 0l-36-66', colour, 4, ROUND),
    ellipse(0, -68, 46, 6, colour),
    shape('M-24-70v-20h11l2 20zM12-70v-11h7v11z', '#f7e6a6'),
  );
}

export function greenhouse(random: Random): string {
  // Used twice: first as the translucent glass, painted over the leaves so that they show through,
  // then as the thick white frame. Its lower edge at -26 is hidden by the brick wall, which is 27
  // high and is painted later.
  const outline = 'M-84-26v-66L0-150l84 58v66z';
  // The bars end on the roof slope, which falls 58 over 84, or 14.5 for each 21 across. Index 3
  // gives x 0 and a top of -150, the ridge; index 0 gives x -63 and a top of -106.5. A new outline
  // needs new numbers here.
  const bars = times(7, (index) => d`M${index * 21 - 63}-26V${Math.abs(index - 3) * 14.5 - 150}`);
  return join(
    [-52, 0, 50].map((x) => leaves('green', x, -50, 28)),
    shape(outline, '#d9eef0', { opacity: 0.62 }),
    line([bars, 'M-84-92H84'], WHITE, 2),
    line([outline, 'M0-150v-14'], WHITE, 4.5),
    wall(-86, 172, 27, random.pick(RED_BRICK)),
    shape('M-20-92h40V-2h-40zM-20-46h40M0-92v46', '#b5d2c6', { stroke: WHITE, 'stroke-width': 3.5 }),
  );
}

/**
 * The flower spikes come first so that the rim overlaps their feet. Of the three lily pads, the
 * odd index puts the middle one lower, at y 8, and the pink flower sits on the pad at x -40.
 */
export function pond(random: Random): string {
  return join(
    flowerSpikes(random, -70, -6, 0.9),
    ellipse(0, 0, 96, 21, '#8fc3d4', { stroke: '#ddd3bd', 'stroke-width': 7 }),
    ellipse(0, 0, 93, 18, paint('under')),
    [-40, -14, 44].map((x, index) => ellipse(x, index % 2 ? 8 : -1, 12, 3.5, '#5f9a58')),
    ellipse(-40, -4, 4, 3, '#f4b6c6'),
  );
}

/**
 * The pot is filled twice with the same shape, because 'across' is a translucent wash that needs a
 * solid colour beneath it.
 */
export function pottedShrub(): string {
  return join(
    ellipse(10, 0, 44, 8, paint('pool')),
    leaves('green', 0, -70, 38),
    ['#c5744e', paint('across')].map((fill) => shape('M-26-44h52l-8 44h-36z', fill)),
  );
}
