import type { LatLonInput, MapBoundsInput } from '@/graphql';

import { findArea } from '../../world/areas';
import { distanceKm } from '../../world/geometry';
import type { HomeType } from '../../world/listings';
import { knownHomes, type KnownHome } from '../../world/sold-homes';

export interface SoldHomesQuery {
  geoIdentifier?: string | null;
  mapBounds?: MapBoundsInput | null;
  exactCoordinates?: LatLonInput | null;
  fromLastSaleDate?: string | null;
  toLastSaleDate?: string | null;
  propertyTypeCode?: string | null;
  sortOrder?: string | null;
  sortDirection?: string | null;
}

const SAME_POINT_KM = 0.001;
/** Its homes for sale cannot be searched either. */
const FAILING_PLACE = 'tyneham';

const TYPE_CODES: Partial<Record<HomeType, string>> = {
  detached: 'D',
  cottage: 'D',
  bungalow: 'D',
  semi_detached: 'S',
  terraced: 'T',
  flat: 'F',
};

/** Null when no area has this name or identifier. */
export function homesInArea(name: string): KnownHome[] | null {
  const area = findArea(name);
  return area ? knownHomes().filter(({ street }) => area.streets.has(street)) : null;
}

function homesInScope({ geoIdentifier, mapBounds, exactCoordinates }: SoldHomesQuery): KnownHome[] | null {
  if (exactCoordinates) {
    const point = { latitude: exactCoordinates.lat, longitude: exactCoordinates.lon };
    return knownHomes().filter(
      ({ coordinates }) => coordinates && distanceKm(coordinates, point) < SAME_POINT_KM,
    );
  }
  if (mapBounds) {
    const { topRight, bottomLeft } = mapBounds;
    return knownHomes().filter(
      ({ coordinates: at }) =>
        at &&
        at.latitude >= bottomLeft.lat &&
        at.latitude <= topRight.lat &&
        at.longitude >= bottomLeft.lon &&
        at.longitude <= topRight.lon,
    );
  }
  return homesInArea(geoIdentifier ?? '');
}

export const hasTypeCode = (home: KnownHome, code: string | null | undefined) =>
  !code || TYPE_CODES[home.type] === code;

const lastSaleTime = ({ sales }: KnownHome) => sales[0]?.date.getTime() ?? 0;
const lastSalePrice = ({ sales }: KnownHome) => sales[0]?.price ?? 0;

/** The matching homes in order, or the reason why the query cannot be answered. */
export function searchSoldHomes(query: SoldHomesQuery): { homes: KnownHome[] } | { refusal: string } {
  if (query.geoIdentifier === FAILING_PLACE) return { refusal: 'Sold prices are not available.' };
  const inScope = homesInScope(query);
  if (!inScope) return { refusal: 'The area is not known.' };

  const from = query.fromLastSaleDate ? Date.parse(query.fromLastSaleDate) : 0;
  const to = query.toLastSaleDate ? Date.parse(query.toLastSaleDate) : Infinity;
  if (Number.isNaN(from) || Number.isNaN(to)) return { refusal: 'A date of last sale is not a date.' };

  const rank = query.sortOrder === 'last_sale_price' ? lastSalePrice : lastSaleTime;
  const direction = query.sortDirection === 'asc' ? 1 : -1;
  const homes = inScope
    .filter(
      (home) =>
        hasTypeCode(home, query.propertyTypeCode) && lastSaleTime(home) >= from && lastSaleTime(home) <= to,
    )
    .sort((a, b) => direction * (rank(a) - rank(b)));
  return { homes };
}
