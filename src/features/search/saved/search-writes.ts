import { trackEvent, type AnalyticsEvent } from '@/services/analytics';

type SearchWrite =
  | 'Save Search'
  | 'Unsave Search'
  | 'Enable Push'
  | 'Disable Push'
  | `${'Create' | 'Alter'} ${'Email' | 'Push'} Alert`;

/** Reports count these under the results list, wherever the change was made. */
export function trackSearchWrite({ taxonomy, ...event }: AnalyticsEvent<SearchWrite>): void {
  trackEvent({
    ...event,
    taxonomy: { ...taxonomy, activity: 'listing_search_results', screen: 'searchResults', viewType: 'List' },
  });
}
