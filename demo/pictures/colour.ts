export const WHITE = '#fbf8f1';
export const INK = '#262b33';
export const BRASS = '#c9a35a';
/** Shadows are bluish rather than black, as they are under an open sky. */
export const SHADOW = '#1d2138';

function combine(first: string, second: string, channel: (a: number, b: number) => number): string {
  const read = (colour: string, start: number) => parseInt(colour.slice(start, start + 2), 16);
  const channels = [1, 3, 5].map((start) => Math.round(channel(read(first, start), read(second, start))));
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

export const mix = (from: string, to: string, share: number) =>
  combine(from, to, (a, b) => a + (b - a) * share);
export const darker = (colour: string, share: number) => mix(colour, '#1f1a24', share);
export const lighter = (colour: string, share: number) => mix(colour, '#fffaec', share);

/** Shows a whole drawing under coloured light, without the cost of a filter. */
export function tinted(markup: string, light: string): string {
  return markup.replace(/#[0-9a-f]{6}(?=")/g, (colour) => combine(colour, light, (a, b) => (a * b) / 255));
}
