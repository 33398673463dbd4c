/*
 * Makes the gradients and patterns that drawings use as fills, and picks out those a finished
 * drawing needs. A drawing names a fill through `paint`, which yields a reference without checking
 * that the id exists. `definitionsFor` later searches the drawing's text for such references and
 * wraps the matching definitions, common or passed in, in one `defs` element. An id must therefore
 * be the same in both places.
 */
import { element, line, shape, type Attributes } from '../svg';
import { SHADOW } from './colour';

type Stop = [colour: string, opacity?: number];

/**
 * An SVG linear gradient runs from left to right by default; these values turn it to run from top
 * to bottom. Passing {} keeps the default.
 */
const DOWN = { x2: 0, y2: 1 };

/**
 * Spaces the colours evenly: three stops land at 0, 0.5 and 1. The list needs at least two,
 * because the offset divides by its length minus 1.
 */
function stops(list: Stop[]): string[] {
  return list.map(([colour, opacity], index) =>
    element('stop', { offset: index / (list.length - 1), 'stop-color': colour, 'stop-opacity': opacity }),
  );
}

function linear(id: string, direction: Attributes, ...list: Stop[]): string {
  return element('linearGradient', { id, ...direction }, stops(list));
}

/**
 * With no position given, SVG centres the gradient on the shape, so the first stop is the middle
 * and the last is the rim.
 */
function radial(id: string, ...list: Stop[]): string {
  return element('radialGradient', { id }, stops(list));
}

/**
 * 'userSpaceOnUse' measures the tile in drawing units, not as a share of the filled shape, so
 * bricks keep their size on a wide wall and on a narrow one.
 */
function pattern(id: string, width: number, height: number, ...children: string[]): string {
  return element('pattern', { id, width, height, patternUnits: 'userSpaceOnUse' }, children);
}

export function verticalGradient(id: string, colours: readonly string[]): string {
  // The return type on the arrow makes each result a one-item tuple; without it TypeScript would
  // infer string[], which is not a Stop.
  return linear(id, DOWN, ...colours.map((colour): Stop => [colour]));
}

export const paint = (id: string) => `url(#${id})`;

/** Washes and textures are translucent, so each of them works over any colour. */
const PAINTS = [
  linear('under', DOWN, [SHADOW, 0.38], [SHADOW, 0]),
  linear('above', DOWN, [SHADOW, 0], [SHADOW, 0.26]),
  linear('across', {}, ['#fff3d6', 0.16], [SHADOW, 0.02], [SHADOW, 0.2]),
  linear('sun', { x2: 0.8, y2: 1 }, ['#ffe9b8', 0.2], ['#ffe9b8', 0], [SHADOW, 0.2]),
  linear('beam', {}, ['#fff6dc', 0.4], ['#fff6dc', 0]),
  linear('cloud', DOWN, ['#ffffff', 0.9], ['#ffffff', 0.15]),
  radial('glow', ['#ffe7ad', 0.8], ['#ffdc96', 0.24], ['#ffdc96', 0]),
  radial('pool', [SHADOW, 0.5], [SHADOW, 0.3], [SHADOW, 0]),
  pattern(
    'brick',
    48,
    20,
    shape('M0 0h12v5H0zM30 5h12v5H30zM12 10h12v5H12zM42 15h6v5h-6z', SHADOW, { opacity: 0.13 }),
    shape('M24 0h12v5H24zM6 5h12v5H6zM36 10h12v5H36zM18 15h12v5H18z', '#ffe2b8', { opacity: 0.13 }),
    line('M0 .4h48M0 5h48M0 10h48M0 15h48', '#fff1dc', 0.7, { opacity: 0.26 }),
  ),
  pattern(
    'stone',
    70,
    36,
    shape('M2 1h20v7H2zM44 10h22v8H44zM14 20h17v6H14zM50 28h15v7H50z', '#5a3c1c', { opacity: 0.14 }),
    shape('M34 1h18v7H34zM8 10h24v8H8zM38 20h22v6H38zM22 28h20v7H22z', '#fff6dc', { opacity: 0.24 }),
    line('M0 9h70M0 19h70M0 27h70M0 35.5h70', '#5a3c1c', 0.7, { opacity: 0.16 }),
  ),
  pattern(
    'slates',
    44,
    21,
    shape('M0 0h11v7H0zM27 7h11v7H27z', '#ffffff', { opacity: 0.07 }),
    shape('M22 0h11v7H22zM11 14h11v7H11z', SHADOW, { opacity: 0.12 }),
    line('M0 6.5h44M0 13.5h44M0 20.5h44', SHADOW, 1, { opacity: 0.28 }),
  ),
  pattern('boards', 9, 40, line('M1 0v40', SHADOW, 1, { opacity: 0.25 })),
  pattern(
    'thatch',
    23,
    30,
    line('M3 0v13M9 9v16M15 2v10M20 15v14M5 19v9', '#3d2c14', 0.9, { opacity: 0.22 }),
  ),
  pattern(
    'metro',
    22,
    16,
    shape('M0 0h22v8H0z', '#ffffff', { opacity: 0.07 }),
    line('M0 .4h22M0 8h22M.4 0v8M11 8v8', '#ffffff', 0.7, { opacity: 0.55 }),
  ),
];

/** The definitions that a drawing refers to, from the common paints and its own. */
export function definitionsFor(drawing: string, own: string[]): string {
  // Reads the id out of the definition and looks for it after a # and before a ) or a double
  // quote, as in url(#sun). The end mark stops an id from matching a longer one that begins the
  // same way. The id goes into the pattern unescaped, so keep it to plain letters, digits and
  // hyphens.
  const isUsed = (definition: string) =>
    new RegExp(`#${/id="(.+?)"/.exec(definition)?.[1]}[)"]`).test(drawing);
  // Filtering keeps the order, so common paints come before the drawing's own. Definitions
  // themselves are not searched, so one that is referred to just by another definition is left
  // out.
  return element('defs', {}, [...PAINTS, ...own].filter(isUsed));
}
