import { useMemo, useState } from 'react';

import { hasCoordinates } from '@/features/common/map';
import type { RouteParams, SCREEN } from '@/navigation';
import type { MapRegion } from '@/platform/ui/map';
import { useProperty } from '@/services/property';
import { compact } from '@/utils/list';

import { getAdjustedInitialMapCoordinates, regionShowing } from './framing';
import { mapPropertyData } from './map-items';
import type { PropertiesSearch } from './use-properties-search';

type SelectedProperty = RouteParams[typeof SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]['selectedProperty'];

/** The points on the map, and the region that it opens on. The property that it was opened for never leaves it. */
export function useMapItems(
  { properties, polygons, totalResults }: PropertiesSearch,
  opened: SelectedProperty,
) {
  // The drawer asks for the same record. It places a linked property, and gives any its price.
  const record = useProperty({ uprn: opened?.uprn ?? '', skip: !opened }).data?.property;

  const items = useMemo(() => {
    const found = compact(properties.map(mapPropertyData));
    if (!opened || found.some(({ uprn }) => uprn === opened.uprn)) return found;

    const fromRecord = record && mapPropertyData(record);
    const fromRoute = mapPropertyData({
      uprn: opened.uprn,
      address: { fullAddress: opened.address, ...opened.coordinates },
    });
    const openedItem = fromRecord ?? fromRoute;
    return openedItem ? [openedItem, ...found] : found;
  }, [properties, opened, record]);

  function frame() {
    if (!opened)
      return totalResults === undefined ? undefined : getAdjustedInitialMapCoordinates(items, polygons);
    const place = opened.coordinates ?? record?.address;
    return hasCoordinates(place) ? regionShowing(place) : undefined;
  }

  const [startingRegion, setStartingRegion] = useState<MapRegion>();
  const framed = startingRegion ?? frame();
  if (framed !== startingRegion) setStartingRegion(framed);

  return { items, startingRegion: framed };
}
