/*
 * Supplies the colours a room is decorated with, joining a fixed palette to a separately chosen
 * floor and wood.
 */
import type { Random } from '../../random';

export type Scheme = {
  wall: string;
  /** Upholstery and cupboards. */
  main: string;
  accent: string;
  second: string;
  floor: string;
  wood: string;
};

/**
 * Serves as a neutral in several rooms, and rug compares its picked colour with this very string
 * to choose a contrasting motif.
 */
export const LINEN = '#f1e9da';

const PALETTES = [
  { wall: '#b9c6ae', main: '#e9dfcb', accent: '#c2694a', second: '#56705a' },
  { wall: '#f0e8da', main: '#35527a', accent: '#dfa93f', second: '#c98f7a' },
  { wall: '#34506a', main: '#d29d45', accent: '#dfb3a4', second: '#7fa0b0' },
  { wall: '#eccfc0', main: '#3f6b58', accent: '#d9a04a', second: '#b8604a' },
  { wall: '#3f6256', main: '#d8c8ae', accent: '#c8764f', second: '#d8b25e' },
  { wall: '#c5d6dc', main: '#41617c', accent: '#e39a78', second: '#e6cf9a' },
  { wall: '#ece3d2', main: '#8fa388', accent: '#bf6b48', second: '#3f5668' },
  { wall: '#e9dcc4', main: '#b5633f', accent: '#3c6468', second: '#dcb873' },
  { wall: '#dfddd8', main: '#2f6870', accent: '#e0ad52', second: '#d7a79c' },
  { wall: '#cf9074', main: '#ece1cd', accent: '#3d5f5c', second: '#e2b866' },
];

/**
 * Spreading the palette makes a new object, so the shared entries in PALETTES stay unchanged when
 * floor and wood are added.
 */
export function pickScheme(random: Random): Scheme {
  return {
    ...random.pick(PALETTES),
    floor: random.pick(['#cda271', '#dcbf96', '#a97a52', '#c0925f']),
    wood: random.pick(['#b98650', '#7d5539', '#c99f6b']),
  };
}
