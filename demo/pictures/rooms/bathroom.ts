/*
 * Furnishes a bathroom against a back wall and passes the pieces to `room`. Positions are [x, y,
 * z], with y as height above the floor and z growing from the wall towards the viewer. `standing`
 * sets a flat drawing upright at such a point, and inside that drawing up is negative y. The
 * furniture list is in painting order, so a piece must come after whatever it should overlap.
 */
import type { Random } from '../../random';
import { at, ellipse, join, line, rect, ROUND, shape } from '../../svg';
import { BRASS, darker, INK, mix, WHITE } from '../colour';
import { paint } from '../paint';
import { chest } from './furniture';
import { housePlant, vase } from './ornaments';
import { box, level, standing } from './perspective';
import { LINEN, pickScheme, type Scheme } from './scheme';
import { chequeredFloor, floorboards, room, sunOnFloor } from './shell';
import { pictures, roundMirror } from './wall-art';

const TILES = ['#4f8377', '#44668a', '#dcae9e', '#a5bfb4', '#dfdbd2', '#92b2c4'];

/**
 * The feet and tap are painted before the body, which hides their inner ends. The body takes its
 * colour first and two translucent washes after it, then the rim goes on, and the towel comes last
 * so that it hangs over the rim.
 */
function freestandingBath(colour: string, metal: string, towel: string): string {
  const body = 'M-88-66q88 16 176 0-6 58-46 58h-84q-40 0-46-58z';
  return join(
    ellipse(10, 0, 108, 15, paint('pool')),
    line('M0-60v-34a9 9 0 0 1 18 0v5M-9-78H9', metal, 2.6, ROUND),
    shape('M-58-16q2 10-7 17h9q9-5 12-13zM58-16q-2 10 7 17h-9q-9-5-12-13z', metal),
    [colour, paint('across'), paint('above')].map((fill) => shape(body, fill)),
    ellipse(0, -65, 89, 9, '#dbe3e4', { stroke: WHITE, 'stroke-width': 5 }),
    shape('M26-60l28-1 1 38H27z', towel),
    line('M27-29h28M27-32h28', WHITE, 0.9),
  );
}

/**
 * The heights and the centre depend on each other. The cabinet is 78 high, the slab on it is 3
 * thick, and the basin therefore stands at 81. The cabinet starts at x 84 and is 112 wide, so its
 * middle is 140, where the mirror and basin are placed; the slab overhangs it by 2 at each end.
 */
function vanity(random: Random, scheme: Scheme, metal: string): string {
  // Draws one wall light, with the glow beneath the bulb; it is called for 54 on either side of
  // the mirror.
  const sconce = (x: number) => [
    ellipse(x, -168, 30, 30, paint('glow')),
    line(`M${x}-162v12`, metal, 2.4),
    ellipse(x, -168, 6.5, 6.5, '#fff6dc'),
  ];
  return join(
    standing([140, 0, 0], roundMirror(-166, 36), [-54, 54].map(sconce)),
    chest(84, 112, 78, 2, random.pick([scheme.wood, scheme.main])),
    box([82, 78, 0], [116, 3, 42], WHITE),
    standing(
      [140, 81, 24],
      line('M0-12v-16q0-5 6-5h4v4', metal, 2.2, ROUND),
      [WHITE, paint('across')].map((fill) => shape('M-25-14h50Q23 0 12 0h-24q-11 0-13-14z', fill)),
      shape('M-44 0v-13h3v-4h2v4h3V0z', '#a86a34'),
      at(42, 0, 0.7, vase(random, LINEN)),
    ),
  );
}

export function bathroom(random: Random): string {
  // Copies the picked scheme and replaces its wall with a pale one; the other colours stay as
  // picked.
  const scheme = { ...pickScheme(random), wall: random.pick(['#f0e8da', '#e9e6df', '#eddbd0']) };
  const tile = random.pick(TILES);
  // Listing BRASS twice makes it twice as likely as INK.
  const metal = random.pick([BRASS, BRASS, INK]);
  // Height of the tiling, with the half-height value listed twice so that it comes up two times in
  // three. The low one leaves wall for two pictures, while the tall one gets a shower pipe and
  // head instead.
  const tiledTo = random.pick([118, 118, 252]);
  const floor = random.chance(0.7)
    ? chequeredFloor(random.pick(['#4a505a', mix(tile, '#9a9a9a', 0.4)]))
    : floorboards(random, scheme.floor);
  // The tiles stop 12 above the floor: at 118 they run from -118 to -12. The mat comes before the
  // bath although its z is larger, because it lies flat and the bath has to overlap it.
  const furniture = [
    standing(
      [0, 0, 0],
      [tile, paint('metro'), paint('sun')].map((fill) => rect(-230, -tiledTo, 460, tiledTo - 12, fill)),
      rect(-230, -tiledTo - 2, 460, 4, darker(tile, 0.15)),
      tiledTo < 200
        ? pictures(random, scheme, [
            [-98, -176, 50, 60],
            [-36, -176, 50, 60],
          ])
        : [line('M-70-100v-118q0-10 12-10h16v8', metal, 2.4), rect(-56, -221, 28, 3.5, metal, { rx: 1.5 })],
    ),
    vanity(random, scheme, metal),
    sunOnFloor(),
    standing([-186, 0, 40], housePlant(random, random.int(140, 175), '#c9a877')),
    shape(level([-90, 0, 140], 110, 48), LINEN, { stroke: darker(LINEN, 0.06), 'stroke-width': 6 }),
    standing(
      [-48, 0, 100],
      freestandingBath(random.pick([WHITE, WHITE, darker(tile, 0.25)]), metal, scheme.accent),
    ),
  ];
  return room(random, scheme, { floor, hasCurtains: false, furniture });
}
