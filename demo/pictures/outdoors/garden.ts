import type { Random } from '../../world/random';
import { darker, INK, SHADOW, WHITE } from '../colour';
import { SLATE } from '../houses/finish';
import { glazing } from '../houses/joinery';
import { gable, wall } from '../houses/masonry';
import { paint } from '../paint';
import { at, d, ellipse, join, line, rect, ROUND, shape, times } from '../svg';
import { climber, flowerSpikes, leaves, shrub, tree } from './foliage';
import { treeLine, underOpenSky } from './sky';

const FAR = 372;
const PAINTED_WOOD = ['#8fae9f', '#7c9db5', '#3f4a52', '#c39a68', '#e9e2cf'];

function fences(colour: string): string {
  const sides = `M0 270L190 292V${FAR}L0 470zM900 270L710 292V${FAR}L900 470z`;
  return join(
    [colour, paint('boards')].map((fill) => rect(190, 292, 520, 82, fill) + shape(sides, fill)),
    shape(`M0 270L190 292V${FAR}L0 470z`, SHADOW, { opacity: 0.22 }),
    line('M0 270L190 292H710L900 270', darker(colour, 0.2), 4),
  );
}

function summerHouse(random: Random): string {
  const boards = { colour: random.pick(PAINTED_WOOD), texture: 'boards' } as const;
  return join(
    wall(-90, 180, 104, boards),
    gable(0, 180, -104, 46, boards, { wall: boards, roof: random.pick(SLATE), door: WHITE, frame: WHITE }),
    [-29, 1].map((x) => glazing(x, -88, 28, 84, [2, 3], WHITE)),
    [-74, 50].map((x) => glazing(x, -82, 24, 44, [2, 2], WHITE)),
  );
}

function pergola(random: Random): string {
  return join(
    line('M-80 0v-124M80 0v-124M-102-122h204', '#e9dfc9', 7),
    line('M-44 0v-46M44 0v-46M-44-44h88M-44-35h88M-48-22h96', random.pick(PAINTED_WOOD), 6),
    climber(random, -80, 128, 96),
    at(0, 0, -1, climber(random, -80, 128, 70)),
  );
}

function patio(random: Random): string {
  const isDeck = random.chance(0.4);
  const joints = times(isDeck ? 31 : 11, (index) => {
    const x = index * (isDeck ? 30 : 90);
    return d`M${x} 512L${(x - 450) * 1.45 + 450} 600`;
  });
  return join(
    rect(0, 512, 900, 88, isDeck ? '#c0946a' : '#e2d7c1'),
    line([joints, !isDeck && 'M0 534h900M0 564h900'], SHADOW, 1.3, { opacity: 0.18 }),
    rect(0, 512, 900, 88, paint('above'), { opacity: 0.5 }),
  );
}

function bistroSet(random: Random): string {
  const colour = random.pick([INK, '#35594d', '#7a5638']);
  const seat = [line('M-88-88l8 46h36M-80-42l36 42M-48-42l-36 42', colour, 4, ROUND), rect(-80, -50, 38, 7, WHITE, { rx: 3 })];
  const canopy = random.pick(['#f6eedb', '#e08a64', '#efc964']);
  return join(
    ellipse(20, 0, 140, 16, paint('pool'), { opacity: 0.7 }),
    random.chance(0.7) && [
      line('M0 0v-214', '#8a6a48', 4),
      shape('M-122-168L0-214l122 46q-34 12-72 8-50 10-100 0-38 4-72-8z', canopy),
      shape('M0-214l122 46q-34 12-72 8z', darker(canopy, 0.14)),
      shape('M0-214l-122 46q34 12 72 8z', WHITE, { opacity: 0.35 }),
    ],
    seat,
    at(0, 0, -1, seat),
    line('M-22 0l36-66M22 0l-36-66', colour, 4, ROUND),
    ellipse(0, -68, 46, 6, colour),
    shape('M-24-70v-20h11l2 20zM12-70v-11h7v11z', '#f7e6a6'),
  );
}

function border(random: Random, side: number): string[] {
  return times(5, (step) => {
    const [x, y] = [450 + side * (250 + step * 46), FAR + 14 + step * 29];
    return shrub(random, x, y, 30 + step * 6 + random.int(-4, 8)) + (step % 2 ? flowerSpikes(random, x - side * 48, y + 10, 0.7 + step * 0.16) : '');
  });
}

export function garden(random: Random): string {
  const featureX = random.int(340, 420);
  const stripes = times(5, (index) => d`M${200 + index * 104} ${FAR}h52L${(index * 104 - 198) * 2.4 + 450} 600h-125z`);
  const stones = times(5, (step) => ellipse(featureX - Math.sin(step * 0.8) * 30, 398 + step * (19 + step * 1.4), 17 + step * 4, 4 + step * 1.2, '#e6dcc6'));
  return underOpenSky(random, (haze) => [
    treeLine(random, 250, 56, haze),
    tree(random, random.int(90, 220), FAR, random.int(290, 360)),
    tree(random, random.int(700, 820), FAR, random.int(270, 350), 'deep'),
    rect(0, FAR - 2, 900, 230, paint('lawn')),
    shape(stripes, '#f4f6b0', { opacity: 0.16 }),
    fences(random.pick(['#c39a68', '#a9805a', '#56636b', '#a3b5a2'])),
    rect(190, FAR, 520, 24, paint('under')),
    times(4, (index) => shrub(random, 250 + index * 130, FAR + 8, random.int(26, 40))),
    at(featureX, FAR + 16, 1.05, random.chance(0.6) ? summerHouse(random) : pergola(random)),
    random.chance(0.6) && tree(random, random.int(570, 640), FAR + 34, 220, 'accent'),
    stones,
    random.chance(0.8) && patio(random),
    border(random, -1),
    border(random, 1),
    at(random.int(600, 680), 572, 1.1, bistroSet(random)),
    at(random.int(90, 190), 584, 1, ellipse(10, 0, 44, 8, paint('pool')), leaves('green', 0, -70, 38), shape('M-26-44h52l-8 44h-36z', '#c5744e'), shape('M-26-44h52l-8 44h-36z', paint('across'))),
  ]);
}
