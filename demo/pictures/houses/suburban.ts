/*
 * Draws houses that stand in their own plots: semi-detached pairs, bungalows and two kinds of new
 * build, between which `newBuild` chooses. Each one picks a finish first, then settles its
 * optional parts by chance while the list for `join` is being built. Parts that stand forward are
 * listed later, since position in that list is the only depth there is. Sizes are fixed, with x =
 * 0 near the middle and y = 0 at the ground, so neighbouring numbers such as wall height and eaves
 * must be changed together.
 */
import type { Random } from '../../random';
import { at, block, d, join, line, rect, repeated, shape, times } from '../../svg';
import { WHITE } from '../colour';
import { climber } from '../foliage';
import {
  CLADDING,
  CLAY,
  DOORS,
  GRAPHITE,
  pickFinish,
  RED_BRICK,
  RENDER,
  SLATE,
  STONE,
  YELLOW_BRICK,
  type House,
} from './finish';
import { bay, bayRoof, frontDoor, garageDoor, glazing, houseWindow, lantern, porchCanopy } from './joinery';
import { castShadow, chimney, drainpipe, gable, halfTimbering, roof, surface, wall } from './masonry';

export function semi(random: Random): House {
  // CLAY is listed twice to make its roofs likelier than slate ones.
  const finish = pickFinish(random, [...RED_BRICK, ...YELLOW_BRICK.slice(1)], [...CLAY, ...CLAY, ...SLATE]);
  const render = random.pick(RENDER);
  const hasGable = random.chance(0.7);
  // Only the right-hand house is drawn, with the party wall at x = 0. Its picks are made once, so
  // the mirrored copy has the same gable, timbering and porch. The upper bay has its foot at -114
  // because the lower one is 114 high.
  const half = join(
    houseWindow(182, -204, 46, 52, [2, 2], WHITE),
    bay(76, -114, 132, 110, random.pick([finish.roof, render]), [3, 2]),
    bay(76, 0, 132, 114, finish.wall, [3, 2]),
    hasGable
      ? [gable(76, 130, -232, 60, render, finish), random.chance(0.65) && halfTimbering(76, 130, -232, 60)]
      : bayRoof(76, -226, 132, finish.roof),
    random.chance(0.5) && porchCanopy(184, finish),
    lantern(222, -70),
  );
  // The front doors stay out of `half` because they differ in colour, and come before it so that a
  // porch canopy covers their heads. The mirrored copy refers to the id `half`, so that name must
  // match the one given to `repeated`.
  const drawing = join(
    wall(-232, 464, 230, finish.wall),
    random.chance(0.7) && surface(block(-232, -230, 464, 108), render),
    roof(-232, 464, -230, 98, random.pick([110, 110, 0]), finish.roof),
    chimney(0, -360, 48, 4, finish.wall),
    frontDoor(184, finish.door, 'fanlight'),
    frontDoor(-184, random.pick(DOORS), 'fanlight'),
    repeated('half', half, [[0, 0]]),
    at(0, 0, -1, '<use href="#half"/>'),
    drainpipe(0, 226),
  );
  // The height is the chimney top at 360 plus 16 for its pots.
  return { drawing, halfWidth: 232, height: 376, doors: [-184, 184] };
}

export function bungalow(random: Random): House {
  const finish = pickFinish(
    random,
    [...RED_BRICK, ...RENDER, ...RENDER, ...YELLOW_BRICK, ...STONE],
    [...CLAY, ...SLATE],
  );
  const face = random.pick([finish.wall, ...RENDER, ...CLADDING]);
  // Gable, bay and bay roof belong together: the bay is 108 high, so its roof sits at -108. `face`
  // is picked outside, which makes two wings match.
  const wing = (x: number) => [
    gable(x, 164, -128, 72, face, finish),
    bay(x, 0, 128, 108, finish.wall, [3, 2]),
    bayRoof(x, -108, 128, finish.roof),
  ];
  // The chimney precedes the roof so that the slope hides its foot. The left wing is always there;
  // without a right one, a wide window, a roof light and a porch fill the space.
  const drawing = join(
    chimney(random.pick([-80, 90]), -250, 70, 2, random.pick(RED_BRICK)),
    wall(-220, 440, 126, finish.wall),
    roof(-220, 440, -126, 92, random.pick([0, 90, 120]), finish.roof),
    wing(-136),
    random.chance(0.4)
      ? wing(136)
      : [
          houseWindow(134, -94, 104, 54, [4, 2], WHITE),
          glazing(70, -186, 30, 26, [1, 1], GRAPHITE),
          porchCanopy(0, finish),
        ],
    frontDoor(0, finish.door, 'plain'),
    lantern(-38, -70),
    random.chance(0.5) && climber(random, 42, 108, 50),
  );
  return { drawing, halfWidth: 220, height: 300, doors: [0] };
}

