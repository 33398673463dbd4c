/*
 * Composes the street view of a house in a frame 900 wide and 600 high. `front` draws the house
 * for the given style, scales it to the frame and turns its door positions into picture
 * coordinates. Those positions then steer the paths, planting and gaps in the boundary, so the
 * same `doors` list must reach them all. Layers are listed from sky to foreground. They share one
 * random source, so adding or moving a draw alters the ones after it.
 */
import type { Random } from '../../random';
import { at, d, ellipse, join, line, rect, shape, times } from '../../svg';
import { SHADOW } from '../colour';
import { flowerSpikes, hedge, leaves, shrub, tree } from '../foliage';
import { cottage, detached } from '../houses/country';
import { RED_BRICK, STONE, type House } from '../houses/finish';
import { flats } from '../houses/flats';
import { bungalow, newBuild, semi } from '../houses/suburban';
import { terrace } from '../houses/terrace';
import { paint } from '../paint';
import type { HouseStyle } from '../picture-name';
import { gardenWall, ironRailings, picketFence, streetLamp } from './boundary';
import { skyline, treeLine, underOpenSky } from './sky';

type Boundary = 'open' | 'hedge' | 'picket' | 'brick' | 'stone' | 'railings';

/**
 * Ties a style to its house and to the boundaries that suit it. A repeated entry makes that
 * boundary likelier.
 */
const STYLES: Record<HouseStyle, { draw: (random: Random) => House; boundaries: Boundary[] }> = {
  terrace: { draw: terrace, boundaries: ['railings', 'railings', 'brick', 'hedge'] },
  semi: { draw: semi, boundaries: ['brick', 'hedge', 'picket', 'open'] },
  detached: { draw: detached, boundaries: ['open', 'open', 'hedge', 'railings', 'brick'] },
  flats: { draw: flats, boundaries: ['railings', 'open'] },
  cottage: { draw: cottage, boundaries: ['picket', 'stone', 'open'] },
  'new-build': { draw: newBuild, boundaries: ['open', 'open', 'hedge'] },
  bungalow: { draw: bungalow, boundaries: ['open', 'picket', 'brick'] },
};

/**
 * The house stands at `GROUND` and the boundary at `KERB`, nearer to the viewer and so lower in
 * the picture.
 */
const GROUND = 492;
const KERB = 566;

function lawn(): string {
  // Stripes spread 1.8 times about x = 450 on their way down, so 75 at the top becomes 135 at the
  // foot. Changing one of the widths alone would break the perspective.
  const stripes = times(
    7,
    (index) => d`M${index * 150 - 40} ${GROUND}h75L${(index * 150 - 415) * 1.8 + 450} 600h-135z`,
  );
  return rect(0, GROUND - 8, 900, 120, paint('lawn')) + shape(stripes, '#f4f6b0', { opacity: 0.13 });
}

/** Where the edge of the path lies at a height: it widens and swings outwards as it nears us. */
function pathEdge(door: number, side: number, y: number): number {
  // Nearness is 0 at the house and 1 at y = 600. A door at 600 has path edges at 570 and 630
  // there, and at 581.5 and 693.5 at the bottom. `side` is -1 for the left edge and 1 for the
  // right.
  const nearness = (y - GROUND) / (600 - GROUND);
  return door + (door - 450) * 0.25 * nearness + side * (30 + 26 * nearness);
}

function gardenPath(door: number, paving: string): string {
  const across = (y: number) => d`M${pathEdge(door, -1, y)} ${y}H${pathEdge(door, 1, y)}`;
  // `across` draws the top edge from left to right, so the outline must go on down the right side
  // and come back along the foot.
  const outline = across(GROUND) + d`L${pathEdge(door, 1, 600)} 600H${pathEdge(door, -1, 600)}z`;
  return join(
    shape(outline, paving, { stroke: '#b5a88e', 'stroke-width': 2 }),
    line(
      [9, 21, 37, 57, 82].map((step) => across(GROUND + step)),
      SHADOW,
      1.2,
      { opacity: 0.16 },
    ),
  );
}

function pavement(): string {
  // Joints lean away from the middle: the seventh, at x = 450, is upright and the first leans 36
  // to the left.
  return join(
    rect(0, KERB, 900, 34, '#d5d0c6'),
    line(
      times(13, (index) => d`M${index * 75} ${KERB}l${(index - 6) * 6} 24`),
      '#b6b1a8',
      1.2,
    ),
    rect(0, KERB, 900, 14, paint('under')),
    rect(0, 590, 900, 10, '#8a8c94', { stroke: '#e6e2d9', 'stroke-width': 3 }),
  );
}

