/*
 * Draws an agent's logo as an SVG: a coloured ground, an emblem on the left, a thin rule and the
 * name in one or two lines. The random source is seeded from the agent and seed, so the draws of
 * livery, typeface and emblem repeat for the same logo. The name is split first, because its
 * longest line decides the letter size. Everything is laid out in a box of 300 by 150 and then
 * fitted to the requested size.
 */
import { createRandom } from '../random';
import { at, ellipse, join, line, rect, ROUND, SANS, SERIF, svgDocument, text } from '../svg';
import type { Logo } from './picture-name';

const LIVERIES = [
  { ground: '#16304f', letters: '#ffffff', mark: '#d9b86c' },
  { ground: '#1d4537', letters: '#f7f1e1', mark: '#cdb277' },
  { ground: '#64202f', letters: '#fbf3e8', mark: '#e8bfa0' },
  { ground: '#23262b', letters: '#ffffff', mark: '#f0a04b' },
  { ground: '#f5efe2', letters: '#22324a', mark: '#b5573a' },
  { ground: '#0f6a72', letters: '#ffffff', mark: '#bfe6dc' },
  { ground: '#f2c94c', letters: '#20242c', mark: '#20242c' },
  { ground: '#dde7de', letters: '#1f3d33', mark: '#3f7a5f' },
];

/**
 * The strokes stay within about 25 of the origin, so one placement centres any of them.
 */
const EMBLEMS = [
  'M-24 2L0-21 24 2M-16 22V4M16 22V4M-5 22V8H5v14',
  'M-16 23V-6a16 16 0 0 1 32 0v29zM-16-4h32M0-22v45',
  'M0 24V-6M0 12C-24 10-22-12 0-24 22-12 24 10 0 12M0 4l9-9M0-2l-7-7',
  'M0-4a10 10 0 1 1 .1 0M0-4v28M0 22h10M0 14h7',
  'M-25 20V-2l13-14L1-2v22zM1-2l12-14L25-2v22H1',
];

/** The widest font that may stand in takes this much of its size for a letter. */
const LETTER_WIDTH = 0.7;

/** Splits a name at the space that leaves its lines most alike in length. */
function inLines(name: string): string[] {
  const spaces = [...name.matchAll(/ /g)].map(({ index }) => index);
  // Sorts the spaces by distance from the middle and takes the nearest. "Oak and Elm" has 11
  // characters and spaces at 3 and 7; 7 is nearer to 5.5, giving "Oak and" and "Elm". Without a
  // space `cut` is undefined and the name stays whole.
  const [cut] = spaces.sort((a, b) => Math.abs(a - name.length / 2) - Math.abs(b - name.length / 2));
  return cut === undefined ? [name] : [name.slice(0, cut), name.slice(cut + 1)];
}

export function drawLogo({ agent, seed }: Logo, width: number, height: number): string {
  const random = createRandom(`logo/${agent}/${seed}`);
  const { ground, letters, mark } = random.pick(LIVERIES);
  const isClassic = random.chance(0.6);
  const font = { 'font-family': isClassic ? SERIF : SANS, 'font-weight': 'bold' };
  const lines = inLines(agent);
  const left = 99;
  const room = 288 - left;
  // Ten letters give 189 / 7 = 27, while shorter lines stop at 38. An empty name divides by zero,
  // and the resulting Infinity also yields 38.
  const size = Math.min(38, room / (LETTER_WIDTH * Math.max(...lines.map((words) => words.length))));
  // Spreading the name takes a whole code point, so a letter outside the basic range is not cut in
  // half.
  const emblem = random.chance(0.3)
    ? [
        ellipse(0, 0, 27, 27, 'none', { stroke: mark, 'stroke-width': 2.5 }),
        text(0, 11, [...agent][0] ?? '', 32, mark, font),
      ]
    : line(random.pick(EMBLEMS), mark, 3.5, ROUND);
  // Lines are 1.08 sizes apart and centred about y = 75. The 0.34 lowers the baseline so that
  // letters, not baselines, sit in the middle: at size 27 two lines fall near 69.6 and 98.8.
  const body = join(
    // A logo is never cropped: its ground runs on to fill a frame of any shape.
    rect(-3000, -3000, 6300, 6150, ground),
    at(46, 75, 1, emblem),
    line('M86 44v62', mark, 1, { opacity: 0.6 }),
    lines.map((words, index) =>
      text(left, 75 + size * (0.34 + (index - (lines.length - 1) / 2) * 1.08), words, size, letters, {
        ...font,
        'text-anchor': 'start',
      }),
    ),
  );
  return svgDocument(width, height, '0 0 300 150', body, 'meet');
}
