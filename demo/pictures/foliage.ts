/*
 * Draws trees, shrubs, hedges and flowers. Three clumps of leaves are defined once under fixed
 * ids, and the plants place scaled references to them, which keeps the markup short. The
 * definitions must therefore stand in the same SVG document as the plants. Sizes and colours come
 * from the random source passed in, so the order of the calls affects the picture.
 */
import type { Random } from '../random';
import { at, d, element, ellipse, group, join, line, placement, rect, ROUND, shape, times } from '../svg';
import { mix } from './colour';
import { paint } from './paint';

type Leaf = 'green' | 'deep' | 'accent';

/**
 * A repeated colour is a weight: the first green has two chances in seven.
 */
const ACCENTS = ['#8fae4a', '#8fae4a', '#a3b04e', '#eaa9b8', '#d98f3d', '#a8523f', '#efd9d6'];
const FLOWERS = ['#f4b6c6', '#b9a2e0', '#fff6e8', '#e9718a', '#f5cf62', '#9db4ec'];

function leafyOutline(random: Random, x: number, y: number, radius: number, lobes: number): string {
  const point = (step: number, reach: number) => {
    const angle = (step / lobes) * Math.PI * 2;
    return `${Math.round(x + Math.cos(angle) * reach)} ${Math.round(y + Math.sin(angle) * reach * 0.86)}`;
  };
  // The control point lies half a step on and 13 further out than the end point, which makes the
  // curve bulge into a lobe. The last lobe may end at another reach than the start, and the
  // closing "z" bridges that gap.
  const lobe = (step: number) => {
    const reach = radius * random.between(0.8, 1.02);
    return `Q${point(step + 0.5, reach + 13)} ${point(step + 1, reach)}`;
  };
  return join(`M${point(0, radius * 0.9)}`, times(lobes, lobe), 'z');
}

function looseLeaves(random: Random, x: number, y: number, radius: number, count: number): string[] {
  // Successive leaves are 2.4 radians apart, some 137 degrees, so they scatter around the clump
  // without lining up.
  return times(count, (index) => {
    const reach = radius * random.between(0.55, 1.1);
    const start = `M${Math.round(x + Math.cos(index * 2.4) * reach)} ${Math.round(y + Math.sin(index * 2.4) * reach * 0.86)}`;
    return start + random.pick(['q1-6 8-5q-1 6-8 5', 'q5-4 9 1q-5 4-9-1', 'q-4-4 0-8q4 4 0 8']);
  });
}

/** A mass of leaves of radius 50, lit from the upper left. Every tree and shrub is built from these. */
function clump(random: Random, id: Leaf, colour: string): string {
  // The number of lobes follows the radius, to keep them similar in size: 46 gives 20 lobes, 35
  // gives 15 and 19 gives 8.
  const layer = (x: number, y: number, radius: number, fill: string) =>
    shape(
      [
        leafyOutline(random, x, y, radius, Math.round(radius / 2.3)),
        looseLeaves(random, x - 2, y + 2, radius + 6, 12),
      ],
      fill,
    );
  // Painted from dark to light, with smaller layers moved up and to the left, so the lower right
  // edge stays in shade.
  return group(
    { id },
    layer(0, 0, 46, mix(colour, '#1c3a3c', 0.34)),
    layer(-6, -9, 35, colour),
    layer(-14, -19, 19, mix(colour, '#f6f0a8', 0.24)),
  );
}

export function foliageDefinitions(random: Random): string[] {
  return [
    clump(random, 'green', random.pick(['#5f9147', '#6b9445', '#578c50'])),
    clump(random, 'deep', random.pick(['#3d6f4b', '#3f6b52'])),
    clump(random, 'accent', random.pick(ACCENTS)),
  ];
}

/**
 * The clumps are defined at a radius of 50, hence the division: a radius of 25 with a squash of
 * 0.85 scales by 0.5 across and 0.425 down.
 */
export function leaves(leaf: Leaf, x: number, y: number, radius: number, squash = 1): string {
  return element('use', {
    href: `#${leaf}`,
    transform: placement(x, y, radius / 50, (radius / 50) * squash),
  });
}

const anyLeaf = (random: Random) => random.pick<Leaf>(['green', 'green', 'deep', 'accent', 'accent']);

/**
 * Offsets from the foot of the trunk and a radius for each clump; negative y is up.
 */
const CROWN = [
  [28, -196, 48],
  [-22, -214, 44],
  [62, -150, 44],
  [-56, -166, 46],
  [4, -160, 52],
  [-66, -120, 34],
  [48, -112, 33],
] as const;

