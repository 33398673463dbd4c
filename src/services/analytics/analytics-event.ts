/** The event's own fields; keys may be written in camel or snake case. */
export type Taxonomy = Record<string, unknown>;

export type EcommerceRecord = {
  listingId?: string | number | null;
  uprn?: string | null;
  price?: string | number | null;
  /** The position in its list, counted from 0. */
  index?: number | null;
};

export type AnalyticsEvent = {
  eventName: string;
  eventAction?: string;
  eventCategory?: string;
  eventLabel?: string;
  taxonomy?: Taxonomy;
  /** Adds this property's fields to the taxonomy, if the event has one. */
  uprn?: string | null;
  /** Of a list only the first record is sent. */
  ecommerce?: EcommerceRecord | readonly EcommerceRecord[];
  sendToRudderStackOnly?: boolean;
};

export const ANALYTICS_EVENT = {
  areaPerformance: 'Click Area Performance',
  localMarketActivity: 'Click Local Market Activity',
  moduleShown: 'Module Shown',
  saveSearchClick: 'Click Save Search',
  shareSearchClick: 'Click Share Search',
  newsfeedNoData: 'Newsfeed No Data',
  viewedPageCaps: 'Viewed Page',
} as const;

export const ANALYTICS_SCREEN = {
  searchLanding: 'searchLanding',
  searchResultsMapView: 'searchResultsMapView',
} as const;

export function getSemanticScoreContextDim(score: number | string | null | undefined): string | undefined {
  return score == null ? undefined : `semantic_score:${score}`;
}
