import polyline from '@mapbox/polyline';

import type { GetGeoDataFromCoordinatesQuery } from '@/graphql';
import type { MapBounds } from '@/platform/ui/map';
import type { GeoSuggestion, Polyenc, SearchParams } from '@/state/search-filters';
import type { Coordinates } from '@/utils/coordinates';
import { tryDecodeURIComponent } from '@/utils/url';

import { UNNAMED_MAP_AREA } from '../unnamed-map-area';

export type PlaceRecord = Partial<NonNullable<GetGeoDataFromCoordinatesQuery['getGeoDataFromCoordinates']>>;

type LabelLevel = 'country' | 'macroregion' | 'region' | 'city' | 'district' | 'postcode';

/** In fractions of the visible height and width. */
type BoundsInset = { topPadding: number; bottomPadding: number; sidePadding: number };

/** The count and "Search this area" cover the top of the map, and a pin on its very edge cannot be pressed. */
const SEARCHED_INSET: BoundsInset = { topPadding: 0.05, bottomPadding: 0.02, sidePadding: 0.02 };

function convertZoomLevelToLabelLevel(zoom: number): LabelLevel {
  if (zoom <= 7) return 'country';
  if (zoom <= 9) return 'macroregion';
  if (zoom <= 11) return 'region';
  if (zoom <= 12) return 'city';
  return zoom <= 15 ? 'district' : 'postcode';
}

function getGeoAddress(place: PlaceRecord, level: LabelLevel): string {
  const { macroregion, region, city, county, district, postcode } = place;
  const labels = {
    country: undefined,
    macroregion,
    region: region ?? macroregion,
    city: city ?? county,
    district: district ? [district, city].filter(Boolean).join(', ') : postcode,
    postcode,
  };
  return labels[level] ?? 'UK';
}

/** What a map is called that has this place in its middle. It only names the search: the area decides it. */
export function nameMapArea(place: PlaceRecord, zoom: number): GeoSuggestion {
  return {
    geoIdentifier: place.postcode?.replace(' ', '-') || UNNAMED_MAP_AREA,
    geoLabel: getGeoAddress(place, convertZoomLevelToLabelLevel(zoom)),
  };
}

/** North-east, north-west, south-west, south-east. */
function calculateAdjustedMapBounds({ northEast, southWest }: MapBounds, inset: BoundsInset): Coordinates[] {
  const height = northEast.latitude - southWest.latitude;
  const width = northEast.longitude - southWest.longitude;
  const north = northEast.latitude - height * inset.topPadding;
  const south = southWest.latitude + height * inset.bottomPadding;
  const east = northEast.longitude - width * inset.sidePadding;
  const west = southWest.longitude + width * inset.sidePadding;

  return [
    { latitude: north, longitude: east },
    { latitude: north, longitude: west },
    { latitude: south, longitude: west },
    { latitude: south, longitude: east },
  ];
}

/** Escaped already. The search's path escapes it once more, and the server expects that. */
function generatePolyenc(corners: readonly Coordinates[]): string {
  return encodeURIComponent(polyline.encode(corners.map(({ latitude, longitude }) => [latitude, longitude])));
}

/** Whether a search of what the map shows would reach beyond the area that was searched. A hair's breadth counts as none. */
export function showsMoreThan(searched: Polyenc, bounds: MapBounds): boolean {
  const corners = [searched].flat().flatMap((area) => polyline.decode(tryDecodeURIComponent(area)));
  const latitudes = corners.map(([latitude]) => latitude);
  const longitudes = corners.map(([, longitude]) => longitude);
  const height = bounds.northEast.latitude - bounds.southWest.latitude;
  const width = bounds.northEast.longitude - bounds.southWest.longitude;

  return calculateAdjustedMapBounds(bounds, SEARCHED_INSET).some(
    ({ latitude, longitude }) =>
      latitude > Math.max(...latitudes) + height / 100 ||
      latitude < Math.min(...latitudes) - height / 100 ||
      longitude > Math.max(...longitudes) + width / 100 ||
      longitude < Math.min(...longitudes) - width / 100,
  );
}

/** The same search, in what the map shows. That takes the place of a radius and of a travel time. */
export function withMapArea(search: SearchParams, bounds: MapBounds, place: GeoSuggestion): SearchParams {
  return {
    ...search,
    filters: {
      ...search.filters,
      polyenc: generatePolyenc(calculateAdjustedMapBounds(bounds, SEARCHED_INSET)),
      radius: '0',
      duration: '',
      transportType: '',
      location: { identifier: place.geoIdentifier, value: place.geoLabel },
    },
  };
}
