import { useEffect, useMemo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { changeSearch } from '@/features/search/editing';
import { useFetchListingsGraphQL } from '@/features/search/results';
import { openAbove, SCREEN, useSearchNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import type { RowContext } from '../use-result-rows';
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

type Props = Pick<RowContext, 'search' | 'resetAdPositions'> & { style: StyleProp<ViewStyle> };

/** The new homes of a search, found by a search of its own. */
export function NewHomesListingCarousel({ search, resetAdPositions, style }: Props) {
  const navigation = useSearchNavigation();

  const newHomesSearch = useMemo(
    () => changeSearch(search, { filters: { newHomes: 'only', isDevelopment: 'true' } }),
    [search],
  );
  const { data, loading } = useFetchListingsGraphQL({ queryParams: newHomesSearch.filterParams });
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
    trackClick('nh_listing_carousel_see_all');
    openAbove(navigation, SCREEN.SEARCH_RESULTS, newHomesSearch);
  }

  return isEmpty ? null : (
    <View style={style}>
      <Carousel homes={homes} onPressCard={trackCardPress} onSeeAll={navigateToNewHomesSearch} />
    </View>
  );
}
