/*
 * Supplies the sky, the far horizon and the light for outdoor scenes. `underOpenSky` picks one
 * mood, paints the sky from it, has the caller draw the scene, tints that scene and puts the
 * needed definitions in front. The scene has to be complete before the definitions are chosen,
 * because they are found by searching its text. `treeLine` and `skyline` are backdrops that a
 * caller adds itself, in a colour it passes in.
 */
import type { Random } from '../../random';
import { at, block, d, ellipse, group, join, line, rect, ROUND, shape, times, type Markup } from '../../svg';
import { mix, tinted } from '../colour';
import { foliageDefinitions } from '../foliage';
import { definitionsFor, paint, verticalGradient } from '../paint';

/**
 * `sky` runs from top to horizon, and its middle colour also feeds the haze. `light` tints the
 * scene, and `cloudiness` is the opacity of the clouds, not their number, which stays at three.
 */
type Mood = { sky: [string, string, string]; light: string; glass: string[]; cloudiness: number };

const DAY_GLASS = ['#a9cbdc', '#4f6f86', '#2f4256'];
const LIT_GLASS = ['#ffe9ae', '#ffcf7d', '#f0a355'];

/**
 * The numbers are relative weights adding up to 14, so the first mood has 4 chances in 14 and the
 * last has 1.
 */
const MOODS: [Mood, weight: number][] = [
  [{ sky: ['#5ba3dc', '#a5d0ee', '#e9f4f4'], light: '#ffffff', glass: DAY_GLASS, cloudiness: 0.95 }, 4],
  [{ sky: ['#86bfe0', '#c6e3ec', '#fdf3da'], light: '#fffcf2', glass: DAY_GLASS, cloudiness: 0.9 }, 3],
  [{ sky: ['#7fc0cf', '#c4e4e0', '#f6f4df'], light: '#fdfff8', glass: DAY_GLASS, cloudiness: 0.8 }, 2],
  [
    {
      sky: ['#a5cfe6', '#fdebc8', '#ffcd8a'],
      light: '#fff5e0',
      glass: ['#ffe9bd', '#7f95a6', '#3c4d63'],
      cloudiness: 0.7,
    },
    2,
  ],
  [{ sky: ['#9db3dc', '#f3d6d6', '#ffe3c0'], light: '#fdf2ef', glass: LIT_GLASS, cloudiness: 0.55 }, 2],
  [{ sky: ['#2c4f94', '#8f9bcf', '#ffc291'], light: '#c9c5dc', glass: LIT_GLASS, cloudiness: 0.2 }, 1],
];

function cloud(random: Random, x: number): string {
  const puffs = [0.5, 0.9, 1.4, 0.9, 0.55].map((size) => size * random.between(18, 30));
  // How far each of the five puffs climbs or drops, with negative as up. They add up to 0.15, or
  // 3.9 after the factor of 26, which takes the outline from y -7 at the first puff to -3.1 after
  // the last; the closing curve then ends at -0.1, so the base is nearly flat.
  const rises = [-0.5, -0.75, 0.1, 0.7, 0.6];
  const outline = puffs.map(
    (size, index) => d`a${size} ${size * 0.85} 0 0 1 ${size * 1.8} ${(rises[index] ?? 0) * 26}`,
  );
  return at(
    x,
    random.int(70, 230),
    random.between(0.6, 1.4),
    shape(['M-40 0q20-8 40-7', outline, 'q24-2 46 3z'], paint('cloud')),
  );
}

function birds(random: Random): string {
  // One position for the whole flock; each bird is then 22 further right and up to 12 higher or
  // lower.
  const [x, y] = [random.int(80, 760), random.int(40, 90)];
  const wings = times(3, (index) => d`M${x + index * 22} ${y + random.int(-12, 12)}q5-4 8 1q3-5 8-2`);
  return line(wings, '#44506a', 1.3, { ...ROUND, opacity: 0.6 });
}

/** A hazy line of far-off woods. */
export function treeLine(random: Random, y: number, size: number, colour: string): string {
  // Enough crowns to pass the right edge from a start at -10: size 24 gives 39 crowns and ends at
  // x 926.
  const count = Math.ceil(920 / size);
  // Height of the last crown's end relative to `y`. SVG arcs take relative moves, so each move is
  // the new target minus this level. With targets of 8 and then -5 the moves are 8 and -13, and
  // the line stays within 0.45 of `size` from `y` instead of drifting.
  let level = 0;
  const crowns = times(count, () => {
    const rise = Math.round(random.between(-0.45, 0.45) * size) - level;
    level += rise;
    return d`a${size * 0.6} ${size * 0.6} 0 0 1 ${size} ${rise}`;
  });
  return shape([d`M-10 600V${y}`, crowns, 'V600z'], colour);
}

/** Far-off roofs and towers. */
export function skyline(random: Random, colour: string): string {
  // Starts are 78 apart and widths stop at 76, so neighbours always keep a gap of at least 2.
  const towers = times(12, (index) => ({
    x: index * 78 - 20,
    top: random.int(190, 350),
    width: random.int(52, 76),
  }));
  // Six rows for each tower, inset 9 on the left and 7 on the right. The dashes in the stroke
  // break them into windows.
  const storeys = towers.flatMap(({ x, top, width }) =>
    times(6, (storey) => d`M${x + 9} ${top + 18 + storey * 20}h${width - 16}`),
  );
  return join(
    shape(
      towers.map(({ x, top, width }) => block(x, top, width, 300)),
      mix(colour, '#a9b9d2', 0.75),
    ),
    line(storeys, '#f1f3f2', 8, { 'stroke-dasharray': '6 7', opacity: 0.35 }),
  );
}

/** Puts a scene under a sky and in that sky's light. `draw` is given the colour of distant trees. */
export function underOpenSky(random: Random, draw: (haze: string) => Markup): string {
  const mood = random.weighted(MOODS);
  // The last sky colour fills the whole canvas first. The gradient above it ends in that same
  // colour at y 430, so no seam shows.
  const sky = join(
    rect(0, 0, 900, 600, mood.sky[2]),
    rect(0, 0, 900, 430, paint('sky')),
    ellipse(90, 270, 420, 300, paint('glow'), { opacity: 0.55 }),
    group(
      { opacity: mood.cloudiness },
      times(3, (index) => cloud(random, index * 320 + random.int(-90, 60))),
    ),
    random.chance(0.4) && birds(random),
  );
  // The sky stays untinted, since its colours already belong to the mood.
  const scene = sky + tinted(join(draw(mix(mood.sky[1], '#5d8a6e', 0.55))), mood.light);
  // Lawn and foliage colours live in definitions outside the scene's text, so tinting the scene
  // misses them and they are tinted here. Sky and glass come straight from the mood.
  const own = [
    verticalGradient('sky', mood.sky),
    verticalGradient('glass', mood.glass),
    ...[verticalGradient('lawn', ['#a6c262', '#7fa94f', '#568a48']), ...foliageDefinitions(random)].map(
      (definition) => tinted(definition, mood.light),
    ),
  ];
  return definitionsFor(scene, own) + scene;
}
