/*
 * Draws the small things that dress a room: plants, vases, books, cushions, lamps and a fruit
 * bowl. Each function returns markup around its own origin, and the caller sets it in place with
 * at or standing. Within a drawing, glows and shadows come first, and containers such as pots come
 * after the stems they hold.
 */
import type { Random } from '../../random';
import { at, block, d, ellipse, group, join, line, ROUND, shape, times } from '../../svg';
import { INK, mix, SHADOW, WHITE } from '../colour';
import { paint } from '../paint';
import { LINEN, type Scheme } from './scheme';

// All of these are flat, in centimetres, and drawn around their foot (or their hook, if they hang).

export function housePlant(random: Random, height: number, pot: string): string {
  const fronds = times(11, (index) => {
    // Stepping by 4 modulo 11 visits every lean from -5 to 5 once, in a scattered order: -5, -1,
    // 3, -4, 0, 4 and so on. Neighbours in drawing order therefore point in different directions,
    // while later fronds start lower and overlap earlier ones.
    const lean = ((index * 4) % 11) - 5;
    return { x: lean * 4.6 + random.int(-3, 3), y: -118 + index * 5.5 + Math.abs(lean) * 3, turn: lean * 11 };
  });
  const blade = random.pick(['M0 0c-15-8-13-28 0-34 13 6 15 26 0 34', 'M0 6c-9-12-7-32 0-46 7 14 9 34 0 46']);
  // The plant is designed for a nominal height of 150 and scaled from there, so a height of 75
  // halves everything, pot included. The stems start at -30, below the pot's rim at -35, and the
  // pot is painted last to hide their ends.
  return at(
    0,
    0,
    height / 150,
    ellipse(7, 0, 28, 6, paint('pool')),
    line(
      fronds.map(({ x, y }) => d`M0-30Q0 ${y * 0.8} ${x} ${y}`),
      '#436b45',
      1.2,
    ),
    fronds.map(({ x, y, turn }, index) =>
      shape(blade, mix('#28553f', '#77a65a', index / 11), {
        transform: d`translate(${x} ${y})rotate(${turn})`,
      }),
    ),
    [pot, paint('across')].map((fill) => shape('M-18-35h36l-3 31q-1 5-15 5t-15-5z', fill)),
  );
}

export function vase(random: Random, colour: string): string {
  const flower = random.pick(['#f2a7b4', '#f3c552', '#e8795a', '#fff3e2']);
  // Seven tips spread from -15 to 15, moved by up to 2 so that the bunch looks uneven. The stems,
  // leaves and flowers below all reuse these points, which keeps each flower on its stem.
  const tips = times(7, (index) => ({ x: (index - 3) * 5 + random.int(-2, 2), y: -random.int(28, 42) }));
  return join(
    line(
      tips.map(({ x, y }) => d`M0-14Q0 ${y * 0.7} ${x} ${y}`),
      '#55804f',
      0.9,
    ),
    line(
      tips.map(({ x, y }) => d`M${x * 0.5} ${y * 0.7}l${x / 4}-3`),
      '#64925a',
      3,
      ROUND,
    ),
    line(
      tips.map(({ x, y }) => d`M${x} ${y}h.1`),
      flower,
      6,
      ROUND,
    ),
    [colour, paint('across')].map((fill) => shape('M-3-19h6q0 4 3 7t-1 12H-5q-4-9-1-12t3-7z', fill)),
  );
}

/**
 * Here y is the shelf the books stand on, and x the left edge of the first. Books are 5 apart and
 * 4.5 wide, so six of them take up 29.5. Every third spine shares a colour and is drawn in the
 * same shape.
 */
export function books(random: Random, scheme: Scheme, x: number, y: number, count: number): string {
  const spines = times(count, (index) => {
    const height = random.int(17, 25);
    return block(x + index * 5, y - height, 4.5, height);
  });
  return join(
    [scheme.accent, LINEN, scheme.second].map((colour, turn) =>
      shape(
        spines.filter((_, index) => index % 3 === turn),
        colour,
      ),
    ),
  );
}

export function cushion(x: number, colour: string, tilt: number): string {
  const outline = 'M-19-37q19 4 38 0-3 18 0 37-19-3-38 0 3-19 0-37z';
  return group(
    { transform: d`translate(${x})rotate(${tilt})` },
    shape(outline, SHADOW, { opacity: 0.16, transform: 'translate(3 1)' }),
    shape(outline, colour),
    shape(outline, paint('sun')),
  );
}

export function tableLamp(base: string): string {
  return join(
    ellipse(0, -38, 58, 58, paint('glow')),
    shape('M-2-28h4v5q11 9 4 23H-6q-7-14 4-23z', base),
    shape('M-10-50h20l6 23h-32z', '#fff1cd'),
  );
}

export function floorLamp(): string {
  return join(
    ellipse(0, -150, 74, 74, paint('glow')),
    line('M0-138V-104L-19 0M0-104 19 0M0-104 2-6', '#5b4533', 2.2, ROUND),
    shape('M-18-168h36l5 32h-46z', '#fff1cd'),
  );
}

export function pendant(x: number, drop: number, colour: string): string {
  // The origin moves down to the shade, so the cord runs back up by drop to reach the hook.
  return at(
    x,
    drop,
    1,
    ellipse(0, 20, 42, 42, paint('glow')),
    line(d`M0 0V${-drop}`, INK, 0.8),
    ellipse(0, 17, 5, 5, '#fff6dc'),
    [colour, paint('across')].map((fill) => shape('M-17 17q1-14 14-16v-5h6v5q13 2 14 16z', fill)),
  );
}

export function fruitBowl(): string {
  return (
    line('M-7-9h.1M1-11h.1M8-9h.1', '#eeab3c', 8, ROUND) + shape('M-15-8h30Q12 0 5 0H-5q-7 0-10-8z', WHITE)
  );
}
