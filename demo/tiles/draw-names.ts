/*
 * Writes the names of towns, districts, neighbourhoods and parks over the map. NAMES ranks them
 * once; namesAt then keeps, for each whole zoom, those that do not collide, and remembers the
 * result. drawNames takes from that choice what touches the view, so a name cut by a tile's edge
 * is drawn in both tiles.
 */
import { join, text } from '../svg';
import { PLACES } from '../world/places';
import { PARKS } from './atlas/parks';
import { SETTLEMENTS } from './atlas/settlements';
import type { Palette } from './palettes';
import { overlaps, scaleAt, toPixel, toPoint, type Bounds, type Point, type View } from './view';

type Name = {
  words: string;
  at: Point;
  size: number;
  fromZoom: number;
  ink: 'townName' | 'areaName' | 'parkName';
};

function townName(words: string, at: Point, radius: number): Name {
  // A radius of 7.5 reaches the largest size, 14. A town of radius 2.2 appears from zoom 8, as
  // 10.5 - 3.3 = 7.2 is rounded up.
  const size = Math.min(14, 11 + radius * 0.4);
  return { words, at, size, fromZoom: radius >= 4.5 ? 5 : Math.ceil(10.5 - radius * 1.5), ink: 'townName' };
}

/** The most important come first: a name gives way to any before it that it would touch. */
const NAMES: Name[] = [
  ...[...SETTLEMENTS]
    .sort((a, b) => b.radius - a.radius)
    .map(({ name, centre, radius }) => townName(name, centre, radius)),
  ...PLACES.filter(({ kind }) => kind === 'district').map(({ name, centre }): Name => ({
    words: name,
    at: toPoint(centre),
    size: 12,
    fromZoom: 10,
    ink: 'townName',
  })),
  ...PLACES.flatMap((place) => place.neighbourhoods.filter(({ name }) => name !== place.name)).map(
    ({ name, centre }): Name => ({
      words: name.toUpperCase(),
      at: toPoint(centre),
      size: 9.5,
      fromZoom: 12,
      ink: 'areaName',
    }),
  ),
  ...PARKS.map(({ name, bounds: { left, right, top, bottom } }): Name => ({
    words: name,
    at: { x: (left + right) / 2, y: (top + bottom) / 2 },
    size: 10.5,
    fromZoom: 13,
    ink: 'parkName',
  })),
];

/**
 * Letters keep their size in pixels, so the ground they cover shrinks as the zoom grows. "London"
 * at size 14 reaches 6 * 14 * 0.38 + 3 = 34.92 pixels to either side.
 */
function extentOf({ words, at, size }: Name, zoom: number): Bounds {
  const [across, down] = [(words.length * size * 0.38 + 3) / scaleAt(zoom), (size * 0.9) / scaleAt(zoom)];
  return { left: at.x - across, right: at.x + across, top: at.y - down, bottom: at.y + down };
}

const namesByZoom = new Map<number, Name[]>();

/** Chosen for the whole country at once, so that two tiles never disagree about a name on their edge. */
function namesAt(zoom: number): Name[] {
  const known = namesByZoom.get(zoom);
  if (known) return known;
  const shown: Name[] = [];
  for (const name of NAMES.filter(({ fromZoom }) => zoom >= fromZoom)) {
    // Only names already shown can block another; one that was itself dropped leaves its space
    // free.
    if (!shown.some((other) => overlaps(extentOf(name, zoom), extentOf(other, zoom), 0))) shown.push(name);
  }
  namesByZoom.set(zoom, shown);
  return shown;
}

export function drawNames(view: View, palette: Palette): string {
  // A view at zoom 10.32 uses the choice made for 10. Its names cover less ground there, so they
  // still keep apart.
  const inSight = namesAt(Math.floor(view.zoom)).filter((name) =>
    overlaps(extentOf(name, view.zoom), view, 12 / view.scale),
  );
  return join(
    inSight.map(({ words, at, size, ink }) => {
      const { x, y } = toPixel(view, at);
      const write = (fill: string, more = {}) =>
        text(x, y + size / 3, words, size, fill, { 'font-weight': 'bold', ...more });
      // The wide pale stroke goes first, or it would cover the letters.
      return [
        write(palette.halo, { stroke: palette.halo, 'stroke-width': 3, opacity: 0.85 }),
        write(palette[ink]),
      ];
    }),
  );
}
