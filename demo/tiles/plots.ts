/*
 * Divides the country into an endless patchwork of districts, each cut into plots for homes,
 * parks, woods or fields. districtsIn walks a lattice over the view, district cuts and assigns the
 * plots, and blocksOf later splits the homes among streets. Nothing is stored between calls:
 * random numbers are seeded by lattice position or by a plot's own seed, so any view that meets a
 * district rebuilds it alike. Quads stay straight while they are cut, and bend is applied only to
 * the points that are drawn or tested.
 */
import { createRandom, type Random } from '../random';
import { HOUSE_NUMBERS, positionOfHouse, STREETS } from '../world/streets';
import { liesIn, SETTLEMENTS, type Settlement } from './atlas/settlements';
import { between, boundsOf, distance, overlaps, toPoint, type Point, type View } from './view';

/** Four corners in order. Everything here follows from position alone, which is why tiles agree at their edges. */
export type Quad = [Point, Point, Point, Point];
export type Plot = { quad: Quad; use: 'homes' | 'park' | 'wood' | 'field'; seed: number };
type District = { plots: Plot[]; lanes: [Point, Point][] };

const FIRST_DETAILED_ZOOM = 11;

/** Bends the straight lines that plots are cut along, so that streets curve. */
export function bend({ x, y }: Point): Point {
  // Neither axis moves by more than 0.026 km, which the margin of isInSight allows for. Points
  // must be bent exactly once, or they part from their neighbours.
  return { x: x + 0.026 * Math.sin(y * 4.3 + x * 1.7), y: y + 0.026 * Math.sin(x * 4.7 - y * 1.3) };
}

/** The bent course of a line, with more points the larger it is shown. */
export function course(view: View, corners: Point[]): Point[] {
  return corners.flatMap((to, index) => {
    const from = corners[index - 1];
    if (!from) return [bend(to)];
    // At most 24 points per kilometre, and fewer when small: about one for every 22 pixels.
    const steps = Math.ceil(distance(from, to) * Math.min(view.scale / 22, 24));
    return Array.from({ length: steps }, (_, step) => bend(between(from, to, (step + 1) / steps)));
  });
}

export const outlineOf = (view: View, quad: Quad) => course(view, [...quad, quad[0]]);

export function within([a, b, c, d]: Quad, across: number, down: number): Point {
  // Side d to c runs the same way as a to b, so equal shares on both face each other.
  return between(between(a, b, across), between(d, c, across), down);
}

/**
 * Renames the corners without moving any, so the second side becomes the first.
 */
const turned = ([a, b, c, d]: Quad): Quad => [b, c, d, a];
export const lengthwise = (quad: Quad) =>
  distance(quad[0], quad[1]) >= distance(quad[1], quad[2]) ? quad : turned(quad);

function cut([a, b, c, d]: Quad, near: number, far: number): [Quad, Quad] {
  const [top, bottom] = [between(a, b, near), between(d, c, far)];
  return [
    [a, top, bottom, d],
    [top, b, c, bottom],
  ];
}

/**
 * Each round doubles the number of parts, so three rounds give eight. The two shares of a cut may
 * differ by up to 0.1, which makes it slant. All parts draw from the same generator in turn, so
 * their order is part of the result.
 */
function divide(random: Random, quad: Quad, rounds: number): Quad[] {
  if (rounds === 0) return [quad];
  const share = random.between(0.36, 0.64);
  return cut(lengthwise(quad), share, share + random.between(-0.1, 0.1)).flatMap((half) =>
    divide(random, half, rounds - 1),
  );
}

/** The blocks of a built-up plot: strips two gardens deep, with a street around each. */
export function blocksOf({ quad, seed }: Plot): Quad[] {
  const random = createRandom(seed);
  const halves = distance(quad[0], quad[2]) > 0.44 ? divide(random, quad, 1) : [quad];
  return halves.flatMap((half) => {
    const strips = random.chance(0.5) ? half : turned(half);
    // A side of 0.3 km with a drawn width of 0.1 gives three strips; a short side still gives one.
    const count = Math.max(1, Math.round(distance(strips[0], strips[1]) / random.between(0.085, 0.13)));
    return Array.from({ length: count }, (_, index): Quad => {
      const [from, to] = [index / count, (index + 1) / count];
      return [within(strips, from, 0), within(strips, to, 0), within(strips, to, 1), within(strips, from, 1)];
    });
  });
}

