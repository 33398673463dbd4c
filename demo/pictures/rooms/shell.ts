/*
 * Builds the shell of a room and assembles the final picture. Callers make a floor and furniture
 * first and hand them to room, which layers floor, walls, sunlight, window and furniture on a
 * canvas of 900 by 600, then zooms the whole scene slightly. Positions are in room centimetres and
 * pass through the perspective helpers, except for the plain backgrounds, which are in canvas
 * units. The sun patches on the floor and the wall panelling are left to the callers, since they
 * must be layered with the furniture.
 */
import type { Random } from '../../random';
import {
  at,
  block,
  d,
  element,
  ellipse,
  group,
  join,
  line,
  rect,
  shape,
  times,
  type Markup,
} from '../../svg';
import { darker, INK, lighter, mix, SHADOW, WHITE } from '../colour';
import { foliageDefinitions, leaves } from '../foliage';
import { definitionsFor, paint, verticalGradient } from '../paint';
import { CEILING, HALF_WIDTH, level, sideways, standing, through } from './perspective';
import { LINEN, type Scheme } from './scheme';

const LEFT = -HALF_WIDTH;
const WIDTH = HALF_WIDTH * 2;
/**
 * Far enough to carry the floor out of the picture: at z = 300 it projects to y = 706, below the
 * canvas edge at 600. It must stay under 520, the eye's z, where the projection divides by zero.
 */
const DEPTH = 300;
const WINDOW = { sill: 62, height: 168, z: 34, depth: 92 };

export function floorboards(random: Random, colour: string): string {
  // Planks start on multiples of 20 from the left wall, matching the joints drawn below. The
  // furthest one can reach is 170 + 110 = 280, which is within DEPTH.
  const planks = (count: number) =>
    times(count, () =>
      level([LEFT + random.int(0, 22) * 20, 0, random.int(0, 170)], 20, random.int(60, 110)),
    );
  return join(
    rect(0, 400, 900, 200, colour),
    shape(planks(12), darker(colour, 0.08)),
    shape(planks(10), lighter(colour, 0.1)),
    line(
      times(22, (index) => through([LEFT + (index + 1) * 20, 0, 0], [LEFT + (index + 1) * 20, 0, DEPTH])),
      darker(colour, 0.22),
      0.9,
    ),
  );
}

export function chequeredFloor(colour: string): string {
  // Eleven columns by six rows of diamonds, 42 apart and 42 across, so they touch at the corners
  // and the pale ground between them forms the other tiles. The last column ends at 232, slightly
  // past the wall at 230, and the side wall painted later covers the excess.
  const tiles = times(66, (index) => {
    const [x, z] = [LEFT + 21 + (index % 11) * 42, Math.floor(index / 11) * 42];
    return `${through([x, 0, z], [x + 21, 0, z + 21], [x, 0, z + 42], [x - 21, 0, z + 21])}z`;
  });
  return rect(0, 400, 900, 200, '#eee9df') + shape(tiles, colour);
}

/**
 * Must be painted after the floor, whose background fills the full width of the canvas from y =
 * 400 down; the side walls cover the parts of it that lie outside the room.
 */
function walls(colour: string): string {
  const left = sideways([LEFT, 0, 0], CEILING, DEPTH);
  const around = (y: number) =>
    through([LEFT, y, DEPTH], [LEFT, y, 0], [HALF_WIDTH, y, 0], [HALF_WIDTH, y, DEPTH]);
  return join(
    shape(level([LEFT, 0, 0], WIDTH, 50), paint('under')),
    shape(level([LEFT, CEILING, 0], WIDTH, DEPTH), '#efe9de'),
    shape(left, darker(colour, 0.13)),
    shape(sideways([HALF_WIDTH, 0, 0], CEILING, DEPTH), lighter(colour, 0.1)),
    standing(
      [0, 0, 0],
      [colour, paint('sun')].map((fill) => rect(LEFT, -CEILING, WIDTH, CEILING, fill)),
      rect(LEFT, -CEILING, WIDTH, 34, paint('under'), { opacity: 0.45 }),
    ),
    line(around(6) + around(CEILING - 3), WHITE, 18),
    line(around(9) + around(CEILING - 1) + around(CEILING - 6), '#dcd4c5', 1.4),
  );
}

