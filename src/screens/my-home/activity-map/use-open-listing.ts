import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY } from './analytics';
import type { MapLocation } from './locations';

/** The press handler of a location's row or card. A sold home has none. */
export function useOpenListing(
  { listingId }: MapLocation,
  eventName: 'List Item Press' | 'Selected Pin Card Press',
) {
  const navigation = useAppNavigation();
  if (!listingId) return undefined;

  return () => {
    trackEvent({ eventName, taxonomy: { ...MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY, listingId } });
    navigation.navigate(SCREEN.MY_HOME_LISTING_CARD, { listingId });
  };
}
