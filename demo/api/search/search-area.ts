/*
 * Works out where a search looks and gives runSearch a test for whether a listing lies there.
 * Outlines drawn on the map come first; otherwise the place is looked up and widened by travel
 * time or by a radius. Each way ends in a SearchArea, whose outlines are for display and whose
 * contains does the selecting. Distances are in kilometres inside, while the radius is read and
 * reported in miles.
 */
import polyline from '@mapbox/polyline';

import { findArea, guessArea, type Area } from '../../world/areas';
import {
  distanceKm,
  isInside,
  KM_PER_MILE,
  nearest,
  outlineAround,
  type Coordinates,
} from '../../world/geometry';
import type { Listing } from '../../world/listings';
import { drawOutline, PLACES, type Place } from '../../world/places';
import { apiError } from '../context';
import { decode, malformed, readAll, readChoice, readNumber, type SearchPath } from './search-path';

/** Where a search looks. */
export interface SearchArea {
  identifier: string;
  label: string;
  geoType: Area['geoType'] | 'polygon';
  centre: Coordinates;
  place: Place;
  outcodes: string[];
  /**
   * Stays 0 for map areas and travel times, whose extent is given by the outlines alone.
   */
  radiusMiles: number;
  outlines: Coordinates[][];
  isTravelTime: boolean;
  /**
   * runSearch passes this to filter as a bare function, so an implementation must not depend on
   * "this".
   */
  contains(listing: Listing): boolean;
}

/** As the crow flies, in km an hour. */
const SPEEDS = {
  walking: { local: 4.5, rail: 0 },
  cycling: { local: 13, rail: 0 },
  driving: { local: 42, rail: 0 },
  public_transport: { local: 14, rail: 80 },
  walking_train: { local: 4.5, rail: 100 },
};
const LONGEST_JOURNEY_HOURS = 3;
const WIDEST_RADIUS_MILES = 100;
/** One postcode is a single street, and a search there means the streets around it too. */
const POSTCODE_REACH_KM = 0.8;

/**
 * A listing without coordinates is never inside, even if its street is.
 */
function insideAny(outlines: Coordinates[][]) {
  return ({ coordinates }: Listing) =>
    coordinates !== null && outlines.some((outline) => isInside(coordinates, outline));
}

/** The app escapes a polyline before it builds the path, so it arrives escaped twice. */
function readOutline(text: string): Coordinates[] {
  const encoded = decode('"polyenc"', text);
  // Text with characters outside this range is not decoded. It yields no corners and so ends in
  // the same error as a line that is too short.
  const corners = /^[?-~]+$/.test(encoded) ? polyline.decode(encoded) : [];
  if (corners.length < 3) throw malformed('"polyenc" must be an encoded polyline of three or more corners.');
  return corners.map(([latitude, longitude]) => ({ latitude, longitude }));
}

/**
 * The centre is the mean of the corners, not of the surface, so a side drawn with many corners
 * pulls it closer.
 */
function mapArea(outlines: Coordinates[][], label: string): SearchArea {
  const corners = outlines.flat();
  const middle = (axis: keyof Coordinates) =>
    corners.reduce((sum, corner) => sum + corner[axis], 0) / corners.length;
  const centre = { latitude: middle('latitude'), longitude: middle('longitude') };
  return {
    identifier: 'custom_polygon',
    label,
    geoType: 'polygon',
    centre,
    place: nearest(PLACES, centre),
    outcodes: [],
    radiusMiles: 0,
    outlines,
    isTravelTime: false,
    contains: insideAny(outlines),
  };
}

/** What can be reached directly, and an island around each station that a train gets to in time. */
function travelOutlines({ identifier, centre }: Area, hours: number, speed: { local: number; rail: number }) {
  const reaches = [{ seed: identifier, centre, km: hours * speed.local }];
  // A rail speed of 0 skips the stations altogether.
  for (const station of speed.rail ? PLACES.flatMap(({ stations }) => stations) : []) {
    // With one hour by public transport, a station 40 km away leaves 1 - 0.15 - 40 / 80 = 0.35
    // hours. At 14 km an hour that is 4.9 km, cut to 4. A station out of reach gives a negative
    // number and is dropped below.
    const hoursLeft = hours - 0.15 - distanceKm(centre, station.centre) / speed.rail;
    const km = Math.min(hoursLeft * speed.local, 4);
    // Compares with the islands added so far, so of two stations close together the earlier one
    // wins.
    const isApart = reaches.every(
      (reach) => distanceKm(reach.centre, station.centre) > (reach.km + km) * 1.12,
    );
    if (km > 0.3 && isApart) reaches.push({ seed: station.name, centre: station.centre, km });
  }
  return reaches.map((reach) => drawOutline(reach.seed, reach.centre, reach.km));
}

function namedArea(area: Area, query: URLSearchParams): SearchArea {
  const { identifier, label, geoType, centre, place, streets } = area;
  const outcodes = [...new Set([...streets].map(({ neighbourhood }) => neighbourhood.outcode))];
  const known = { identifier, label, geoType, centre, place, outcodes };

  // A missing duration gives 0, which leads on to the radius below, as does a missing transport
  // type.
  const hours = Math.min((readNumber(query, 'duration') ?? 0) / 3600, LONGEST_JOURNEY_HOURS);
  const speed = readChoice(query, 'transport_type', SPEEDS);
  if (hours && speed) {
    const outlines = travelOutlines(area, hours, speed);
    return { ...known, radiusMiles: 0, outlines, isTravelTime: true, contains: insideAny(outlines) };
  }

  const radiusMiles = Math.min(readNumber(query, 'radius') ?? 0, WIDEST_RADIUS_MILES);
  // While this is 0 the area keeps its own outline and only its streets count. Anything more turns
  // it into a circle around the centre.
  const beyondKm = radiusMiles * KM_PER_MILE + (geoType === 'postcode' ? POSTCODE_REACH_KM : 0);
  const reachKm = area.radiusKm + beyondKm;
  return {
    ...known,
    radiusMiles,
    outlines: [beyondKm ? outlineAround(centre, () => reachKm) : area.outline],
    isTravelTime: false,
    // The area's own streets count even when a home lies outside the circle. A home without
    // coordinates is measured from its street.
    contains: ({ street, coordinates }) =>
      streets.has(street) || (beyondKm > 0 && distanceKm(coordinates ?? street.centre, centre) <= reachKm),
  };
}

/** A map area wins over the place. Typed text may be unfinished; an identifier has to be exact. */
export function readSearchArea({ place, query }: SearchPath, isTyped: boolean): SearchArea {
  const outlines = readAll(query, 'polyenc').map(readOutline);
  if (outlines.length > 0) return mapArea(outlines, query.get('q') || 'Map area');

  const area = isTyped ? guessArea(place) : findArea(place);
  if (!area) throw apiError('GEO_NOT_FOUND', `No place called "${place}" was found.`);
  return namedArea(area, query);
}
