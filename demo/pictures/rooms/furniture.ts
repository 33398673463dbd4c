/*
 * Builds rugs, sofas and chests as SVG strings from room coordinates in centimetres, leaving the
 * perspective to the helpers in perspective.ts. Parts are painted in the order they are joined,
 * far ones before near ones, so that order decides what hides what. Only the rug draws on random;
 * the other two depend on their arguments alone.
 */
import type { Random } from '../../random';
import { block, d, join, line, ROUND, shape, times } from '../../svg';
import { BRASS, darker, lighter, mix } from '../colour';
import { cushion } from './ornaments';
import { box, floorShade, legs, level, standing, through } from './perspective';
import { LINEN, type Scheme } from './scheme';

export function rug(
  random: Random,
  scheme: Scheme,
  x: number,
  z: number,
  width: number,
  depth: number,
): string {
  const colour = random.pick([LINEN, mix(scheme.accent, LINEN, 0.3), mix(scheme.second, LINEN, 0.3)]);
  const motif = colour === LINEN ? mix(scheme.second, LINEN, 0.4) : LINEN;
  // Keeps the diamonds 20 in from both ends: a width of 260 gives a step of 36.7, so six of them
  // run tip to tip from x + 20 to x + 240.
  const step = (width - 40) / 6;
  const diamonds = times(6, (index) => {
    const [left, middle] = [x + 20 + index * step, z + depth / 2];
    return `${through([left, 0, middle], [left + step / 2, 0, z + 22], [left + step, 0, middle], [left + step / 2, 0, z + depth - 22])}z`;
  });
  const stripes = times(7, (index) => level([x + 10, 0, z + 18 + (index * (depth - 36)) / 7], width - 20, 3));
  return join(
    shape(level([x, 0, z], width, depth), colour, { stroke: darker(colour, 0.08), 'stroke-width': 3 }),
    line(level([x + 10, 0, z + 10], width - 20, depth - 20), motif, 3),
    random.chance(0.6) ? line(diamonds, motif, 2) : shape(stripes, motif, { opacity: 0.6 }),
  );
}

/** A sofa that faces us; with one seat it is an armchair. */
export function sofa(x: number, z: number, seats: number, colour: string, cushions: string[]): string {
  const seat = seats === 1 ? 56 : 190 / seats;
  const width = seat * seats;
  const arm = (armX: number) => box([armX, 15, z + 4], [13, 43, 80], colour, 10);
  // Each arm is painted once, early or late, depending on where it lies from x = 55, the eye's
  // position in perspective.ts. An arm beyond the seats as seen from there goes in first, and one
  // between the eye and the seats goes in last. An armchair at x = 112 gets its right arm first
  // and its left arm last; a sofa at -95 spans the line and gets both first.
  const [leftArm, rightArm] = [arm(x - 17), arm(x + width + 4)];
  const places = seats === 1 ? [28] : [22, width - 22, 52];
  return join(
    floorShade(x - 18, z, width + 36, 86),
    legs([x - 10, 0, z + 8], [width + 20, 15, 72], '#5b4533'),
    box([x - 6, 15, z], [width + 12, 64, 10], darker(colour, 0.1), 10),
    times(seats, (index) => box([x + index * seat + 4, 44, z + 12], [seat - 8, 42, 10], colour, 13)),
    x < 55 && leftArm,
    x + width > 55 && rightArm,
    box([x, 15, z + 20], [width, 14, 62], darker(colour, 0.12), 4),
    times(seats, (index) => box([x + index * seat + 3.5, 33, z + 26], [seat - 7, 10, 58], colour, 11)),
    standing(
      [x, 43, z + 38],
      cushions.map((fabric, index) => cushion(places[index] ?? 0, fabric, index % 2 ? 7 : -7)),
    ),
    x >= 55 && leftArm,
    x + width <= 55 && rightArm,
  );
}

export function chest(x: number, width: number, height: number, columns: number, colour: string): string {
  const [drawerWidth, drawerHeight] = [(width - 4) / columns, (height - 20) / 2];
  // Corners are relative to the foot of the front face at z = 40, with up negative. At height 80 a
  // row is 30 tall, so the tops fall at -77 and -47 and the lower fronts end at -19, just above
  // the body's edge at -15.
  const corners = times(columns * 2, (index) => ({
    left: 3 + (index % columns) * drawerWidth,
    top: 3 - height + Math.floor(index / columns) * drawerHeight,
  }));
  return join(
    floorShade(x, 0, width, 40),
    legs([x + 5, 0, 6], [width - 10, 15, 30], darker(colour, 0.2), 4),
    box([x, 15, 2], [width, height - 15, 38], colour),
    standing(
      [x, 0, 40],
      line(
        corners.map(({ left, top }) => block(left, top, drawerWidth - 2, drawerHeight - 2)),
        darker(colour, 0.25),
        0.7,
      ),
      line(
        corners.map(({ left, top }) => d`M${left + drawerWidth / 2 - 4} ${top + drawerHeight / 2 - 1}h6`),
        lighter(BRASS, 0.3),
        1.8,
        ROUND,
      ),
    ),
  );
}
