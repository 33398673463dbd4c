import type { AnalyticsEvent } from '@/services/analytics';

import { BANDS, type BandKey } from '../price-bands';
import type { Metric, Period } from './report';

export const REPORT_TAXONOMY = { screen: 'buyerDemand', site_section: 'my_home', activity: 'buyer_demand' };

function toEvent(eventLabel: string, eventAction = 'click'): AnalyticsEvent<'Module Interaction'> {
  return { eventName: 'Module Interaction', eventCategory: 'buyer_demand_tool', eventAction, eventLabel };
}

export const TRACK_VIEW_PAGE_EVENT: AnalyticsEvent<'Viewed Page'> = {
  eventName: 'Viewed Page',
  taxonomy: REPORT_TAXONOMY,
};
export const TRACK_GRAPH_DATA_POINT_EVENT = toEvent('graph_data_point');
export const TRACK_REQUEST_VALUATION_EVENT = toEvent('request_a_valuation');
export const TRACK_BACK_BUTTON_EVENT: AnalyticsEvent<'Buyer Demand Tool'> = {
  ...toEvent('back_button'),
  eventName: 'Buyer Demand Tool',
};

export const makeTrackTabChangeEvent = (band: BandKey) => toEvent(BANDS[band].eventLabel, 'price_band_click');
export const makeTrackTimeFilterEvent = (period: Period) => toEvent(`time_filter_${period}`);
export const makeTrackMetricChangeEvent = (metric: Metric) => toEvent(`metric_${metric}`);
