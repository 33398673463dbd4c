import type { IdealFeature } from '@/navigation';
import { trackEvent, type TaxonomyOf } from '@/services/analytics';

import { getFeatureMethods } from './selection';

type Fields = TaxonomyOf<'Module Interaction'>;

function trackPress(eventLabel: string, taxonomy?: Fields) {
  trackEvent({
    eventName: 'Module Interaction',
    eventCategory: 'semantic_search',
    eventAction: 'click',
    eventLabel,
    taxonomy,
  });
}

const describe = (source: string, features: readonly IdealFeature[]): Fields => ({
  search_source: source,
  finding_method: 'semantic_search',
  feature: getFeatureMethods(features),
});

export const trackAddLater = () => trackPress('add_later');

export const trackSeeHomesCta = (features: readonly IdealFeature[]) =>
  trackPress('see_homes_cta', describe('semantic_search', features));

export const trackClear = () => trackPress('clear');

export const trackApplyCta = (features: readonly IdealFeature[]) =>
  trackPress('apply_cta', describe('search_results', features));
