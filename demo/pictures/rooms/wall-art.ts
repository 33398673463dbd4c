/*
 * Makes the pictures and the mirror that hang on the far wall. wallArt picks an arrangement of
 * frames, pictures pairs each frame with a different shuffled artwork, and framedPicture fits the
 * artwork inside its moulding. The results are flat drawings in centimetres, which the caller
 * stands against the wall.
 */
import type { Random } from '../../random';
import { at, ellipse, group, join, rect, shape, type Markup } from '../../svg';
import { BRASS, darker, INK, lighter, SHADOW, WHITE } from '../colour';
import type { Scheme } from './scheme';

/** Every artwork there is, each on a canvas of 100 by 100, in an order of its own for each room. */
function artworks(random: Random, { accent, second, main }: Scheme): Markup[] {
  return random.shuffle([
    [
      ellipse(66, 30, 13, 13, accent),
      shape('M0 62q24-26 52-4t48-8v50H0z', second),
      shape('M0 84q36-26 62-8t38-2v26H0z', darker(main, 0.2)),
    ],
    [
      shape('M14 100V48a26 26 0 0 1 52 0v52z', accent),
      shape('M44 100a28 34 0 0 1 56 0z', second),
      ellipse(78, 22, 10, 10, INK),
    ],
    [
      ellipse(42, 46, 30, 30, lighter(accent, 0.35)),
      shape(
        'M52 94q-30-14-28-34 22 4 28 34q-14-46 4-78 14 36-4 78q8-32 32-40-2 28-32 40z',
        darker(second, 0.2),
      ),
    ],
    [
      rect(0, 58, 100, 42, second),
      shape('M48 16v42H24zM52 26l18 32H52z', accent),
      shape('M24 62h50l-8 8H32z', INK),
    ],
    [0, 1, 2].map((band) =>
      rect(12, 12 + band * 27, 76, 22, [accent, second, darker(main, 0.2)][band] ?? INK, { rx: 3 }),
    ),
  ]);
}

type Frame = [x: number, y: number, width: number, height: number];

function framedPicture([x, y, width, height]: Frame, moulding: string, artwork: Markup): string {
  // The artwork sits 6.5 inside the frame on every side and is stretched to fit, each axis on its
  // own. A frame of 116 by 86 scales it by 1.03 across and 0.73 down, so circles turn oval.
  // Nothing clips the artwork here, so it has to stay within its 100 by 100 canvas.
  const [innerWidth, innerHeight] = [width - 13, height - 13];
  return at(
    x - width / 2,
    y - height / 2,
    1,
    rect(2, 2, width + 1, height + 1, SHADOW, { opacity: 0.2 }),
    rect(0, 0, width, height, WHITE, { stroke: moulding, 'stroke-width': 2 }),
    group(
      { transform: `translate(6.5 6.5)scale(${innerWidth / 100} ${innerHeight / 100})` },
      rect(0, 0, 100, 100, '#efe2cb'),
      artwork,
    ),
  );
}

export function roundMirror(y: number, radius: number): string {
  // Drawn at a radius of 40 and scaled, rim included: a radius of 42 gives 1.05.
  return at(
    0,
    y,
    radius / 40,
    ellipse(2.5, 2.5, 41, 41, SHADOW, { opacity: 0.2 }),
    ellipse(0, 0, 40, 40, '#d9e6e6', { stroke: BRASS, 'stroke-width': 2.6 }),
    shape('M-36 13 13-36l12 6-55 55zM-22 31l53-53 3 5-51 51z', WHITE, { opacity: 0.55 }),
  );
}

export function pictures(random: Random, scheme: Scheme, frames: Frame[]): string {
  const moulding = random.pick([INK, scheme.wood, BRASS]);
  // Five artworks cover the largest arrangement below, which has four frames, so none repeats. A
  // sixth frame would show only its plain backing.
  const canvases = artworks(random, scheme);
  return join(frames.map((frame, index) => framedPicture(frame, moulding, canvases[index] ?? false)));
}

/**
 * Frames are given by their centre, relative to the point where wallArt hangs the group. In the
 * row of three, centres 62 apart and widths of 52 leave gaps of 10.
 */
const HANGINGS: Frame[][] = [
  [[0, 0, 116, 86]],
  [
    [-38, 0, 64, 80],
    [38, 0, 64, 80],
  ],
  [
    [-62, 0, 52, 64],
    [0, 0, 52, 64],
    [62, 0, 52, 64],
  ],
  [
    [-48, 0, 66, 84],
    [12, -23, 40, 42],
    [18, 25, 52, 40],
    [56, -20, 34, 36],
  ],
];

export function wallArt(random: Random, scheme: Scheme, y: number): string {
  return at(0, y, 1, pictures(random, scheme, random.pick(HANGINGS)));
}