function latticePoint(column: number, row: number, size: number): Point {
  // The seed names the corner and not the district, so the four districts around it meet in
  // exactly the same point. A corner strays up to 0.17 + 0.6 = 0.77 cells along either axis.
  const random = createRandom(`corner/${column}/${row}`);
  return {
    x: (column + random.between(-0.17, 0.17) + 0.6 * Math.sin(row * 0.6)) * size,
    y: (row + random.between(-0.17, 0.17) - 0.6 * Math.sin(column * 0.6)) * size,
  };
}

const HOMES = STREETS.map((street) => {
  const places = HOUSE_NUMBERS.map((number) => toPoint(positionOfHouse(street, number)));
  return { places, bounds: boundsOf(places) };
});

function hasHomes(quad: Quad): boolean {
  const corners = quad.map(bend);
  const bounds = boundsOf(corners);
  // Seen from each side in turn, a point inside lies on the same hand.
  const isInside = ({ x, y }: Point) => {
    const hands = corners.map((from, index) => {
      const to = corners[(index + 1) % corners.length] ?? from;
      return (to.x - from.x) * (y - from.y) > (to.y - from.y) * (x - from.x);
    });
    // Either hand will do, as long as all sides agree, so the direction in which the corners run
    // does not matter.
    return new Set(hands).size === 1;
  };
  return HOMES.some((street) => overlaps(street.bounds, bounds, 0) && street.places.some(isInside));
}

function district(quad: Quad, seed: string, towns: Settlement[]): District {
  const random = createRandom(seed);
  const woodiness = random.pick([0, 0.04, 0.08, 0.45]);
  const isBuiltUp = (point: Point) => towns.some((town) => liesIn(point, town));
  const plots = divide(random, quad, 3).map((part): Plot => {
    // Drawn before the place is looked at, so towns do not change how many numbers the plot uses.
    const luck = random.next();
    const inTown = luck < 0.07 ? 'park' : 'homes';
    const inCountry = luck < woodiness ? 'wood' : 'field';
    const use = isBuiltUp(within(part, 0.5, 0.5)) ? inTown : inCountry;
    // A park, wood or field with a real home on it gives way to homes.
    return {
      quad: part,
      use: use !== 'homes' && towns.length > 0 && hasHomes(part) ? 'homes' : use,
      seed: random.int(0, 1e9),
    };
  });
  // Only the two sides that meet in a are used; the other two belong to the next districts, which
  // would otherwise draw them again.
  const [a, b, , d] = quad;
  const lanes = [b, d].filter((end) => random.chance(isBuiltUp(between(a, end, 0.5)) ? 0.85 : 0.5));
  return { plots, lanes: lanes.map((end) => [a, end]) };
}

export const showsStreets = (view: View) => view.zoom >= FIRST_DETAILED_ZOOM;

/** From far away the same patchwork, coarser and without towns, gives the land its texture. */
export function districtsIn(view: View): District[] {
  // Cells are 1 km wide from zoom 11, 4 km at zoom 10 and 8 km at zoom 9, so their number in a
  // view stays limited.
  const size = showsStreets(view) ? 1 : 2 ** (12 - Math.floor(view.zoom));
  // A district spans at most 1 + 2 * 0.77 = 2.54 km along an axis, so 3 km also catches towns that
  // touch only its far end.
  const towns = showsStreets(view) ? SETTLEMENTS.filter(({ bounds }) => overlaps(bounds, view, 3)) : [];
  const districts: District[] = [];
  // Corners stray by up to 0.77 cells, so the walk starts early and ends 0.9 late; isInSight then
  // drops what is not needed.
  for (let row = Math.floor(view.top / size) - 2; row <= view.bottom / size + 0.9; row++) {
    for (let column = Math.floor(view.left / size) - 2; column <= view.right / size + 0.9; column++) {
      const corner = (east: number, south: number) => latticePoint(column + east, row + south, size);
      const quad: Quad = [corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)];
      if (isInSight(view, quad)) districts.push(district(quad, `district/${column}/${row}`, towns));
    }
  }
  return districts;
}

/** The margin allows for the bend and for the width of a street. */
export const isInSight = (view: View, quad: Quad) => overlaps(boundsOf(quad), view, 0.035 + 2 / view.scale);
