/*
 * Composes a garden on a canvas 900 by 600, working from the far trees to the patio furniture.
 * `garden` hands `underOpenSky` a callback, which receives the haze colour and returns nested
 * markup in painting order; the sky, the tint and the definitions are added there. Depth is
 * imitated by hand: nearer things have a larger y and a larger size, and lines on the ground
 * spread out from x 450.
 */
import type { Random } from '../../random';
import { at, d, ellipse, join, line, rect, shape, times } from '../../svg';
import { darker, SHADOW } from '../colour';
import { flowerSpikes, shrub, tree } from '../foliage';
import { paint } from '../paint';
import { bistroSet, greenhouse, pergola, pond, pottedShrub, summerHouse } from './garden-features';
import { treeLine, underOpenSky } from './sky';

/**
 * The y where the lawn meets the back fence. The trees, shrubs, borders and garden feature are
 * placed from it, so moving it shifts them together, while the stones, pond and patio have fixed
 * heights.
 */
const FAR = 372;

/**
 * The panels are painted in the plain colour and then again with the translucent boards. A shadow
 * goes over the left side alone, so the two sides seem to catch different light.
 */
function fences(colour: string): string {
  const sides = `M0 270L190 292V${FAR}L0 470zM900 270L710 292V${FAR}L900 470z`;
  return join(
    [colour, paint('boards')].map((fill) => rect(190, 292, 520, 82, fill) + shape(sides, fill)),
    shape(`M0 270L190 292V${FAR}L0 470z`, SHADOW, { opacity: 0.22 }),
    line('M0 270L190 292H710L900 270', darker(colour, 0.2), 4),
  );
}

function patio(random: Random): string {
  const isDeck = random.chance(0.4);
  // Both spacings span the full width: 30 gaps of 30 for a deck and 10 gaps of 90 for slabs, plus
  // one closing joint. Slabs also get two cross lines.
  const joints = times(isDeck ? 31 : 11, (index) => {
    const x = index * (isDeck ? 30 : 90);
    // Widens the distance from the centre by 1.45 on the way down, so the joint at x 0 ends at
    // -202.5 while the one at 450 stays upright.
    return d`M${x} 512L${(x - 450) * 1.45 + 450} 600`;
  });
  return join(
    rect(0, 512, 900, 88, isDeck ? '#c0946a' : '#e2d7c1'),
    line([joints, !isDeck && 'M0 534h900M0 564h900'], SHADOW, 1.3, { opacity: 0.18 }),
    rect(0, 512, 900, 88, paint('above'), { opacity: 0.5 }),
  );
}

/**
 * `side` is -1 for left and 1 for right. Steps run from far to near so that nearer shrubs overlap
 * farther ones: on the right, step 0 stands at (700, 386) and step 4 at (884, 502). Odd steps add
 * flowers 48 closer to the middle.
 */
function border(random: Random, side: number): string[] {
  return times(5, (step) => {
    const [x, y] = [450 + side * (250 + step * 46), FAR + 14 + step * 29];
    return (
      shrub(random, x, y, 30 + step * 6 + random.int(-4, 8)) +
      (step % 2 ? flowerSpikes(random, x - side * 48, y + 10, 0.7 + step * 0.16) : '')
    );
  });
}

export function garden(random: Random): string {
  // Shared by the feature, the stepping stones and the pond, which keeps them in line.
  const featureX = random.int(340, 420);
  // Each mown stripe is 52 wide at the far end and 125 at the bottom, a growth of about 2.4 that
  // also moves its right edge away from x 450. For index 0 that edge goes from 252 to (0 - 198) *
  // 2.4 + 450 = -25.2.
  const stripes = times(
    5,
    (index) => d`M${200 + index * 104} ${FAR}h52L${(index * 104 - 198) * 2.4 + 450} 600h-125z`,
  );
  // Gaps and sizes grow towards the viewer. The last stone is centred at y 404 + 4 * 24.6 = 502.4
  // and reaches 511.2, just short of the patio at 512.
  const stones = times(5, (step) =>
    ellipse(
      featureX - Math.sin(step * 0.8) * 30,
      404 + step * (19 + step * 1.4),
      17 + step * 4,
      4 + step * 1.2,
      '#e6dcc6',
    ),
  );
  // The list order is the painting order. A feature is picked as a function and then called, so
  // the two that lose make no random draws. Parts that fail their chance leave `false` in the
  // list, which stands for nothing.
  return underOpenSky(random, (haze) => [
    treeLine(random, 250, 56, haze),
    tree(random, random.int(90, 220), FAR, random.int(290, 360)),
    tree(random, random.int(700, 820), FAR, random.int(270, 350), 'deep'),
    rect(0, FAR - 2, 900, 230, paint('lawn')),
    shape(stripes, '#f4f6b0', { opacity: 0.16 }),
    fences(random.pick(['#c39a68', '#a9805a', '#56636b', '#a3b5a2'])),
    rect(190, FAR, 520, 24, paint('under')),
    times(4, (index) => shrub(random, 250 + index * 130, FAR + 8, random.int(26, 40))),
    at(featureX, FAR + 18, 1.2, random.pick([summerHouse, greenhouse, pergola])(random)),
    random.chance(0.6) && tree(random, random.int(570, 640), FAR + 34, 220, 'accent'),
    random.chance(0.35) ? at(featureX + 20, 456, 1, pond(random)) : stones,
    random.chance(0.8) && patio(random),
    border(random, -1),
    border(random, 1),
    at(random.int(600, 680), 572, 1.1, bistroSet(random)),
    at(random.int(90, 190), 584, 1, pottedShrub()),
  ]);
}