function frontage(random: Random, boundary: Boundary, doors: number[]): string {
  // An open front has planted corners and returns early, without pavement or barrier.
  if (boundary === 'open') {
    const corner = (x: number, inwards: number) => [
      shrub(random, x, 612, random.int(54, 76)),
      flowerSpikes(random, x + inwards * 92, 606, 1.3),
      shrub(random, x + inwards * 48, 624, 40),
    ];
    return join(corner(20, 1), corner(885, -1));
  }
  const material = random.pick(boundary === 'stone' ? STONE : RED_BRICK);
  const run = {
    hedge: (from: number, to: number) => hedge(from, to, KERB + 2, 50),
    picket: (from: number, to: number) => picketFence(from, to, KERB),
    railings: (from: number, to: number) => ironRailings(from, to, KERB),
    brick: (from: number, to: number) => gardenWall(from, to, KERB, material),
    stone: (from: number, to: number) => gardenWall(from, to, KERB, material),
  }[boundary];
  // The barrier fills the stretches between paths, 8 clear of their edges. One door at 600 gives
  // runs from -40 to about 570 and from about 682 to 940. Starts and ends pair up by index, so
  // doors must be ordered from left to right; no doors gives a single run.
  const starts = [-40, ...doors.map((door) => pathEdge(door, 1, KERB) + 8)];
  const ends = [...doors.map((door) => pathEdge(door, -1, KERB) - 8), 940];
  const stretches = starts.map((from, index) => ({ from, to: ends[index] ?? from }));
  // Stretches of 40 or less are left out, which also drops any that come out negative where paths
  // nearly meet.
  return join(
    pavement(),
    stretches.map(({ from, to }) => to - from > 40 && run(from, to)),
  );
}

function borders(random: Random, doors: number[], from: number, to: number): string {
  const spots = times(10, (index) => from + ((to - from) * index) / 9 + random.int(-14, 14));
  // Shrubs keep more than 66 from every door. Filtering comes first, so a rejected spot draws no
  // random sizes.
  const isClearOfDoors = (x: number) => doors.every((door) => Math.abs(x - door) > 66);
  return join(
    spots.filter(isClearOfDoors).map((x) => shrub(random, x, GROUND + random.int(8, 18), random.int(20, 38))),
    doors.map((door) => flowerSpikes(random, door + random.pick([-54, 54]), GROUND + 20, 0.8)),
  );
}

/** The shade of a tree that stands behind the photographer. */
function dappledShade(random: Random): string {
  // The patches start around x = 0 to 280, so the shade gathers at the lower left.
  const patches = times(5, (index) =>
    ellipse(
      index * 70 + random.int(-30, 30),
      random.int(535, 590),
      random.int(90, 150),
      random.int(14, 26),
      paint('pool'),
      { opacity: 0.35 },
    ),
  );
  return join(patches);
}

export function front(random: Random, style: HouseStyle): string {
  const house = STYLES[style].draw(random);
  // Tall houses are fitted by height and low ones held back by the second limit. A height of 600
  // with a draw of 430 gives about 0.72; a height of 200 would give 2.15 and is capped between 1.3
  // and 1.6.
  const scale = Math.min(random.between(395, 462) / house.height, random.between(1.3, 1.6));
  const middle = 450 + random.int(-70, 70);
  // Doors that fall outside the frame are dropped, so no path or gap is made for them. A terrace
  // at scale 1.1 about 450 keeps its door at -392, which lands near 19, and loses the one at 528,
  // near 1031.
  const doors = house.doors.map((x) => middle + x * scale).filter((x) => x > -20 && x < 920);
  // The house edges are clipped to the frame because trees, hedges and borders are placed from
  // them.
  const [left, right] = [
    Math.max(0, middle - house.halfWidth * scale),
    Math.min(900, middle + house.halfWidth * scale),
  ];
  // A terrace fills the width, so the trees and hedges beside the house are left out.
  const isRow = style === 'terrace';
  const paving = random.pick(['#e6d9bd', '#d9d3c6', '#d3a585']);
  const treeSize = style === 'flats' ? 0.7 : 1;
  // Order here is depth. Paths and the ground shadow come before the house, which stands on them;
  // borders hide its foot; shade, boundary and overhanging leaves follow in front. The house is
  // scaled about its own foot, which keeps it on `GROUND` at any size.
  return underOpenSky(random, (haze) => [
    style === 'flats' && skyline(random, haze),
    !isRow && [
      treeLine(random, 392, 52, haze),
      tree(
        random,
        left - random.int(10, 70),
        GROUND,
        random.int(280, 420) * treeSize,
        random.pick(['deep', 'green']),
      ),
      tree(random, right + random.int(10, 70), GROUND, random.int(260, 400) * treeSize),
      hedge(-30, left + 20, GROUND, 66 * treeSize, 'green'),
      hedge(right - 20, 930, GROUND, 66 * treeSize),
    ],
    lawn(),
    doors.map((door) => gardenPath(door, paving)),
    shape(d`M${left} ${GROUND - 6}H${right + 50}l70 40H${left + 30}z`, paint('under')),
    at(middle, GROUND, scale, house.drawing),
    borders(random, doors, left, right),
    random.chance(0.55) && tree(random, random.int(-20, 30), 548, random.int(300, 420)),
    dappledShade(random),
    frontage(random, random.pick(STYLES[style].boundaries), doors),
    isRow && random.chance(0.6) && streetLamp(random.int(760, 850), 586),
    random.chance(0.3) && [
      leaves('deep', 905, 70, 66),
      leaves('green', 812, -4, 62),
      leaves('green', 884, 6, 72),
    ],
  ]);
}
