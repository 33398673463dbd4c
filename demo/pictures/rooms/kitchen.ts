/*
 * Composes a kitchen from the far wall forwards: fitted units first, then either an island with
 * stools or a rug and a plant. The cupboard colour, worktop and scheme are chosen once and passed
 * down, so the parts agree with each other. Helpers return finished markup, and whatever comes
 * later in a join or list paints over what came before. The result goes to room, which puts the
 * shell around it.
 */
import type { Random } from '../../random';
import { at, block, d, join, line, rect, ROUND, shape, times } from '../../svg';
import { BRASS, darker, INK, lighter, mix, WHITE } from '../colour';
import { paint } from '../paint';
import { rug } from './furniture';
import { books, fruitBowl, housePlant, pendant, vase } from './ornaments';
import { box, CEILING, disc, floorShade, legs, standing } from './perspective';
import { LINEN, pickScheme, type Scheme } from './scheme';
import { chequeredFloor, floorboards, room, sunOnFloor } from './shell';

const CUPBOARDS = ['#33496a', '#8da287', '#37584b', '#dcd3c0', '#7f9dab', '#434a53'];

/**
 * Draws a flat row of doors, with x and top as the upper left corner of the first and up as
 * negative. Even doors have the handle on the right and odd ones on the left, so neighbours form
 * pairs: at width 46 from x = 0, the first two handles stand at 42.8 and 49.2.
 */
function doors(
  x: number,
  top: number,
  count: number,
  width: number,
  height: number,
  colour: string,
  handleY: number,
) {
  const lefts = times(count, (index) => x + index * width);
  return join(
    line(
      lefts.map((left) => block(left, top, width, height)),
      darker(colour, 0.35),
      0.8,
    ),
    shape(
      lefts.map((left) => block(left + 6, top + 6, width - 12, height - 12)),
      darker(colour, 0.1),
      { stroke: lighter(colour, 0.14), 'stroke-width': 0.7 },
    ),
    line(
      lefts.map((left, index) => d`M${left + (index % 2 ? 3.2 : width - 3.2)} ${handleY}v9`),
      BRASS,
      1.8,
      ROUND,
    ),
  );
}

/**
 * Drawn around the middle of its foot, from -45 to 45. That fits the gap farWall leaves in its
 * base doors: the left run ends at -229 + 4 * 46 = -45 and the right one starts at 46. A wider
 * cooker would need both runs moved.
 */
function rangeCooker(colour: string): string {
  return join(
    [colour, paint('across')].map((fill) => rect(-45, -91, 90, 87, fill, { rx: 2 })),
    shape('M-39-66h36v42h-36zM3-66h36v42H3z', '#23262d', { stroke: lighter(colour, 0.3) }),
    line('M-37-71h32M5-71h32', '#d5d8db', 1.8, ROUND),
    line(
      times(6, (index) => d`M${index * 13 - 32}-82h.1`),
      BRASS,
      4.5,
      ROUND,
    ),
    rect(-45, -95, 90, 4, INK),
    shape('M-32-95v-13h26v13zM-35-110h32v3h-32zM-22-113h6v3h-6z', '#d8693c'),
    rect(14, -72, 15, 26, LINEN),
  );
}

/**
 * Here x is the left end of the shelves. The boards' tops lie at -156 and -196, and the books,
 * plant and crockery repeat those heights as their foot, so a board can't move without what stands
 * on it.
 */
function openShelves(random: Random, scheme: Scheme, x: number): string {
  return at(
    x,
    0,
    1,
    [-156, -196].map((y) => [rect(0, y + 4, 130, 12, paint('under')), rect(0, y, 130, 4, scheme.wood)]),
    books(random, scheme, 8, -196, 6),
    at(100, -196, 0.3, housePlant(random, 150, WHITE)),
    shape('M10-156v-17h12v17zM27-156v-22h12v22zM92-156l-5-10h30l-5 10zM56-196l-4-8h22l-4 8z', WHITE),
    shape('M54-156v-10h9v10zM68-156v-10h9v10z', scheme.accent),
  );
}

