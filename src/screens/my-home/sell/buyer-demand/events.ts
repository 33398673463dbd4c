import type { AnalyticsEvent } from '@/services/analytics';

import { BANDS, type BandKey } from '../../price-bands';
import type { DemandFigures } from './demand-figures';

type DemandEvent = AnalyticsEvent<'Buyer Demand Tool'>;

function toEvent(eventLabel: string, eventAction = 'click'): DemandEvent {
  return { eventName: 'Buyer Demand Tool', eventCategory: 'buyer_demand_tool', eventAction, eventLabel };
}

export const PROPERTY_ATTRIBUTES_MISSING_EVENT = toEvent('property_attributes_required', 'module_show');
export const VIEW_FULL_REPORT_EVENT = toEvent('view_full_report');
export const EDIT_ATTRIBUTES_EVENT = toEvent('edit_attributes');

export const makeTrackTabChangeEvent = (band: BandKey) => toEvent(BANDS[band].eventLabel);

type SearchData = Pick<
  DemandFigures,
  'past30DayImpressionsPerListings' | 'liveListingDetails' | 'priceRangeLabel' | 'isMissingBuyerDemandData'
>;

export function makeTrackSearchDataEvent(data: SearchData): DemandEvent {
  const flags = [
    data.past30DayImpressionsPerListings === 0 && 'search_data_no_impression',
    !data.liveListingDetails && 'search_data_no_live_listing',
    !data.priceRangeLabel && 'search_data_no_range',
    data.isMissingBuyerDemandData && 'search_data_no_demand',
  ];
  return toEvent(flags.filter(Boolean).join(' | ') || 'search_data_available');
}