function sideWindow(curtain: string | undefined): string {
  const { sill, height, z, depth } = WINDOW;
  const opening = sideways([LEFT, sill, z], height, depth);
  // Two uprights and three crossbars divide the opening into three panes by four. With a sill of
  // 62 and a height of 168, the crossbars lie at 104, 146 and 188.
  const bars = [
    times(2, (index) =>
      through(
        [LEFT, sill, z + ((index + 1) * depth) / 3],
        [LEFT, sill + height, z + ((index + 1) * depth) / 3],
      ),
    ),
    times(3, (index) =>
      through(
        [LEFT, sill + ((index + 1) * height) / 4, z],
        [LEFT, sill + ((index + 1) * height) / 4, z + depth],
      ),
    ),
  ];
  // Strips are 6.5 deep but only 6 apart, so they overlap and leave no gaps. Five of them make a
  // curtain 30.5 deep, hung 4 in front of the wall.
  const folds = (start: number, colour: string) =>
    times(5, (index) =>
      shape(sideways([LEFT + 4, 3, start + index * 6], 241, 6.5), index % 2 ? darker(colour, 0.12) : colour),
    );
  return join(
    element('clipPath', { id: 'opening' }, shape(opening, WHITE)),
    shape(opening, paint('daylight')),
    group(
      { 'clip-path': paint('opening'), opacity: 0.55 },
      leaves('green', 40, 260, 66),
      leaves('green', 120, 330, 60),
      leaves('deep', 40, 370, 60),
    ),
    line(bars, WHITE, 3.5),
    line(opening, WHITE, 10),
    !!curtain && [
      folds(z - 28, curtain),
      folds(z + depth + 2, curtain),
      line(through([LEFT + 4, 245, 2], [LEFT + 4, 245, 190]), INK, 3.5),
    ],
  );
}

/** What the window throws across the room: its panes on the floor and far wall, and a haze in the air. */
function sunlight(random: Random): { onWall: string; inAir: string } {
  const start = random.int(-215, -150);
  const slope = random.between(0.3, 0.55);
  // Three columns by two rows of slanted panes. Each column is lowered by across * slope, so the
  // slanted edges line up across the gaps: at slope 0.4 a pane falls 15.6 over its width of 39,
  // and the next one starts 17.6 lower, 44 along.
  const onWall = times(6, (index) => {
    const [across, down] = [(index % 3) * 44, Math.floor(index / 3) * 62];
    return d`M${start + across} ${-214 + down + across * slope}l39 ${39 * slope}v57l-39 ${-39 * slope}z`;
  });
  // The first and last corners repeat the window's sill and its z range of 34 to 126 as plain
  // numbers, so a change to WINDOW has to be made here as well.
  const shaft = through([LEFT, 62, 34], [LEFT, 228, 40], [130, 0, 130], [-60, 0, 240], [LEFT, 62, 126]);
  return {
    onWall: standing([0, 0, 0], shape(onWall, '#fff2cf', { opacity: 0.2 })),
    inAir:
      shape(shaft, paint('beam'), { opacity: 0.32 }) +
      ellipse(70, 230, 260, 300, paint('glow'), { opacity: 0.3 }),
  };
}

export function sunOnFloor(): string {
  // The second column is set 84 along and 30 nearer, which continues the panes' own slant of 28
  // over 78. The position is fixed, whatever furniture the caller adds.
  const panes = times(6, (index) => {
    const [x, z] = [-190 + (index % 2) * 84, 96 + Math.floor(index / 2) * 30 + (index % 2) * 30];
    return `${through([x, 0, z], [x + 78, 0, z + 28], [x + 78, 0, z + 53], [x, 0, z + 25])}z`;
  });
  return shape(panes, '#fff2cf', { opacity: 0.3 });
}

export function panelling(wall: string, height: number): string {
  const panels = times(6, (index) => block(LEFT + 12 + index * 74.5, 12 - height, 63, height - 36));
  return standing(
    [0, 0, 0],
    line(panels, SHADOW, 1.2, { opacity: 0.16, transform: 'translate(1 1)' }),
    line([panels, d`M${LEFT} ${-height}h${WIDTH}`], lighter(wall, 0.24), 1.5),
  );
}

type Room = { floor: string; hasCurtains: boolean; furniture: Markup };

export function room(random: Random, scheme: Scheme, { floor, hasCurtains, furniture }: Room): string {
  const sun = sunlight(random);
  // Picked even when there are no curtains, so hasCurtains doesn't change how many draws are made.
  const curtain = random.pick([LINEN, mix(scheme.second, LINEN, 0.45)]);
  const scene = join(
    rect(0, 0, 900, 600, WHITE),
    floor,
    walls(scheme.wall),
    sun.onWall,
    sideWindow(hasCurtains ? curtain : undefined),
    furniture,
    sun.inAir,
  );
  const zoom = random.between(1, 1.16);
  // These offsets keep one point still while the scene grows: with zoom 1.1 and a chosen x of 400,
  // the shift is -40 and 400 * 1.1 - 40 is 400 again. Since zoom is at least 1 and the point lies
  // inside the canvas, no edge of the scene shows.
  const framed = at((1 - zoom) * random.int(260, 520), (1 - zoom) * 440, zoom, scene);
  return (
    definitionsFor(scene, [
      verticalGradient('daylight', ['#bfe0f5', '#f2f9f6', '#f4f7d8']),
      ...foliageDefinitions(random),
    ]) + framed
  );
}
