import { useCallback, useEffect, useMemo, useState } from 'react';

import { getInitialMapCoordinates } from '@/features/common/map';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useActiveSearch } from '@/state/active-search';
import { setSavedSearchId } from '@/state/search';
import type { SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { useAppDispatch } from '@/state/store';
import { useLatest } from '@/utils/hooks';

import { formatGeoJsonPolygonData } from './format-geo-json-polygon-data';
import { withMapArea } from './map-area';
import type { MapArea } from './use-area-search';

export function withViewType(search: SearchParams, viewType: 'map' | 'list'): SearchParams {
  return { ...search, page: 1, filters: { ...search.filters, viewType } };
}

/** The search that the map shows, and the region that it was made for. Like the list's, it lives in the route. */
export function useMapSearch({ route, navigation }: ScreenProps<typeof SCREEN.SEARCH_RESULTS_MAP_VIEW>) {
  const { filterParams, mapViewCoordinates, rawData, polygon } = route.params;
  const dispatch = useAppDispatch();
  const setActiveSearch = useActiveSearch.use.setSearch();

  const [listSearch] = useState(filterParams);
  const [region, setRegion] = useState(() =>
    getInitialMapCoordinates(mapViewCoordinates, rawData, formatGeoJsonPolygonData(polygon).length > 0),
  );

  const queryParams = useMemo(() => withViewType(filterParams, 'map'), [filterParams]);
  const latest = useLatest(queryParams);

  const updateFilters = useCallback(
    (changes: Partial<SearchParamsFilters>) => {
      dispatch(setSavedSearchId(null));
      navigation.setParams({
        filterParams: { ...latest.current, filters: { ...latest.current.filters, ...changes } },
      });
    },
    [dispatch, navigation, latest],
  );

  function searchArea(area: MapArea) {
    dispatch(setSavedSearchId(null));
    setActiveSearch({ geoLabel: area.place.geoLabel });
    setRegion(area.region);
    navigation.setParams({
      filterParams: withMapArea(queryParams, area.bounds, area.place),
      geoSuggestion: area.place,
      isLocationFromAutocomplete: undefined,
    });
  }

  // Going back shows the list's old search. Were it to read "Saved", a press would delete the one saved here.
  const hasChanged = filterParams !== listSearch;
  useEffect(() => {
    if (!hasChanged) return;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      const bringsItsSearch = action.type === 'POP_TO' || action.type === 'NAVIGATE';
      if (!bringsItsSearch) dispatch(setSavedSearchId(null));
    });
  }, [dispatch, hasChanged, navigation]);

  return { queryParams, region, hasChanged, updateFilters, searchArea };
}
