export type Attributes = Record<string, string | number | undefined>;
/** `false` draws nothing, so that a part can be written as `condition && part()`. */
export type Markup = string | false | Markup[];

export const SANS = 'Helvetica,Arial,sans-serif';
export const SERIF = 'Palatino,P052,Georgia,serif';

const rounded = (value: number, places: number) => Math.round(value * 10 ** places) / 10 ** places;

export function join(...parts: Markup[]): string {
  return parts.map((part) => (Array.isArray(part) ? join(...part) : part || '')).join('');
}

export function times<T>(count: number, make: (index: number) => T): T[] {
  return Array.from({ length: count }, (_, index) => make(index));
}

/** Path data with its numbers cut to one decimal place. */
export function d(texts: TemplateStringsArray, ...values: number[]): string {
  return String.raw(texts, ...values.map((value) => rounded(value, 1)));
}

export function element(tag: string, attributes: Attributes, ...children: Markup[]): string {
  let open = tag;
  for (const [name, value] of Object.entries(attributes)) {
    if (value === undefined) continue;
    open += ` ${name}="${typeof value === 'number' ? rounded(value, Math.abs(value) < 2 ? 2 : 1) : value}"`;
  }
  const inner = join(children);
  return inner ? `<${open}>${inner}</${tag}>` : `<${open}/>`;
}

/** A whole picture. The drawing fills the size asked for and is cropped, like a photo, unless `fit` is "meet". */
export function svgDocument(
  width: number,
  height: number,
  viewBox: string,
  body: Markup,
  fit: 'slice' | 'meet' = 'slice',
): string {
  const frame = { width, height, viewBox, preserveAspectRatio: `xMidYMid ${fit}` };
  return element('svg', { xmlns: 'http://www.w3.org/2000/svg', ...frame, 'stroke-linejoin': 'round' }, body);
}

export function rect(x: number, y: number, width: number, height: number, fill: string, more?: Attributes) {
  return element('rect', { x, y, width, height, fill, ...more });
}

export function ellipse(cx: number, cy: number, rx: number, ry: number, fill: string, more?: Attributes) {
  return element('ellipse', { cx, cy, rx, ry, fill, ...more });
}

export function shape(data: Markup, fill: string, more?: Attributes): string {
  const outline = join(data);
  return outline && element('path', { d: outline, fill, ...more });
}

export function line(data: Markup, stroke: string, width: number, more?: Attributes): string {
  return shape(data, 'none', { stroke, 'stroke-width': width, ...more });
}

export const ROUND: Attributes = { 'stroke-linecap': 'round' };

/** The path data of a rectangle. */
export function block(x: number, y: number, width: number, height: number): string {
  return d`M${x} ${y}h${width}v${height}h${-width}z`;
}

export function group(attributes: Attributes, ...children: Markup[]): string {
  return element('g', attributes, children);
}

export function placement(x: number, y: number, scaleX = 1, scaleY = Math.abs(scaleX)): string {
  const scale = scaleX === 1 && scaleY === 1 ? '' : `scale(${rounded(scaleX, 2)} ${rounded(scaleY, 2)})`;
  return d`translate(${x} ${y})` + scale;
}

/** Moves and scales what was drawn around the origin; a negative scale mirrors it. */
export function at(x: number, y: number, scale: number, ...children: Markup[]): string {
  return group({ transform: placement(x, y, scale) }, children);
}

/** Draws something once and repeats it at each offset, which keeps rows of windows small. */
export function repeated(id: string, drawing: Markup, offsets: [x: number, y: number][]): string {
  return join(
    element('defs', {}, group({ id }, drawing)),
    offsets.map(([x, y]) => element('use', { href: `#${id}`, x, y })),
  );
}

export function text(x: number, y: number, words: string, size: number, fill: string, more?: Attributes) {
  const escaped = words.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
  const font = { 'font-family': SANS, 'font-size': size, 'text-anchor': 'middle' };
  return element('text', { x, y, fill, ...font, ...more }, escaped);
}
