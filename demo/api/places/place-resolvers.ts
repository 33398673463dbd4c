/*
 * Answers place searches in three ways: suggestions for typed text, one area with its outline, and
 * a description of a point on the map. Typed text passes through obeyFaultWord before any lookup,
 * so failures and slow answers can be called up on demand. An area or point that isn't found gives
 * null and not an error.
 */
import { setTimeout as sleep } from 'node:timers/promises';

import { findArea, suggestAreas, type Area } from '../../world/areas';
import { distanceKm, type Coordinates } from '../../world/geometry';
import { streetAt } from '../../world/streets';
import { apiError, type Resolvers } from '../context';
import { toPolygon } from './geo-json';

const SLOW_ANSWER_MS = 3000;

function presentGeoSuggestion({ identifier, label, subLabel }: Area) {
  return { geoIdentifier: identifier, geoLabel: label, geoSubLabel: subLabel };
}

/** Two words show the field's other states in the app: "err" fails and "slow" is slow. */
async function obeyFaultWord(text: string) {
  if (text === 'err') throw apiError('INTERNAL_SERVER_ERROR', 'Place suggestions are not available.');
  // Only delays: the search then goes on with 'slow' as its text.
  if (text === 'slow') await sleep(SLOW_ANSWER_MS);
}

export async function suggestPlaces(prefix: string) {
  // Trimmed and lowercased first, so ' ERR ' counts as a fault word too.
  const text = prefix.trim().toLowerCase();
  await obeyFaultWord(text);
  return suggestAreas(text).map(presentGeoSuggestion);
}

function describePosition(position: Coordinates) {
  const street = streetAt(position.latitude, position.longitude);
  if (!street) return null;
  const { place, neighbourhood, postcode } = street;
  // A town reaches out to twice its radius, limit included: with a radius of 3 km, a point 6 km
  // from the centre is still in town. Farther out, the region and county remain, but city,
  // district and postcode are null.
  const isInTown = distanceKm(position, place.centre) <= place.radiusKm * 2;
  return {
    macroregion: place.region,
    region: place.county,
    county: place.county,
    city: isInTown ? place.postTown : null,
    district: isInTown ? neighbourhood.name : null,
    postcode: isInTown ? postcode : null,
  };
}

export const placeResolvers: Resolvers = {
  Query: {
    geoSuggestion: (_, { locationPrefix }: { locationPrefix: string }) => suggestPlaces(locationPrefix),

    async area(_, { geoIdentifier, geoString }: { geoIdentifier?: unknown; geoString?: unknown }) {
      // Fault words work in the typed text only, even when an identifier is sent along with it.
      if (typeof geoString === 'string') await obeyFaultWord(geoString.trim().toLowerCase());
      // The identifier wins when both are given. Both arrive as unknown, so anything but a string
      // ends as null.
      const text = geoIdentifier ?? geoString;
      const area = typeof text === 'string' ? findArea(text) : undefined;
      if (!area) return null;
      return {
        id: area.identifier,
        geoType: area.geoType,
        name: area.label,
        shortName: area.name,
        polygons: { 0: toPolygon(area.outline) },
      };
    },

    getGeoDataFromCoordinates: (_, { input }: { input: Coordinates }) => describePosition(input),
  },
};
