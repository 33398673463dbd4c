import type { PropertyMapRouteParams } from '@/navigation';
import { trackEventAsync } from '@/services/analytics';

export type MapTab = 'Map' | 'Street' | 'Satellite';

type MapEvent = Pick<PropertyMapRouteParams, 'listingId' | 'uprn'> & { tab: MapTab };

const EVENTS = {
  Map: { eventName: 'Click Map', listing: 'listingDetailsMapview', property: 'housePricesPDPMapview' },
  Street: {
    eventName: 'Click Map - Street',
    listing: 'listingDetailsStreetview',
    property: 'housePricesPDPStreetview',
  },
  Satellite: {
    eventName: 'Click Map - Satellite',
    listing: 'listingDetailsSatelliteview',
    property: 'housePricesPDPSatelliteview',
  },
} as const satisfies Record<MapTab, object>;

export function trackMapEvent({ event }: { event: MapEvent }): Promise<void> {
  const { eventName, listing, property } = EVENTS[event.tab];

  return trackEventAsync(
    'listingId' in event
      ? { eventName, taxonomy: { screen: listing, activity: 'listing_details' } }
      : { eventName, taxonomy: { screen: property, activity: 'property_details' }, uprn: event.uprn },
  );
}
