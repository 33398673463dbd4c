import type { ListingItem } from '@/features/listing/model';
import { trackEvent, type Taxonomy } from '@/services/analytics';

export const MAP_TAXONOMY = {
  screen: 'searchResultsMapView',
  activity: 'listing_search_results',
  viewType: 'Map',
};

/** For what the user does on the map. */
export const withMapActivity = (search: Taxonomy): Taxonomy => ({
  ...search,
  ...MAP_TAXONOMY,
  activity: 'map_search_results',
});

const INTERACTION = 'Map Search Results Interaction';

const EVENTS = {
  pin: { eventName: 'Map Search Results Pin', eventLabel: 'listing_pin', eventAction: 'click' },
  cluster: { eventName: 'Map Search Results Cluster', eventLabel: 'open_drawer', eventAction: 'click' },
  searchThisArea: { eventName: INTERACTION, eventLabel: 'search_this_area', eventAction: 'click' },
  carouselScroll: { eventName: INTERACTION, eventLabel: 'carousel_scroll', eventAction: 'click' },
  listView: { eventName: INTERACTION, eventLabel: 'view_type_list', eventAction: 'clickthrough' },
  card: {
    eventName: 'Map Search Results Listing Clickthrough',
    eventLabel: 'mini_listing_card',
    eventAction: 'listing_clickthrough',
  },
} as const;

export function trackMapEvent(
  event: keyof typeof EVENTS,
  search: Taxonomy,
  listings?: readonly ListingItem[],
): void {
  trackEvent({
    ...EVENTS[event],
    taxonomy: withMapActivity(search),
    ecommerce: listings?.map(({ listingId, pricing }) => ({ listingId, price: pricing.value })),
  });
}
