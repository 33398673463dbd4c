import type { EstimatePreferenceType } from '@/graphql';
import { trackEvent, type TaxonomyOf } from '@/services/analytics';

import { EVENT_CATEGORY } from '../change-estimate/events';
import { toOfferedType } from './estimates';

const toLabel = (type: EstimatePreferenceType) => `estimate_preference_${toOfferedType(type)}`;

type Fields = TaxonomyOf<'Module Interaction'>;

function track(uprn: string, eventAction: string, eventLabel: string, fields: Fields) {
  trackEvent({
    eventName: 'Module Interaction',
    eventAction,
    eventCategory: EVENT_CATEGORY,
    eventLabel,
    uprn,
    taxonomy: { section: 'my-home', screen: 'estimatePreference', ...fields },
  });
}

export const SHOWN_EVENT = {
  eventName: 'Module Shown' as const,
  eventAction: 'module_shown',
  eventCategory: EVENT_CATEGORY,
  eventLabel: 'estimate_preference',
  taxonomy: { section: 'my_home', screen: 'change_estimate_estimate_preference', activity: 'step_shown' },
};

export const trackSelected = (uprn: string, type: EstimatePreferenceType) =>
  track(uprn, 'select', toLabel(type), {
    activity: 'estimate_preference_selection',
    estimatePreferenceType: type,
  });

export const trackSubmitted = (uprn: string, type: EstimatePreferenceType, preferenceChanged: boolean) =>
  track(uprn, 'submit', toLabel(type), {
    activity: 'estimate_preference_submit',
    preferenceChanged,
    estimatePreferenceType: type,
  });

export const trackRecalculate = (uprn: string) =>
  track(uprn, 'click', 'recalculate_personalised_estimate', { activity: 'recalculate_estimate' });
