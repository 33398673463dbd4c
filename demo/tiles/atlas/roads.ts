/*
 * Lays out the road network once, when the module loads, from the positions and sizes of
 * SETTLEMENTS. Each route of names becomes legs between successive towns, which end on the towns'
 * rings, while through roads and inner rings fill the towns themselves. Each line is bent by
 * windingRoad and then split by toStretches into the two exported lists. The order of the
 * constants matters: ringRoad needs windingRoad, and TRUNK_ROADS needs BYPASSES.
 */
import { distance, type Point } from '../view';
import { smooth, toStretches, wander } from './lines';
import { SETTLEMENTS, type Settlement } from './settlements';

const TRUNK_ROUTES = [
  ['London', 'Reading', 'Swindon', 'Bristol', 'Exeter', 'Plymouth'],
  ['London', 'Oxford', 'Banbury', 'Birmingham', 'Manchester', 'Carlisle', 'Glasgow', 'Inverness'],
  [
    'London',
    'Milton Keynes',
    'Leicester',
    'Nottingham',
    'Sheffield',
    'Leeds',
    'York',
    'Newcastle',
    'Edinburgh',
    'Glasgow',
  ],
  ['Brighton', 'London', 'Cambridge', 'Norwich'],
  ['London', 'Southampton', 'Bath', 'Bristol', 'Cheltenham', 'Birmingham', 'Leicester'],
  ['Liverpool', 'Manchester', 'Leeds'],
  ['Cardiff', 'Cheltenham', 'Burford', 'Witney', 'Oxford', 'Bicester', 'Milton Keynes', 'Cambridge'],
  ['Woodstock', 'Kidlington', 'Oxford', 'Abingdon', 'Didcot', 'Reading'],
  ['Inverness', 'Aberdeen'],
  ['Carlisle', 'Newcastle'],
];

function around({ centre }: Settlement, angle: number, length: number): Point {
  return { x: centre.x + Math.cos(angle) * length, y: centre.y + Math.sin(angle) * length };
}

const windingRoad = (points: Point[], shortestLeg: number) => smooth(wander(points, 0.1, shortestLeg), 3);

function ringRoad(town: Settlement, share: number): Point[] {
  // Thirteen corners stand 30 degrees apart, so the last falls on the first and closes the ring.
  const corners = Array.from({ length: 13 }, (_, index) => {
    const angle = (index / 6) * Math.PI;
    return around(town, angle, town.radius * share * (1 + 0.12 * Math.sin(3 * angle + town.centre.x)));
  });
  return windingRoad(corners, 2);
}

/** Roads that cross a town from side to side, each off its centre so that they do not meet in a star. */
function throughRoads(town: Settlement): Point[][] {
  const count = Math.min(8, Math.ceil(town.radius / 1.1));
  return Array.from({ length: count }, (_, index) => {
    const angle = town.centre.y + (index / count) * Math.PI;
    // The outline reaches at most 1.307 times the radius, so both ends lie outside the town.
    const length = town.radius * 1.3 + 1;
    const middle = around(town, angle + Math.PI / 2, town.radius * 0.3 * Math.sin(index * 2.4));
    return windingRoad([around(town, angle, length), middle, around(town, angle + 3, length)], 1.2);
  });
}

/**
 * The keys are the Settlement objects themselves: junction finds a ring only for an object taken
 * from SETTLEMENTS, not for a copy.
 */
const BYPASSES = new Map(
  SETTLEMENTS.filter(({ radius }) => radius >= 3).map((town) => [
    town,
    ringRoad(town, town.radius >= 8 ? 0.55 : 0.98),
  ]),
);

/** A trunk road ends on a town's bypass, where it has one. */
function junction(town: Settlement, towards: Settlement): Point {
  const choices = BYPASSES.get(town) ?? [town.centre];
  return choices.reduce((best, point) =>
    distance(point, towards.centre) < distance(best, towards.centre) ? point : best,
  );
}

function trunkLegs(names: string[]): Point[][] {
  // A name without a settlement drops out, and the stops on either side of it are joined directly.
  const stops = names.flatMap((name) => SETTLEMENTS.find((town) => town.name === name) ?? []);
  return stops.slice(1).map((to, index) => {
    const from = stops[index] ?? to;
    return windingRoad([junction(from, to), junction(to, from)], 4);
  });
}

/**
 * Cities get three rings, at 0.2, 0.55 and 1.25 of their radius.
 */
const CITIES = SETTLEMENTS.filter(({ radius }) => radius >= 8);

export const TRUNK_ROADS = [
  ...TRUNK_ROUTES.flatMap(trunkLegs),
  ...BYPASSES.values(),
  ...CITIES.map((city) => ringRoad(city, 1.25)),
].flatMap((points) => toStretches(points, 0.018));

export const MAIN_ROADS = [
  ...SETTLEMENTS.flatMap(throughRoads),
  ...CITIES.map((city) => ringRoad(city, 0.2)),
].flatMap((points) => toStretches(points, 0.014));
