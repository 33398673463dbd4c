/*
 * Turns geographic positions into flat map units, and those into pixels and SVG path data. toPoint
 * projects coordinates onto a square world, viewAround fixes the window and scale around a centre,
 * and toPixel measures from that window's top left corner. Shapes can be cut down to the window
 * with clipArea, still in map units, before traceAreas draws them.
 */
import { join } from '../svg';
import type { Coordinates } from '../world/geometry';

/** A position in Web Mercator, in units that are about a kilometre in southern England. */
export type Point = { x: number; y: number };
export type Bounds = { left: number; top: number; right: number; bottom: number };
export type View = Bounds & { zoom: number; /** Pixels to a unit. */ scale: number };

export const TILE_SIZE = 256;
export const WORLD_SIZE = 25_000;

/**
 * Latitude 0 and longitude 0 give x 12,500 and y 12,500. y grows southwards, as pixels do.
 */
export function toPoint({ latitude, longitude }: Coordinates): Point {
  const stretched = Math.asinh(Math.tan((latitude * Math.PI) / 180));
  return { x: (longitude / 360 + 0.5) * WORLD_SIZE, y: (0.5 - stretched / (2 * Math.PI)) * WORLD_SIZE };
}

export const scaleAt = (zoom: number) => (TILE_SIZE * 2 ** zoom) / WORLD_SIZE;
export const distance = (a: Point, b: Point) => Math.sqrt((a.x - b.x) ** 2 + (a.y - b.y) ** 2);
export const between = (a: Point, b: Point, share: number): Point => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
});

export function viewAround({ x, y }: Point, zoom: number, width: number, height: number): View {
  const scale = scaleAt(zoom);
  const [across, down] = [width / 2 / scale, height / 2 / scale];
  return { left: x - across, right: x + across, top: y - down, bottom: y + down, zoom, scale };
}

/**
 * An empty list leaves the bounds inside out, with left at Infinity and right at -Infinity, and
 * overlaps then finds that they touch nothing.
 */
export function boundsOf(points: Point[]): Bounds {
  const bounds = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (const { x, y } of points) {
    bounds.left = Math.min(bounds.left, x);
    bounds.right = Math.max(bounds.right, x);
    bounds.top = Math.min(bounds.top, y);
    bounds.bottom = Math.max(bounds.bottom, y);
  }
  return bounds;
}

export function overlaps(a: Bounds, b: Bounds, margin: number): boolean {
  return (
    a.left - margin < b.right &&
    a.right + margin > b.left &&
    a.top - margin < b.bottom &&
    a.bottom + margin > b.top
  );
}

export function toPixel(view: View, { x, y }: Point): Point {
  return { x: (x - view.left) * view.scale, y: (y - view.top) * view.scale };
}

/** Path data through the points, leaving out those too close together to be told apart. */
export function trace(view: View, points: Point[]): string {
  let data = '';
  let last: Point | undefined;
  for (const [index, point] of points.entries()) {
    // Measured from the last point drawn, so tiny steps add up until one is drawn. The final point
    // is exempt, which keeps the end of the line in place.
    if (last && index < points.length - 1 && distance(last, point) * view.scale < 1.2) continue;
    const { x, y } = toPixel(view, point);
    data += `${last ? ' ' : 'M'}${Math.round(x * 2) / 2} ${Math.round(y * 2) / 2}`;
    last = point;
  }
  return data;
}

export const traceAreas = (view: View, areas: Point[][]) =>
  join(areas.map((area) => area.length > 2 && `${trace(view, area)}z`));

/** Sutherland–Hodgman. At street level a whole coast would be millions of pixels across. */
export function clipArea(view: View, area: Point[]): Point[] {
  const margin = 16 / view.scale;
  // How far a point lies inside each edge, negative when beyond it.
  const depths = [
    ({ x }: Point) => x - view.left + margin,
    ({ x }: Point) => view.right + margin - x,
    ({ y }: Point) => y - view.top + margin,
    ({ y }: Point) => view.bottom + margin - y,
  ];
  return depths.reduce((points, depthOf) => {
    const kept: Point[] = [];
    for (const [index, point] of points.entries()) {
      // Index 0 wraps round to the last point, so the closing side is cut too.
      const previous = points.at(index - 1) ?? point;
      const [from, to] = [depthOf(previous), depthOf(point)];
      // Depths of -2 and 6 put the crossing at -2 / -8, a quarter of the way. It goes in before
      // the point to keep the ring in order.
      if (from < 0 !== to < 0) kept.push(between(previous, point, from / (from - to)));
      if (to >= 0) kept.push(point);
    }
    return kept;
  }, area);
}
