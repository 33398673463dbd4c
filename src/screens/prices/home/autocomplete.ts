import type { IconName } from '@/design-system/icon';
import { hasCoordinates } from '@/features/common/map';
import type { GetAreaAndPropertyAutocompletionSuggestionsInputQuery as Answer } from '@/graphql';
import type { Coordinates } from '@/utils/coordinates';

export const AutoCompletionType = { AREA: 'area', PROPERTIES: 'properties' } as const;

export type AutoCompleteItem =
  | { type: typeof AutoCompletionType.AREA; label: string; value: string | null }
  | { type: typeof AutoCompletionType.PROPERTIES; label: string; value: string; coordinates?: Coordinates };

type AutoCompleteSection = { title: 'Areas' | 'Properties'; data: AutoCompleteItem[] };

const MOST_ROWS = 10;

export const getIconNameForType = (type: AutoCompleteItem['type']): IconName =>
  type === AutoCompletionType.PROPERTIES ? 'home' : 'pin';

/** All areas, and as many addresses as the areas received leave room for. */
export function getAutocompleteArray(data: Answer | undefined): AutoCompleteSection[] {
  const { areas, properties } = data?.getAreaAndPropertyAutocompletionSuggestions ?? {};

  const areaRows = (areas ?? []).flatMap(({ geoLabel, geoIdentifier }) =>
    geoLabel ? { type: AutoCompletionType.AREA, label: geoLabel, value: geoIdentifier || null } : [],
  );
  const addressRows = (properties?.addresses ?? []).flatMap(({ fullAddress, uprn, latitude, longitude }) => {
    if (!fullAddress || !uprn) return [];
    const place = { latitude, longitude };
    const coordinates = hasCoordinates(place) ? place : undefined;
    return { type: AutoCompletionType.PROPERTIES, label: fullAddress, value: uprn, coordinates };
  });

  return [
    { title: 'Areas', data: areaRows },
    { title: 'Properties', data: addressRows.slice(0, Math.max(0, MOST_ROWS - (areas?.length ?? 0))) },
  ];
}
