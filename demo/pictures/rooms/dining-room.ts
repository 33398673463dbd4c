/*
 * Furnishes a dining room around a table seen from the front, with chairs behind it and a bench
 * before it. Positions are [x, y, z], with height as y and z growing towards the viewer. The
 * pieces are listed from back to front because later ones paint over earlier ones, and the helpers
 * for chairs and bench take their fabric from the room so that the seating matches.
 */
import type { Random } from '../../random';
import { join, line, shape } from '../../svg';
import { BRASS, darker, INK, WHITE } from '../colour';
import { chest, rug } from './furniture';
import { housePlant, pendant, tableLamp, vase } from './ornaments';
import { box, CEILING, disc, floorShade, legs, level, standing } from './perspective';
import { LINEN, pickScheme } from './scheme';
import { floorboards, panelling, room, sunOnFloor } from './shell';
import { roundMirror, wallArt } from './wall-art';

const CHAIR_LEGS = '#4a3a2e';

/**
 * `x` is the middle of the chair and `z` the face of its backrest, which is painted before the
 * seat because the seat is nearer the viewer. The backrest reaches 44 + 50 = 94, so 19 of it shows
 * above a table top at 75.
 */
function chair(x: number, z: number, fabric: string): string {
  return join(
    legs([x - 17, 0, z + 2], [34, 42, 32], CHAIR_LEGS, 4),
    box([x - 20, 44, z], [40, 50, 4], fabric, 14),
    box([x - 20, 41, z + 4], [40, 5, 34], darker(fabric, 0.15), 7),
  );
}

/**
 * Starts at z 164, by the table's front edge at 166, so it has to be painted after the table.
 */
function bench(fabric: string): string {
  return join(
    floorShade(-72, 166, 144, 28),
    legs([-68, 0, 168], [136, 40, 22], CHAIR_LEGS, 6),
    box([-76, 38, 164], [152, 6, 30], fabric, 9),
  );
}

export function diningRoom(random: Random): string {
  const scheme = pickScheme(random);
  // Used for the chairs and again for the plates, so each chair faces a plate at z 98, with a
  // second plate opposite at 150.
  const seats = random.pick([
    [-62, 0, 62],
    [-44, 44],
  ]);
  // One pick for chairs and bench alike.
  const fabric = random.pick([scheme.second, scheme.accent, scheme.main]);
  const shade = random.pick([BRASS, INK, scheme.accent]);
  // The table parts depend on each other. The top spans heights 70 to 75, so the cloth and vase
  // sit at 75 and the plates at 76, just clear of it. It spans z 82 to 166 with its middle at 124,
  // which the vase and pendants share and on which the cloth is centred. The number of pendants is
  // picked separately from the number of seats.
  const furniture = [
    random.chance(0.7) && panelling(scheme.wall, random.pick([100, 232])),
    standing([-10, 0, 0], random.chance(0.3) ? roundMirror(-160, 44) : wallArt(random, scheme, -152)),
    chest(112, 104, 82, 2, scheme.main),
    standing([178, 82, 20], tableLamp(scheme.accent)),
    standing([-172, 0, 36], housePlant(random, random.int(150, 190), LINEN)),
    rug(random, scheme, -145, 52, 300, 160),
    sunOnFloor(),
    floorShade(-98, 84, 196, 90),
    seats.map((x) => chair(x, 58, fabric)),
    legs([-96, 0, 90], [192, 72, 70], scheme.wood, 13),
    box([-106, 70, 82], [212, 5, 84], scheme.wood),
    shape(level([-106, 75, 114], 212, 20), LINEN),
    seats.map((x) => [disc([x, 76, 98], 13, WHITE), disc([x, 76, 150], 13, WHITE)]),
    standing(
      [0, 75, 124],
      vase(random, scheme.second),
      line('M-30 0v-9M26 0v-9', BRASS, 3),
      line('M-30-9v-17M26-9v-20', WHITE, 1.8),
    ),
    bench(fabric),
    standing(
      [0, CEILING, 124],
      random
        .pick([
          [-56, 0, 56],
          [-40, 40],
        ])
        .map((x) => pendant(x, 52, shade)),
    ),
  ];
  return room(random, scheme, { floor: floorboards(random, scheme.floor), hasCurtains: true, furniture });
}
