/*
 * Furnishes a living room in one of two arrangements, around a fireplace or around a sofa, and
 * passes the result to room with floorboards and curtains. Both arrangements list their pieces
 * from the far wall towards the viewer, because later markup covers earlier markup. Flat drawings
 * such as the fireplace and shelves are made around their foot and then stood at a spot in the
 * room.
 */
import type { Random } from '../../random';
import { ellipse, join, line, rect, ROUND, shape, times, at } from '../../svg';
import { darker, INK, lighter, SHADOW, WHITE } from '../colour';
import { paint } from '../paint';
import { rug, sofa } from './furniture';
import { books, floorLamp, housePlant, tableLamp, vase } from './ornaments';
import { box, disc, floorShade, legs, standing } from './perspective';
import { LINEN, pickScheme, type Scheme } from './scheme';
import { floorboards, panelling, room, sunOnFloor } from './shell';
import { pictures, roundMirror, wallArt } from './wall-art';

/**
 * Here x and z mark the centre of the table. The round and the oblong top both end at height 38
 * (the oblong one as 34 + 4), because the books and vase are placed at 38 whichever is chosen. The
 * second book lies at 41, on top of the first, which is 3 thick.
 */
function coffeeTable(random: Random, scheme: Scheme, x: number, z: number): string {
  const table = random.chance(0.5)
    ? [
        disc([x + 8, 0, z], 50, paint('pool')),
        legs([x - 26, 0, z - 14], [52, 36, 30], scheme.wood),
        disc([x, 35, z], 44, darker(scheme.wood, 0.2)),
        disc([x, 38, z], 44, lighter(scheme.wood, 0.15)),
      ]
    : [
        floorShade(x - 48, z - 22, 96, 44),
        legs([x - 47, 0, z - 22], [94, 35, 44], INK, 4),
        box([x - 52, 34, z - 25], [104, 4, 50], scheme.wood),
      ];
  return join(
    table,
    box([x - 30, 38, z - 6], [28, 3, 20], scheme.second),
    box([x - 27, 41, z - 5], [23, 2.5, 17], WHITE),
    standing([x + 18, 38, z], vase(random, WHITE)),
  );
}

function fireplace(): string {
  return join(
    rect(-60, -108, 128, 108, SHADOW, { opacity: 0.14 }),
    rect(-62, -110, 124, 110, WHITE),
    line('M-55-6v-82h12v82M43-6v-82h12v82M-55-94h110v-10h-110z', '#d8d0c0', 1),
    rect(-37, -86, 74, 86, '#33363e'),
    shape('M-25 0v-48a25 25 0 0 1 50 0V0z', '#17181d'),
    ellipse(0, -22, 52, 46, paint('glow')),
    shape('M-14-10q-6-14 4-24 0 8 4 8-2-14 6-24 0 14 8 20 2-2 2-7 10 14 4 27z', '#f29a3c'),
    shape('M-7-10q-3-9 6-19 1 8 6 9 4 5 2 10z', '#ffe08a'),
    line('M-17-8l34-2', '#4a3326', 5, ROUND),
    rect(-70, -115, 140, 6, WHITE, { rx: 1.5 }),
  );
}

function alcoveShelves(random: Random, scheme: Scheme, x: number): string {
  // The ranges keep the books clear of the ornament: ten books starting at -10 end at -10 + 9 * 5
  // + 4.5 = 39.5, while the ornament's left edge is at 42.5. The board is drawn last because the
  // ornament reaches 1 below y, and the board hides that.
  const shelf = (y: number) => [
    rect(-58, y + 3, 116, 10, paint('under')),
    books(random, scheme, random.int(-54, -10), y, random.int(6, 10)),
    ellipse(48, y - 6, 5.5, 7, random.pick([WHITE, scheme.accent])),
    rect(-58, y, 116, 3.5, WHITE),
  ];
  return at(
    x,
    0,
    1,
    times(3, (index) => shelf(-120 - index * 40)),
    rect(-58, -76, 116, 76, '#f0eadd'),
    line('M-52-68h49v56h-49zM3-68h49v56H3zM-58-75h116', '#d3cab8', 1.2),
  );
}

/**
 * The chimney breast covers x from -84 to 84 and the alcove shelves begin at 92 on either side, so
 * they don't meet. The fireplace stands at height 3, the top of the hearth slab, and the vase at
 * -115 rests on its mantelpiece. Both armchairs come before the coffee table, which is nearer to
 * us.
 */
function aroundTheFire(random: Random, scheme: Scheme): string {
  return join(
    standing(
      [0, 0, 0],
      [-150, 150].map((x) => alcoveShelves(random, scheme, x)),
      rect(84, -252, 16, 252, SHADOW, { opacity: 0.14 }),
    ),
    box([-84, 0, 0], [168, 250, 14], scheme.wall),
    box([-72, 0, 14], [144, 3, 30], '#4a4d55'),
    standing(
      [0, 3, 16],
      fireplace(),
      random.chance(0.5) ? roundMirror(-172, 42) : pictures(random, scheme, [[0, -172, 76, 84]]),
      at(-52, -115, 0.9, vase(random, scheme.second)),
    ),
    rug(random, scheme, -130, 70, 290, 140),
    sunOnFloor(),
    sofa(-152, 70, 1, scheme.main, [scheme.accent]),
    sofa(112, 76, 1, scheme.main, [scheme.second]),
    coffeeTable(random, scheme, 12, 168),
  );
}

/**
 * Panelling goes in before the pictures so that they hang over it. The side table's legs, top and
 * lamp are all centred on x = 161, z = 35, and must move together. The sofa is 190 wide with
 * either two or three seats, so starting at -95 keeps it centred.
 */
function aroundTheSofa(random: Random, scheme: Scheme): string {
  return join(
    random.chance(0.55) && panelling(scheme.wall, random.pick([100, 232])),
    standing([0, 0, 0], wallArt(random, scheme, -162)),
    rug(random, scheme, -140, 62, 300, 145),
    sunOnFloor(),
    random.chance(0.5)
      ? standing([168, 0, 34], floorLamp())
      : [
          legs([146, 0, 22], [30, 54, 26], scheme.wood, 4),
          disc([161, 55, 35], 25, scheme.wood),
          standing([161, 55, 35], tableLamp(scheme.accent)),
        ],
    standing([-165, 0, 40], housePlant(random, random.int(150, 185), random.pick([LINEN, '#c07a55']))),
    sofa(-95, 6, random.int(2, 3), scheme.main, [scheme.accent, scheme.second, LINEN]),
    coffeeTable(random, scheme, 0, 158),
    random.chance(0.6) && [floorShade(112, 140, 44, 40), box([112, 4, 140], [42, 30, 38], scheme.accent, 18)],
  );
}

export function livingRoom(random: Random): string {
  const scheme = pickScheme(random);
  const furniture = random.chance(0.45) ? aroundTheFire(random, scheme) : aroundTheSofa(random, scheme);
  return room(random, scheme, { floor: floorboards(random, scheme.floor), hasCurtains: true, furniture });
}
