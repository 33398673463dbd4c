/*
 * Draws a block of flats, either a brick mansion block with bays and gables or a stepped modern
 * block with balconies. `flats` makes the choice and passes on the shared random source, from
 * which finishes, storeys and details are drawn. Both builders work from x = 0 at the middle and y
 * = 0 at the ground, with negative y going up, and paint from back to front through the order of
 * arguments to `join`. Repeated parts are drawn once near the origin and placed by the offsets
 * that `grid` makes. The result carries the drawing with the half width, height and door positions
 * that a scene needs to place it.
 */
import type { Random } from '../../random';
import { block, d, join, line, rect, repeated, times } from '../../svg';
import { INK, WHITE } from '../colour';
import { leaves } from '../foliage';
import { CLADDING, GRAPHITE, pickFinish, RED_BRICK, RENDER, SLATE, YELLOW_BRICK, type House } from './finish';
import { bay, frontDoor, glazing, houseWindow, lantern, portico } from './joinery';
import { castShadow, chimney, DRESSED_STONE, gable, roof, surface, wall } from './masonry';

const STOREY = 112;

/**
 * Gives one offset per column and storey, column by column from the bottom up. `lowest` skips
 * storeys at the foot: `grid([-20], 4, 1)` gives heights -112, -224 and -336, leaving the ground
 * floor free for a door.
 */
function grid(columns: number[], storeys: number, lowest = 0): [number, number][] {
  return columns.flatMap((x) =>
    times(storeys - lowest, (level): [number, number] => [x, -(level + lowest) * STOREY]),
  );
}

/**
 * Bars stand 7 apart from the left end. Half of 35 gives floor(10) + 1 = 11 bars, from -35 to 35,
 * so the last one meets the end of the rail.
 */
function railing(half: number, y: number, colour: string): string {
  return line(
    [
      d`M${-half} ${y - 32}h${half * 2}`,
      times(Math.floor(half / 3.5) + 1, (bar) => d`M${bar * 7 - half} ${y}v-32`),
    ],
    colour,
    1.6,
  );
}

function mansionBlock(random: Random): House {
  const finish = pickFinish(random, [...RED_BRICK, ...RED_BRICK, ...YELLOW_BRICK, ...RENDER], SLATE);
  const storeys = random.int(3, 4);
  const height = storeys * STOREY + 14;
  // Bays and sashes are picked as a pair because their columns must not coincide; the middle
  // column at 0 is kept for the door.
  const [bays, sashes] = random.pick([
    [
      [-232, 232],
      [-104, 104],
    ],
    [
      [-128, 128],
      [-256, 256],
    ],
  ] as [number[], number[]][]);
  const sash = join(houseWindow(0, -94, 46, 70, [2, 2], WHITE), railing(35, -12, INK));
  // The first-floor middle window is drawn by hand and `slice(1)` drops its usual sash. The sash
  // with its sill and railing would reach down into the portico, whose top is at -135, while the
  // shorter window ends its sill at -145.
  const drawing = join(
    [-290, 0, 290].map((x) => chimney(x, -height - 96, 60, 4, finish.wall)),
    wall(-320, 640, height, finish.wall),
    line(
      times(storeys * 2 - 1, (band) => d`M-320 ${(-(band + 1) * STOREY) / 2}h640`),
      DRESSED_STONE,
      6,
    ),
    roof(-320, 640, -height, 62, 24, finish.roof),
    repeated('sash', sash, [...grid(sashes, storeys), ...grid([0], storeys, 1).slice(1)]),
    houseWindow(0, -210, 46, 58, [2, 2], WHITE),
    repeated('bay', bay(0, 0, 130, STOREY, finish.wall, [2, 2]), grid(bays, storeys)),
    repeated(
      'gable',
      [gable(0, 132, -height, 76, finish.wall, finish), glazing(-11, -height - 38, 22, 28, [1, 2], WHITE)],
      grid(bays, 1),
    ),
    frontDoor(0, finish.door, 'fanlight'),
    portico(0),
  );
  return { drawing, halfWidth: 320, height: height + 100, doors: [0] };
}

/**
 * Called once per block, so the balconies share one set of random picks. The leaves come before
 * the balustrade and so show behind it.
 */
function balconyFlat(random: Random): string {
  return join(
    glazing(-48, -92, 96, 84, [3, 1], GRAPHITE),
    castShadow('M-62 0H63l16 20H-50z'),
    leaves('green', 42, -34, 15),
    random.chance(0.5)
      ? rect(-62, -42, 124, 36, '#cfe6ee', { opacity: 0.5, stroke: WHITE, 'stroke-width': 2 })
      : railing(63, -6, random.pick([GRAPHITE, '#9a6a3c'])),
    rect(-65, -8, 130, 8, random.pick([WHITE, GRAPHITE])),
  );
}

/**
 * The low wing is one or two storeys shorter than the tall part. With `tall` 5 and `low` 3 the
 * walls rise to 580 and 350.
 */
function modernBlock(random: Random): House {
  const finish = pickFinish(random, [...YELLOW_BRICK, ...RED_BRICK, ...RENDER], SLATE);
  const tall = random.int(4, 5);
  const low = tall - random.int(1, 2);
  const lowTop = low * STOREY + 14;
  // The rooftop storey and low wing come first, then the shadow of the tall part, then the tall
  // wall itself. The shadow starts 90 above the low roof so that it also falls on the rooftop
  // storey.
  const drawing = join(
    surface(block(40, -lowTop - 90, 220, 90), random.pick(CLADDING)),
    glazing(90, -lowTop - 70, 146, 66, [4, 1], GRAPHITE),
    rect(40, -lowTop - 96, 236, 7, GRAPHITE),
    leaves('green', 300, -lowTop - 14, 26),
    wall(50, 290, lowTop, random.pick([...RENDER, ...YELLOW_BRICK, ...CLADDING])),
    castShadow(d`M50 ${-lowTop - 90}h26V0H50z`),
    wall(-330, 380, tall * STOREY + 20, finish.wall),
    line(d`M-334 ${-tall * STOREY - 20}h388M50 ${-lowTop}h294`, DRESSED_STONE, 7),
    repeated('slot', glazing(-21, -92, 42, 76, [1, 1], GRAPHITE), [
      ...grid([-116], tall),
      ...grid([-20], tall, 1),
      ...grid([118], low),
    ]),
    repeated('flat', balconyFlat(random), [...grid([-240], tall), ...grid([248], low)]),
    glazing(-62, -90, 84, 88, [2, 1], GRAPHITE),
    castShadow('M-72-98H34l10 18H-64z'),
    rect(-76, -106, 112, 9, finish.door),
    lantern(36, -64),
  );
  return { drawing, halfWidth: 336, height: tall * STOREY + 40, doors: [-20] };
}

export function flats(random: Random): House {
  return random.chance(0.45) ? mansionBlock(random) : modernBlock(random);
}
