/*
 * Turns places and a fixed list of extra towns into settlements on the flat map, with distances in
 * kilometres. One wavy function, reach, gives both the drawn outline and the answer of liesIn, so
 * built-up plots and the town's shape agree. Both depend on centre and radius alone, with no
 * random numbers.
 */
import { PLACES } from '../../world/places';
import { boundsOf, distance, toPoint, type Bounds, type Point } from '../view';

export type Settlement = { name: string; centre: Point; radius: number; outline: Point[]; bounds: Bounds };

/** Towns without homes for sale, which keep the country from looking empty. */
const OTHER_TOWNS: [name: string, latitude: number, longitude: number, radius: number][] = [
  ['London', 51.508, -0.118, 19],
  ['Birmingham', 52.48, -1.9, 10],
  ['Glasgow', 55.86, -4.25, 8],
  ['Liverpool', 53.42, -2.93, 6],
  ['Edinburgh', 55.93, -3.2, 5],
  ['Newcastle', 54.98, -1.62, 6],
  ['Sheffield', 53.38, -1.47, 5],
  ['Cardiff', 51.5, -3.19, 4],
  ['Nottingham', 52.95, -1.15, 4.5],
  ['Leicester', 52.64, -1.13, 4],
  ['Southampton', 50.93, -1.4, 3.5],
  ['Plymouth', 50.39, -4.13, 3.5],
  ['Norwich', 52.63, 1.3, 3.5],
  ['Aberdeen', 57.15, -2.14, 3.5],
  ['Reading', 51.45, -0.97, 3.4],
  ['Swindon', 51.56, -1.78, 3.2],
  ['Milton Keynes', 52.04, -0.76, 3.4],
  ['Exeter', 50.72, -3.52, 2.8],
  ['Cheltenham', 51.9, -2.08, 2.6],
  ['Carlisle', 54.89, -2.93, 2.4],
  ['Inverness', 57.47, -4.22, 2.2],
  ['Banbury', 52.06, -1.34, 1.8],
  ['Witney', 51.786, -1.485, 1.5],
  ['Bicester', 51.9, -1.15, 1.6],
  ['Didcot', 51.606, -1.245, 1.5],
  ['Kidlington', 51.823, -1.29, 1.1],
];

/** How far a town reaches in a direction: never less than its radius, so that all its homes lie on streets. */
function reach({ centre, radius }: Pick<Settlement, 'centre' | 'radius'>, angle: number): number {
  // The lobes sum to between -2.1 and 2.1, so the factor stays between 1.013 and 1.307 and never
  // falls below 1. Whole multiples of the angle make the curve meet itself after a full turn, and
  // let liesIn use the negative angles of atan2.
  const lobes =
    Math.sin(3 * angle + centre.x) + 0.7 * Math.sin(7 * angle + centre.y) + 0.4 * Math.sin(13 * angle);
  return radius * (1.16 + 0.07 * lobes);
}

function settlement(name: string, centre: Point, radius: number): Settlement {
  // One point every 5 degrees; the first is not repeated at the end.
  const outline = Array.from({ length: 72 }, (_, index) => {
    const angle = (index / 72) * 2 * Math.PI;
    const length = reach({ centre, radius }, angle);
    return { x: centre.x + Math.cos(angle) * length, y: centre.y + Math.sin(angle) * length };
  });
  return { name, centre, radius, outline, bounds: boundsOf(outline) };
}

export const SETTLEMENTS: Settlement[] = [
  ...PLACES.filter(({ kind }) => kind !== 'district').map(({ name, centre, radiusKm }) =>
    settlement(name, toPoint(centre), radiusKm),
  ),
  ...OTHER_TOWNS.map(([name, latitude, longitude, radius]) =>
    settlement(name, toPoint({ latitude, longitude }), radius),
  ),
];

/**
 * The centre itself counts as inside: atan2(0, 0) is 0 and the distance 0 is below any positive
 * reach.
 */
export function liesIn(point: Point, town: Settlement): boolean {
  return (
    distance(point, town.centre) < reach(town, Math.atan2(point.y - town.centre.y, point.x - town.centre.x))
  );
}
