import { useEffect, useMemo } from 'react';

import { useFetchListingsGraphQL } from '@/features/search/results';
import { openAbove, SCREEN, useSearchNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { setSavedSearchId } from '@/state/search';
import type { SearchParams } from '@/state/search-filters';
import { useAppDispatch } from '@/state/store';

import type { NewHomesProps } from '../components/new-homes-row';
import { Carousel } from './carousel';

const MAX_HOMES = 10;

const trackClick = (eventLabel: string) =>
  trackEvent({
    eventName: 'Nh Section Click',
    eventCategory: 'nh_listing_carousel',
    eventAction: 'clickthrough',
    eventLabel,
  });

const trackCardPress = () => trackClick('nh_listing_carousel_card');

/** The new homes of a search, found by a search of its own. */
export function NewHomesListingCarousel({ searchParams, geoSuggestion, resetAdPositions }: NewHomesProps) {
  const navigation = useSearchNavigation();
  const dispatch = useAppDispatch();

  const filterParams = useMemo<SearchParams>(
    () => ({
      ...searchParams,
      filters: { ...searchParams.filters, newHomes: 'only', isDevelopment: 'true' },
    }),
    [searchParams],
  );
  const { data, loading } = useFetchListingsGraphQL({ queryParams: filterParams });
  const { regular, extended } = data.listings;
  const homes = useMemo(
    () => [...(regular ?? []), ...(extended ?? [])].slice(0, MAX_HOMES),
    [regular, extended],
  );

  const isEmpty = !loading && homes.length === 0;
  useEffect(() => {
    if (isEmpty) resetAdPositions();
  }, [isEmpty, resetAdPositions]);

  function navigateToNewHomesSearch() {
    if (!navigation.isFocused()) return;
    trackClick('nh_listing_carousel_see_all');
    // It is another search: left marked, its "Saved" button would delete this one.
    dispatch(setSavedSearchId(null));
    openAbove(navigation, SCREEN.SEARCH_RESULTS, { geoSuggestion, filterParams });
  }

  return isEmpty ? null : (
    <Carousel homes={homes} onPressCard={trackCardPress} onSeeAll={navigateToNewHomesSearch} />
  );
}