function solarPanels(x: number, y: number): string {
  // Cells fill two rows of four with a gap of 1. Index 5 falls in column 1 of row 1, at x + 27 and
  // y + 23.
  const cells = times(8, (index) => block(x + (index % 4) * 27, y + Math.floor(index / 4) * 23, 26, 22));
  return shape(cells, '#27395a', { stroke: '#93a3b8', 'stroke-width': 0.8 });
}

function estateHouse(random: Random): House {
  // The frame colour is drawn before `pickFinish` runs, since arguments are evaluated first.
  // Windows below use `finish.frame`, so they share it.
  const finish = pickFinish(random, [...RED_BRICK, ...YELLOW_BRICK], SLATE, random.pick([WHITE, GRAPHITE]));
  const face = random.pick([finish.wall, ...RENDER, ...CLADDING]);
  // Depth runs from garage to main house to gabled front. Each nearer part is preceded by its
  // shadow on the part behind, such as the 28 wide strip on the garage, whose 160 is its wall of
  // 108 plus its roof of 52. The main wall overlaps the garage by 6 to close the seam.
  const drawing = join(
    wall(110, 130, 108, finish.wall),
    roof(110, 130, -108, 52, 0, finish.roof),
    garageDoor(178, finish.door),
    castShadow(block(110, -160, 28, 160)),
    wall(-230, 346, 226, finish.wall),
    roof(-230, 346, -226, 88, 0, finish.roof),
    random.chance(0.6) && solarPanels(-14, -296),
    castShadow(block(-70, -222, 16, 222)),
    wall(-230, 160, 228, face),
    gable(-150, 160, -228, 80, face, finish),
    [-196, -92].map((y) => houseWindow(-150, y, 92, 58, [3, 1], finish.frame)),
    [-14, 68].map((x) => houseWindow(x, -196, 42, 52, [2, 1], finish.frame)),
    houseWindow(72, -92, 42, 58, [2, 1], finish.frame),
    frontDoor(-12, finish.door, 'plain'),
    porchCanopy(-12, finish),
    lantern(28, -66),
  );
  return { drawing, halfWidth: 236, height: 340, doors: [-12] };
}

function contemporaryHouse(random: Random): House {
  const finish = pickFinish(random, [...YELLOW_BRICK, ...RENDER], SLATE, GRAPHITE);
  const cladding = random.pick(CLADDING);
  // The upper box stops 50 short of the ground floor, leaving a terrace behind the glass
  // balustrade. The gabled wing comes later and covers the left ends of the slabs. Its upper
  // window crosses the eaves at -218, so it must follow the gable.
  const drawing = join(
    wall(-50, 290, 112, finish.wall),
    surface(block(-50, -214, 240, 102), random.pick(RENDER)),
    glazing(10, -190, 150, 72, [3, 1], GRAPHITE),
    glazing(72, -92, 146, 88, [3, 1], GRAPHITE),
    castShadow(block(-50, -110, 290, 16) + block(-50, -214, 20, 214)),
    line(d`M-50-216h248M-50-112h302`, GRAPHITE, 8),
    rect(-30, -150, 272, 34, '#cfe6ee', { opacity: 0.4, stroke: WHITE }),
    wall(-236, 186, 218, cladding),
    gable(-143, 186, -218, 92, cladding, finish),
    glazing(-196, -222, 106, 88, [2, 1], GRAPHITE),
    glazing(-206, -96, 126, 92, [3, 1], GRAPHITE),
    frontDoor(10, finish.door, 'plain'),
    lantern(50, -70),
  );
  return { drawing, halfWidth: 240, height: 335, doors: [10] };
}

export function newBuild(random: Random): House {
  return random.chance(0.55) ? estateHouse(random) : contemporaryHouse(random);
}
