/*
 * Furnishes a bedroom with a bed in the middle and a chest and lamp on either side. One colour
 * scheme is picked and passed down, which ties the headboard, bedding, rug and pictures together.
 * Positions are [x, y, z], with height as y and z growing from the back wall towards the viewer.
 * Nothing sorts by depth, so the order of the lists decides what covers what.
 */
import type { Random } from '../../random';
import { d, join, line, rect, ROUND, shape, times } from '../../svg';
import { BRASS, darker, INK, WHITE } from '../colour';
import { paint } from '../paint';
import { chest, rug } from './furniture';
import { cushion, housePlant, tableLamp } from './ornaments';
import { box, floorShade, legs, standing, through } from './perspective';
import { LINEN, pickScheme, type Scheme } from './scheme';
import { floorboards, panelling, room, sunOnFloor } from './shell';
import { roundMirror, wallArt } from './wall-art';

/**
 * Picks one of four designs as a function and calls it, so the other three are never built. All
 * are centred on x 0 to suit the bed: the padded channels, for instance, are 8 strips of 23 from
 * -92 to 92. In the metal design, strokes 0.1 long with round caps come out as round brass knobs.
 */
function headboard(random: Random, { main, wood }: Scheme): string {
  // The outline is filled twice, with the solid colour under a translucent wash that shades it.
  const padded = (outline: string) => [shape(outline, main), shape(outline, paint('sun'))];
  return join(
    random.pick([
      () =>
        times(8, (index) =>
          [main, paint('across')].map((fill) => rect(index * 23 - 92, -128, 23, 110, fill, { rx: 10 })),
        ),
      () => padded('M-90-20v-88q0-10 14-12 76-30 152 0 14 2 14 12v88z'),
      () => [
        line(
          times(13, (index) => d`M${index * 13 - 78}-50v-66`),
          wood,
          2.6,
        ),
        line('M-88 0v-106q0-12 12-12h152q12 0 12 12V0', wood, 6),
      ],
      () => [
        line(
          times(9, (index) => d`M${index * 17 - 68}-50v-68`),
          INK,
          1.4,
        ),
        line('M-85 0v-128M85 0v-128M-85-118H85', INK, 2.8),
        line('M-85-130h.1M85-130h.1', BRASS, 7, ROUND),
      ],
    ])(),
  );
}

/**
 * Builds the bed from the head towards the foot, so nearer parts cover farther ones: headboard at
 * z 4, pillows at 22, cushions at 42, blanket from 144. The heights stack up too: the duvet box
 * spans 22 to 54, and the blanket from 34 to 56 wraps its top. The blanket's front is at z 144 +
 * 34 = 178, which is where its two stripes are drawn.
 */
function bed(random: Random, scheme: Scheme): string {
  const duvet = '#f3efe8';
  // `x` is the left edge. With a width of 70, starts at -74 and 4 put the pillows evenly about the
  // middle with a gap of 8.
  const pillow = (x: number) => [WHITE, paint('above')].map((fill) => rect(x, -35, 70, 38, fill, { rx: 11 }));
  // Both choices also appear as cushions on the bed, so the blanket matches one of them.
  const blanket = random.pick([scheme.accent, scheme.second]);
  return join(
    floorShade(-84, 0, 168, 180),
    standing([0, 0, 4], headboard(random, scheme)),
    legs([-74, 0, 10], [148, 14, 160], '#5b4533', 9),
    box([-80, 11, 6], [160, 18, 168], darker(scheme.main, 0.1), 5),
    box([-80, 22, 10], [160, 32, 166], duvet, 16),
    standing([0, 57, 22], pillow(-74), pillow(4)),
    standing([0, 55, 42], cushion(-24, scheme.second, -5), cushion(22, scheme.accent, 5)),
    line(through([-80, 56, 78], [80, 56, 78]), '#ded8cd', 3, ROUND),
    box([-82, 34, 144], [164, 22, 34], blanket, 14),
    line(
      [36, 40].map((y) => through([-84, y, 178], [84, y, 178])),
      LINEN,
      1.6,
      { opacity: 0.6 },
    ),
  );
}

export function bedroom(random: Random): string {
  const scheme = pickScheme(random);
  // The rug and the sunlight lie on the floor and come before the things that stand on it; the bed
  // is last. The chests are 46 wide, so starts at -148 and 102 mirror each other and leave 22
  // beside the bed. A lamp stands at x + 23, the middle of its chest, and at the chest's height of
  // 56.
  const furniture = [
    random.chance(0.6) && panelling(scheme.wall, random.pick([112, 232])),
    standing([0, 0, 0], random.chance(0.25) ? roundMirror(-186, 36) : wallArt(random, scheme, -188)),
    rug(random, scheme, -140, 80, 290, 130),
    sunOnFloor(),
    [-148, 102].map((x) => [
      chest(x, 46, 56, 1, scheme.wood),
      standing([x + 23, 56, 20], tableLamp(scheme.second)),
    ]),
    standing([182, 0, 70], housePlant(random, random.int(125, 160), LINEN)),
    bed(random, scheme),
  ];
  return room(random, scheme, { floor: floorboards(random, scheme.floor), hasCurtains: true, furniture });
}
