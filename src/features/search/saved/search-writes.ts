import { notifyFailure } from '@/design-system/toast';
import { trackEvent, type AnalyticsEvent } from '@/services/analytics';
import { logger } from '@/utils/logger';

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

export function reportFailedWrite(error: unknown, context: Record<string, unknown>): false {
  logger.error(error instanceof Error ? error.message : String(error), context);
  notifyFailure();
  return false;
}
