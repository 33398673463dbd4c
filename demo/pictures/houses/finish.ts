/*
 * Holds the materials and paint colours of the houses and picks a matching set at random. The
 * lists are grouped by material, so that a house type can allow some and leave out others by
 * joining lists.
 */
import type { Random } from '../../random';
import { WHITE } from '../colour';

/**
 * Without a texture the material is a plain colour, as render and pastels are.
 */
export type Material = { colour: string; texture?: 'brick' | 'stone' | 'slates' | 'boards' | 'thatch' };

/** What a house is built of and painted with. */
export type Finish = { wall: Material; roof: Material; door: string; frame: string };

/** A house drawn around the middle of its foot, with what its setting needs to know. */
export type House = { drawing: string; halfWidth: number; height: number; doors: number[] };

const of = (texture: Material['texture'], ...colours: string[]) =>
  colours.map((colour): Material => ({ colour, texture }));

export const RED_BRICK = of('brick', '#b45a41', '#a34e3c', '#c06c4a', '#955445');
export const YELLOW_BRICK = of('brick', '#cfae78', '#bf9f70');
/**
 * The order counts: the cottage takes parts of the stone, pastel, slate and clay lists by
 * position.
 */
export const STONE = of('stone', '#dfbd80', '#d9bf92', '#bdb3a0');
export const RENDER = of(undefined, '#f6f0e2', '#f0e4c8');
export const PASTELS = of(undefined, '#f0c4bc', '#b9d4de', '#f3dfa2', '#c3d6bc', '#f6f0e2', '#cfc6de');
export const CLADDING = of('boards', '#bd8b58', '#3d444d', '#a6764c');
export const GRAPHITE = '#363c45';
export const SLATE = of('slates', '#566074', '#4b5260', '#656875');
export const CLAY = of('slates', '#9c5540', '#7e4c3e', '#ad6544');
export const THATCH = of('thatch', '#c6a668', '#b39868');

export const DOORS = [
  '#1f4468',
  '#b0302f',
  '#2c5c4a',
  '#e2b03c',
  '#86b0ab',
  '#282c34',
  '#dc9a98',
  '#2b7b88',
  '#93a583',
];

/**
 * Wall, roof and door are drawn in this order, so reordering them would change the houses that
 * existing seeds give. The frame isn't random.
 */
export function pickFinish(random: Random, walls: Material[], roofs: Material[], frame = WHITE): Finish {
  return { wall: random.pick(walls), roof: random.pick(roofs), door: random.pick(DOORS), frame };
}
