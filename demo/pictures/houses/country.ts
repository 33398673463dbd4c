/*
 * Draws detached villas and cottages around x = 0, with the ground at y = 0 and negative y
 * upwards. A house picks its finish first, then joins its parts from back to front: chimneys,
 * walls and roof before windows and doors, since later parts cover earlier ones. What it returns
 * pairs the drawing with the measures that its setting needs, and those are written by hand, so
 * they must be changed along with the shapes.
 */
import type { Random } from '../../random';
import { at, block, join, line, rect, repeated, shape, times } from '../../svg';
import { darker, lighter, WHITE } from '../colour';
import { climber } from '../foliage';
import {
  CLAY,
  PASTELS,
  pickFinish,
  RED_BRICK,
  RENDER,
  SLATE,
  STONE,
  THATCH,
  YELLOW_BRICK,
  type Finish,
  type House,
} from './finish';
import { bay, bayRoof, frontDoor, glazing, houseWindow, lantern, porchCanopy, portico } from './joinery';
import {
  castShadow,
  chimney,
  drainpipe,
  DRESSED_STONE,
  gable,
  halfTimbering,
  quoins,
  roof,
  surface,
  wall,
} from './masonry';

const OAK = '#6b5138';

function dormer(x: number, y: number, finish: Finish): string {
  return at(
    x,
    y,
    1,
    castShadow('M20-44l20 14V0H20z'),
    surface(block(-27, -44, 54, 44), finish.wall),
    gable(0, 54, -44, 26, finish.wall, finish),
    glazing(-16, -37, 32, 32, [2, 2], WHITE),
  );
}

function georgianVilla(random: Random): House {
  const finish = pickFinish(random, [...RED_BRICK, ...STONE, ...RENDER], SLATE);
  const columns = random.pick([
    [-160, -88, 88, 160],
    [-128, 128],
  ]);
  // Four columns stand as close as 72 apart, so their windows are narrower; at 64 they would
  // almost touch.
  const width = columns.length > 2 ? 40 : 64;
  // Made at the origin, because the places given further down are offsets. Each column gets a
  // window on both floors, while the middle gets one upstairs only, which leaves room for the
  // front door.
  const sash = houseWindow(0, 0, width, 68, [3, 4], WHITE);
  const drawing = join(
    [-136, 136].map((x) => chimney(x, -352, 80, 3, finish.wall)),
    wall(-216, 432, 246, finish.wall),
    quoins(-216, 216, 240),
    rect(-216, -134, 432, 6, DRESSED_STONE),
    roof(-216, 432, -246, 78, 70, finish.roof),
    random.chance(0.5)
      ? gable(0, 150, -248, 46, finish.wall, finish)
      : repeated('dormer', dormer(0, -256, finish), [
          [-84, 0],
          [84, 0],
        ]),
    repeated('sash', sash, [
      [0, -218],
      ...columns.flatMap((x): [number, number][] => [
        [x, -218],
        [x, -104],
      ]),
    ]),
    frontDoor(0, finish.door, 'fanlight'),
    portico(0),
    random.chance(0.5) && climber(random, -206, 128, 130),
  );
  return { drawing, halfWidth: 216, height: 368, doors: [0] };
}

function edwardianVilla(random: Random): House {
  const finish = pickFinish(random, [...RED_BRICK, ...YELLOW_BRICK], [...CLAY, ...SLATE]);
  // Chosen apart from the wall, as it covers the gables and, in about half of the houses, the
  // whole upper storey.
  const render = random.pick(RENDER);
  // Two bays, one above the other, under a timbered gable, built around x = 0 so that the same
  // wing can serve either side.
  const wing = join(
    bay(0, -118, 134, 110, finish.roof, [2, 2]),
    bay(0, 0, 134, 118, finish.wall, [2, 2]),
    gable(0, 160, -238, 84, render, finish),
    halfTimbering(0, 160, -238, 84),
  );
  // Kept in a constant because two parts of the drawing depend on it: a second draw could give
  // both a right-hand wing and the window and bay that stand in for it.
  const isDoubleFronted = random.chance(0.5);
  const drawing = join(
    [-60, 170].map((x) => chimney(x, -358, 110, 2, finish.wall)),
    wall(-222, 444, 236, finish.wall),
    random.chance(0.5) && surface(block(-222, -236, 444, 110), render),
    roof(-222, 444, -236, 92, 56, finish.roof),
    repeated(
      'wing',
      wing,
      isDoubleFronted
        ? [
            [-136, 0],
            [136, 0],
          ]
        : [[-136, 0]],
    ),
    !isDoubleFronted && [
      houseWindow(134, -206, 92, 54, [4, 2], WHITE),
      bay(134, 0, 134, 110, finish.wall, [2, 2]),
      bayRoof(134, -110, 134, finish.roof),
    ],
    houseWindow(0, -206, 46, 54, [2, 2], WHITE),
    frontDoor(0, finish.door, 'plain'),
    porchCanopy(0, finish),
    lantern(44, -66),
  );
  return { drawing, halfWidth: 222, height: 374, doors: [0] };
}