function farWall(random: Random, scheme: Scheme, colour: string, worktop: string): string {
  const splashback = random.pick(['#e6e1d6', '#e6e1d6', mix(scheme.second, WHITE, 0.4), '#8fb0a6']);
  // The three layers share one set of numbers: the body spans heights 150 to 228 and reaches z =
  // 26, so its doors stand at z = 26 with their top at -228. Three cupboards from -206 end at -68,
  // clear of the hood, whose lower edge starts at -54.
  const wallCupboards = (x: number, count: number) => [
    standing([x, 0, 0], rect(0, -152, count * 46, 26, paint('under'))),
    box([x, 150, 0], [count * 46, 78, 26], colour),
    standing([x, 0, 26], doors(0, -228, count, 46, 78, colour, -168)),
  ];
  return join(
    standing(
      [0, 0, 0],
      [splashback, paint('metro')].map(
        (fill) => rect(-230, -152, 460, 64, fill) + rect(-55, -180, 110, 28, fill),
      ),
    ),
    random.chance(0.65) ? standing([0, 0, 0], openShelves(random, scheme, -205)) : wallCupboards(-206, 3),
    wallCupboards(68, 2),
    standing(
      [0, 0, 20],
      [LINEN, paint('across')].map((fill) => shape('M-52-170v-14l24-30v-40h56v40l24 30v14z', fill)),
      rect(-54, -174, 108, 6, scheme.wood),
    ),
    floorShade(-228, 0, 440, 56),
    box([-230, 0, 0], [392, 10, 50], darker(colour, 0.4)),
    box([-230, 10, 0], [392, 77, 56], colour),
    box([-230, 87, 0], [392, 4, 58], worktop),
    standing([-142, 91, 16], line('M0 0v-24a8 8 0 0 1 16 0v4M-7 0v-6M7 0v-6', BRASS, 2.2, ROUND)),
    standing(
      [104, 91, 12],
      shape('M0 0v-26h7v-9h5v9h7V0z', scheme.wood),
      at(34, 0, 0.25, housePlant(random, 150, '#c07a55')),
    ),
    standing(
      [0, 0, 58],
      doors(-229, -86, 4, 46, 75, colour, -78),
      doors(46, -86, 2, 57, 75, colour, -78),
      rect(-168, -91, 60, 24, WHITE, { rx: 3 }),
      rangeCooker(random.pick([INK, LINEN, '#aeb3b8'])),
    ),
    box([162, 0, 0], [68, 228, 58], colour),
    standing([162, 0, 58], doors(0, -228, 2, 34, 140, colour, -118), doors(0, -88, 2, 34, 78, colour, -78)),
  );
}

/**
 * The worktop overhangs the body and ends at z = 184, so the stools, whose legs begin at z = 186,
 * stand wholly in front and are painted after it. Their two discs, at 59 and 63, give the seat its
 * thickness. The lamps are hung from a spot at the ceiling, so their drop of 62 is measured
 * downwards.
 */
function island(random: Random, scheme: Scheme, colour: string, worktop: string): string {
  const stool = (x: number) => [
    legs([x - 12, 0, 186], [24, 60, 18], INK, 4),
    disc([x, 59, 195], 17, darker(scheme.wood, 0.2)),
    disc([x, 63, 195], 17, lighter(scheme.wood, 0.1)),
  ];
  return join(
    floorShade(-40, 118, 180, 62),
    box([-40, 0, 118], [180, 84, 56], colour),
    standing([-40, 0, 174], rect(0, -84, 180, 84, paint('boards')), rect(0, -84, 180, 26, paint('under'))),
    box([-46, 84, 114], [192, 5, 70], worktop),
    standing([0, 89, 150], at(70, 0, 1, fruitBowl()), at(116, 0, 1, vase(random, WHITE))),
    [-6, 50, 106].map(stool),
    standing(
      [50, CEILING, 150],
      [-66, 66].map((x) => pendant(x, 62, BRASS)),
    ),
  );
}

export function kitchen(random: Random): string {
  // The kitchen replaces the palette's wall colour with one of its own, and room paints the walls
  // from this copy.
  const scheme = { ...pickScheme(random), wall: random.pick(['#f0e8da', '#ece6df', '#ead9cb', '#dde3da']) };
  const colour = random.pick(CUPBOARDS);
  // The first worktop is listed twice, so it fills two of the three places to pick from.
  const worktop = random.pick(['#f3f0ea', '#f3f0ea', '#cc9f68']);
  const floor = random.chance(0.25) ? chequeredFloor('#b9b4aa') : floorboards(random, scheme.floor);
  // The sun patches come after the rug, so that they lie on it, and before the island or plant,
  // which then cover them.
  const furniture = [
    farWall(random, scheme, colour, worktop),
    random.chance(0.65)
      ? [sunOnFloor(), island(random, scheme, random.pick([colour, ...CUPBOARDS.slice(0, 3)]), worktop)]
      : [
          rug(random, scheme, -120, 96, 260, 84),
          sunOnFloor(),
          standing([168, 0, 150], housePlant(random, 130, LINEN)),
        ],
  ];
  return room(random, scheme, { floor, hasCurtains: false, furniture });
}