/**
 * The default leaf takes a number from the random source only when the argument is left out, so
 * passing one changes the rest of the tree. The crown tops out near 258 before scaling, so
 * dividing by 255 makes the height roughly true.
 */
export function tree(random: Random, x: number, y: number, height: number, leaf = anyLeaf(random)): string {
  const slimness = random.between(0.7, 1.05);
  return at(
    x,
    y,
    height / 255,
    ellipse(30, 0, 95, 9, paint('pool')),
    shape('M-8 0q4-40 3-72l-32-52 4-2 31 40 2-60h5l1 52 30-32 3 3-33 46q-1 40 4 77z', '#54443a'),
    CROWN.map(([dx, dy, radius]) =>
      leaves(leaf, dx * slimness + random.int(-8, 8), dy + random.int(-8, 8), radius + random.int(-4, 4)),
    ),
  );
}

export function blooms(
  random: Random,
  x: number,
  y: number,
  spreadX: number,
  spreadY: number,
  colour: string,
) {
  // A stroke of length 0.1 shows as a dot through its round ends. Seven dots are large, the other
  // nine smaller and paler.
  const dots = times(
    16,
    () =>
      `M${Math.round(x + random.between(-1, 1) * spreadX)} ${Math.round(y + random.between(-1, 1) * spreadY)}h.1`,
  );
  return (
    line(dots.slice(0, 7), colour, 7, ROUND) + line(dots.slice(7), mix(colour, '#ffffff', 0.35), 4.5, ROUND)
  );
}

export function shrub(random: Random, x: number, y: number, radius: number): string {
  const leaf = random.pick<Leaf>(['green', 'deep', 'green', 'accent']);
  // Accent shrubs bear no flowers, as their leaves already bring the colour.
  return join(
    ellipse(x + radius * 0.3, y, radius * 1.4, radius * 0.22, paint('pool')),
    leaves(leaf, x, y - radius * 0.62, radius, 0.85),
    leaf !== 'accent' &&
      random.chance(0.6) &&
      blooms(random, x, y - radius * 0.75, radius * 0.68, radius * 0.42, random.pick(FLOWERS)),
  );
}

export function hedge(from: number, to: number, y: number, height: number, leaf: Leaf = 'deep'): string {
  // A hedge 400 long and 80 high gets five clumps; even a very short one gets two. Their sizes
  // vary by a sine of the position instead of a random number, so equal arguments give an equal
  // hedge.
  const count = Math.max(2, Math.round((to - from) / (height * 0.95)));
  return join(
    rect(from + 14, y - height * 0.6, to - from - 28, height * 0.6, '#2d5040', { rx: 8 }),
    times(count, (index) =>
      leaves(
        leaf,
        from + ((index + 0.5) * (to - from)) / count,
        y - height * 0.5,
        height * (0.68 + 0.07 * Math.sin(from + index * 2.1)),
        0.82,
      ),
    ),
  );
}

/** Lavender, lupins and the like: a fan of stems with coloured heads. */
export function flowerSpikes(random: Random, x: number, y: number, scale: number): string {
  // The outer stems are up to 10 shorter, which rounds the fan. The tips are kept so that stems
  // and heads meet at the same points.
  const tips = times(11, (index) => ({
    dx: (index - 5) * 5 + random.int(-2, 2),
    dy: -random.int(26, 46) + Math.abs(index - 5) * 2,
  }));
  return at(
    x,
    y,
    scale,
    line(
      tips.map(({ dx, dy }) => d`M${dx / 3} 0L${dx} ${dy}`),
      '#5d8a55',
      2,
    ),
    line(
      tips.map(({ dx, dy }) => d`M${dx} ${dy}l${dx / 8}-9`),
      random.pick(FLOWERS),
      4,
      ROUND,
    ),
  );
}

/**
 * Leaves climb from the ground at y = 0 and then turn along the top by the given reach; a negative
 * reach would turn them to the left.
 */
export function climber(random: Random, x: number, height: number, reach: number): string {
  return join(
    times(4, (step) => leaves('green', x + random.int(-5, 5), -((step + 0.6) * height) / 4, 17, 1.2)),
    times(3, (step) => leaves('green', x + (step + 0.6) * (reach / 3), -height, 19, 0.75)),
    blooms(random, x + reach * 0.4, -height + 4, reach * 0.6, 12, random.pick(FLOWERS)),
  );
}