export function detached(random: Random): House {
  return random.chance(0.5) ? georgianVilla(random) : edwardianVilla(random);
}

function thatchedRoof(finish: Finish): string {
  // The eaves rise in two arches centred on x = -116 and 116, up to y = -180. The cottage's upper
  // windows sit under them, so the two must move together. The path is left open, so it can be
  // closed over the ridge or stroked as an edge alone.
  const eaves = 'M-214-118h52c14 0 10-62 46-62s32 62 46 62H70c14 0 10-62 46-62s32 62 46 62h52';
  // One pass moves 38 to the left, so eight cover the 304 between x = 152 and x = -152, where the
  // ridge's outline goes on.
  const scallops = times(8, () => 'q-12 0-19 11q-7-11-19-11');
  return join(
    at(0, 12, 1, castShadow(`${eaves}l-14-12v-70h-400v70z`)),
    surface(`${eaves}q-16-100-66-146h-296q-50 46-66 146z`, finish.roof),
    line(eaves, darker(finish.roof.colour, 0.22), 7),
    shape(
      ['M-146-268h292q14 10 25 28h-19', scallops, 'h-19q11-18 25-28z'],
      lighter(finish.roof.colour, 0.16),
      { stroke: darker(finish.roof.colour, 0.2) },
    ),
    line(['M-144-250', times(16, () => 'l9-10 9 10')], darker(finish.roof.colour, 0.3), 1.2),
  );
}

export function cottage(random: Random): House {
  const isThatched = random.chance(0.45);
  // Repeating the stones weights the choice: six of the eight walls are stone, two are render.
  const finish = isThatched
    ? pickFinish(random, [...RENDER, ...PASTELS.slice(0, 1), ...STONE.slice(0, 1)], THATCH)
    : pickFinish(
        random,
        [...STONE, ...STONE, ...RENDER],
        [{ colour: '#82786a', texture: 'slates' }, ...CLAY.slice(1), ...SLATE.slice(2)],
      );
  const stack = isThatched ? random.pick(RED_BRICK) : finish.wall;
  const shutters = shape('M-54-88h17v52h-17zM37-88h17v52H37z', finish.door);
  // Shared by the upper and lower windows, which keeps them in line.
  const sides: [number, number][] = [
    [-116, 0],
    [116, 0],
  ];
  // The thatched wall is higher, 190 instead of 150, because the arches in the eaves would
  // otherwise show a gap above it. The shutters are decided once for the shared casement, so both
  // sides have them or neither does.
  const drawing = join(
    (isThatched ? [-110] : [-182, 182]).map((x) => chimney(x, isThatched ? -302 : -282, 70, 2, stack)),
    wall(-200, 400, isThatched ? 190 : 150, finish.wall),
    isThatched
      ? [repeated('eye', glazing(-20, -158, 40, 34, [4, 2], WHITE), sides), thatchedRoof(finish)]
      : [
          roof(-200, 400, -150, 98, 0, finish.roof),
          repeated('dormer', at(0, -130, 1.3, dormer(0, 0, finish)), sides),
          drainpipe(192, 146),
        ],
    repeated(
      'casement',
      [random.chance(0.4) && shutters, houseWindow(0, -86, 66, 48, [4, 3], WHITE, OAK)],
      sides,
    ),
    frontDoor(0, finish.door, 'plain'),
    !isThatched && porchCanopy(0, finish),
    climber(random, -42, 104, 80),
    lantern(40, -66),
  );
  return { drawing, halfWidth: 204, height: 318, doors: [0] };
}
