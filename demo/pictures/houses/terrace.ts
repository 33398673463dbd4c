/*
 * Draws a row of five joined houses, Victorian or Georgian. What is alike in the row goes into one
 * face, stamped along it by `repeated`; what may differ, the wall colour and the door colour, is
 * drawn house by house. So walls go down first, then the faces, then the doors. The faces use
 * coordinates local to one house, while `ROW` holds the middles of the houses.
 */
import type { Random } from '../../random';
import { block, d, join, line, rect, repeated, times } from '../../svg';
import { INK, WHITE } from '../colour';
import {
  CLAY,
  DOORS,
  PASTELS,
  pickFinish,
  RED_BRICK,
  RENDER,
  SLATE,
  YELLOW_BRICK,
  type Finish,
  type House,
  type Material,
} from './finish';
import { bay, bayRoof, frontDoor, houseWindow, lantern } from './joinery';
import { castShadow, chimney, drainpipe, DRESSED_STONE, gable, roof, surface, wall } from './masonry';

/**
 * Several drawings below write this width out as -115, 575 and 1150, so a change here must be
 * carried through to them.
 */
const WIDTH = 230;
const DOOR_X = 68;
/**
 * The middles are -460, -230, 0, 230 and 460, which puts the ends of the row at -575 and 575.
 */
const ROW = times(5, (index) => (index - 2) * WIDTH);
const ALONG_THE_ROW = ROW.map((x): [number, number] => [x, 0]);

function doors(random: Random): string[] {
  // Starting at a random place and stepping on by one gives neighbours different entries of the
  // list. The remainder wraps past the end, even if `first` equals the length.
  const first = random.int(0, DOORS.length);
  return ROW.map((x, index) =>
    frontDoor(x + DOOR_X, DOORS[(first + index) % DOORS.length] ?? INK, 'fanlight'),
  );
}

function walls(random: Random, height: number, common: Material): string[] {
  // The share is picked once per row: two of the four entries leave it unpainted, one paints some
  // houses and one is meant for the whole row.
  const paintedShare = random.pick([0, 0, 0.3, 1]);
  const first = random.int(0, PASTELS.length);
  return ROW.map((x, index) => {
    // The colour goes by place in the row, so an unpainted house still uses up its turn.
    // `undefined` falls back to the common material.
    const painted = random.chance(paintedShare) ? PASTELS[(first + index) % PASTELS.length] : undefined;
    return wall(x - WIDTH / 2, WIDTH, height, painted ?? common);
  });
}

function victorianFace(random: Random, finish: Finish): string {
  const panes = random.pick([1, 2]);
  const apron = { colour: DRESSED_STONE };
  // The ground floor bay is 122 high, so either a second bay stands on it at -122 or a bay roof
  // closes it there. The gable comes with the second bay.
  const upstairs = random.chance(0.5)
    ? [
        bay(-38, -122, 126, 116, apron, [panes, 2]),
        gable(-38, 130, -252, 62, finish.wall, finish),
        rect(-44, -284, 12, 20, INK, { rx: 6, stroke: WHITE, 'stroke-width': 3 }),
      ]
    : [houseWindow(-38, -220, 62, 64, [2, 2], WHITE), bayRoof(-38, -122, 126, finish.roof)];
  return join(
    chimney(-115, -352, 44, 4, finish.wall),
    rect(-115, -134, WIDTH, 6, DRESSED_STONE),
    houseWindow(DOOR_X, -220, 38, 64, [panes, 2], WHITE),
    upstairs,
    bay(-38, 0, 126, 122, apron, [panes, 2]),
    drainpipe(112, 246),
    lantern(104, -82),
  );
}

function victorianRow(random: Random): House {
  const finish = pickFinish(random, [...RED_BRICK, ...YELLOW_BRICK], [...SLATE, ...SLATE, ...CLAY]);
  // The roof follows the walls to cast its shadow on them, and precedes the faces so that gables
  // and chimneys stand in front of it.
  const drawing = join(
    walls(random, 250, finish.wall),
    roof(-575, 1150, -250, 68, 0, finish.roof),
    repeated('face', victorianFace(random, finish), ALONG_THE_ROW),
    doors(random),
  );
  return { drawing, halfWidth: 575, height: 385, doors: ROW.map((x) => x + DOOR_X) };
}

function georgianFace(finish: Finish, stucco: Material): string {
  const bays = [-68, 0, 68];
  // Upper floors have three windows and the ground floor two, since the door takes the place at
  // 68. Stucco covers the lowest 126, so a painted wall shows just above it. The white bands are 1
  // wider than the house, to overlap the next one.
  return join(
    chimney(-115, -372, 32, 4, finish.wall),
    surface(block(-115, -126, WIDTH, 126), stucco),
    line(
      times(7, (course) => d`M-115 ${-16 * course - 14}h230`),
      '#d5ccb9',
      1.2,
    ),
    castShadow(block(-115, -336, WIDTH, 11) + block(-115, -124, WIDTH, 5) + block(113, -336, 2, 336)),
    rect(-115, -344, WIDTH + 1, 11, WHITE),
    repeated(
      'upper',
      [houseWindow(0, -224, 36, 82, [3, 4], WHITE), houseWindow(0, -306, 36, 48, [3, 3], WHITE)],
      bays.map((x) => [x, 0]),
    ),
    repeated('lower', houseWindow(0, -100, 36, 64, [3, 4], WHITE), [
      [-68, 0],
      [0, 0],
    ]),
    rect(-115, -132, WIDTH + 1, 8, WHITE),
    line(['M-98-158H98M-98-133H98', times(29, (bar) => d`M${bar * 7 - 98}-158v25`)], INK, 1.4),
  );
}

function georgianRow(random: Random): House {
  const finish = pickFinish(random, [...YELLOW_BRICK, ...RENDER, ...RED_BRICK.slice(-1)], SLATE);
  const drawing = join(
    walls(random, 340, finish.wall),
    repeated('face', georgianFace(finish, random.pick(RENDER)), ALONG_THE_ROW),
    doors(random),
  );
  // The doors lie at -392, -162, 68, 298 and 528, in rising order.
  return { drawing, halfWidth: 575, height: 410, doors: ROW.map((x) => x + DOOR_X) };
}

export function terrace(random: Random): House {
  return random.chance(0.7) ? victorianRow(random) : georgianRow(random);
}
