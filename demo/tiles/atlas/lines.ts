import { createRandom } from '../../random';
import { between, boundsOf, distance, toPoint, type Bounds, type Point } from '../view';

/** A short run of a road or river, so that a tile can pass over all those far from it. */
export type Stretch = { points: Point[]; bounds: Bounds; width: number };

/** Reads "latitude,longitude" pairs parted by white space. */
export function readPoints(pairs: string): Point[] {
  return pairs
    .trim()
    .split(/\s+/)
    .map((pair) => {
      const [latitude = 0, longitude = 0] = pair.split(',').map(Number);
      return toPoint({ latitude, longitude });
    });
}

function refine(points: Point[], insert: (from: Point, to: Point) => Point[]): Point[] {
  return points.flatMap((point, index) => {
    const previous = points[index - 1];
    return previous ? insert(previous, point) : [point];
  });
}

/** Pushes the middle of every long leg aside, again and again, as nature and old roads do. */
export function wander(points: Point[], roughness: number, shortestLeg: number): Point[] {
  const random = createRandom(`wander/${points.length}/${Math.round((points.at(-1)?.x ?? 0) * 10)}`);
  const split = (from: Point, to: Point): Point[] => {
    if (distance(from, to) < shortestLeg) return [to];
    const push = random.between(-roughness, roughness);
    const { x, y } = between(from, to, 0.5);
    const middle = { x: x + (to.y - from.y) * push, y: y - (to.x - from.x) * push };
    return [...split(from, middle), ...split(middle, to)];
  };
  return refine(points, split);
}

/** Chaikin's corner cutting; both ends stay where they are. */
export function smooth(points: Point[], passes: number): Point[] {
  if (passes === 0) return points;
  const cut = refine(points, (from, to) => [between(from, to, 0.25), between(from, to, 0.75)]);
  return smooth([...cut, ...points.slice(-1)], passes - 1);
}

export function toStretches(points: Point[], width: number): Stretch[] {
  const length = 32;
  return Array.from({ length: Math.ceil((points.length - 1) / length) }, (_, index) => {
    const run = points.slice(index * length, (index + 1) * length + 1);
    return { points: run, bounds: boundsOf(run), width };
  });
}

export function isBeside(point: Point, { points, width }: Stretch, clearance: number): boolean {
  return points.some((to, index) => {
    const from = points[index - 1];
    if (!from) return false;
    const along =
      ((point.x - from.x) * (to.x - from.x) + (point.y - from.y) * (to.y - from.y)) / distance(from, to) ** 2;
    return distance(point, between(from, to, Math.min(1, Math.max(0, along)))) < width / 2 + clearance;
  });
}
