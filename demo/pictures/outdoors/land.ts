/*
 * Draws open farmland: three hills, one behind another, with sheep, a tree and a gate between
 * hedges in front. Each hill is filled down to the bottom edge, so they must be painted from far
 * to near for the next to cover the last. Distance is also shown by mixing colours with the haze
 * that `underOpenSky` passes in.
 */
import type { Random } from '../../random';
import { at, d, ellipse, join, line, ROUND, shape, times } from '../../svg';
import { mix } from '../colour';
import { blooms, flowerSpikes, hedge, leaves, tree } from '../foliage';
import { paint } from '../paint';
import { treeLine, underOpenSky } from './sky';

const CROPS = ['#a9c26a', '#dcc970', '#8db45f', '#c6cd7a'];

/**
 * `size` sets the scale of the hedgerow: its line width, the size of its bushes and how far they
 * are lifted. Above 12 the bushes use the 'deep' foliage, so of the three hills in `land` the
 * farthest, at 9, gets 'green'.
 */
function hill(random: Random, y: number, size: number, colour: string, hedgerow: string): string {
  const phase = random.between(0, 6);
  const swell = random.between(12, 26);
  // Shared by the outline and the bushes, so a bush at any x sits on the ridge.
  const crest = (x: number) => y + Math.sin(x / 210 + phase) * swell;
  // 31 points, 30 apart, cover x 0 to 900. The trailing space keeps neighbouring pairs apart when
  // joined, and pairs that follow an M count as line commands in SVG.
  const ridge = times(31, (step) => d`${step * 30} ${crest(step * 30)} `);
  return join(
    shape(['M0 600 ', ridge, 'V600z'], colour),
    line(['M', ridge], hedgerow, size * 0.45, ROUND),
    times(6, () => random.int(0, 900)).map((x) =>
      leaves(size > 12 ? 'deep' : 'green', x, crest(x) - size * 0.4, size * random.between(0.7, 1.3)),
    ),
  );
}

/**
 * The scale comes from y, since a lower sheep is nearer: 440 gives 0.78 and 486 gives 1.29. y must
 * stay above 370, where the scale falls to 0.
 */
function sheep(x: number, y: number): string {
  return at(
    x,
    y,
    (y - 370) / 90,
    ellipse(4, 0, 20, 3, paint('pool')),
    line('M-8 0v-8M7 0v-8', '#3b3532', 2.4),
    ellipse(0, -13, 14, 8.5, '#f7f1e3'),
    ellipse(15, -13, 4, 5, '#3b3532'),
  );
}

function fieldGate(x: number): string {
  // The top bar is at -16 - 4 * 17 = -84, where the two braces meet.
  const bars = times(5, (index) => d`M0 ${-16 - index * 17}h220`);
  return at(
    x,
    590,
    1,
    line([bars, 'M0-16l110-68 110 68M110-84v68'], '#c4a67c', 6),
    line('M-6 10v-112M226 10v-112', '#8a6c4b', 14),
  );
}

export function land(random: Random): string {
  // Both hedges and the flowers are placed from this. The gate posts reach from 13 left of it to
  // 233 right of it, so hedges ending at -14 and starting at 234 just clear them.
  const gateX = random.int(240, 440);
  return underOpenSky(random, (haze) => [
    treeLine(random, 296, 24, mix(haze, '#dfeaf0', 0.35)),
    hill(random, 302, 9, mix(random.pick(CROPS), haze, 0.5), haze),
    hill(random, 346, 14, random.pick(CROPS), '#5a8558'),
    hill(random, 400, 22, paint('lawn'), '#3f6f4b'),
    times(random.int(2, 5), (index) => sheep(200 + index * 110 + random.int(-40, 40), random.int(440, 486))),
    tree(random, random.int(690, 800), 492, random.int(280, 370), 'green'),
    fieldGate(gateX),
    hedge(-40, gateX - 14, 606, 92, 'green'),
    hedge(gateX + 234, 940, 606, 92),
    [60, 820].map((x) => blooms(random, x, 560, 110, 26, '#fff6e8')),
    [gateX - 36, gateX + 256].map((x) => flowerSpikes(random, x, 608, 1.4)),
  ]);
}
