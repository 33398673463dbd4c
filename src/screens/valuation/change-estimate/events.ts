import { trackEvent, type TaxonomyOf } from '@/services/analytics';

import { toRoomNumbers, type RoomCounts } from '../attributes/room-dropdowns';
import type { YesNo } from '../components/yes-no-toggle';
import { CHANGE_ESTIMATE_STEPS as STEPS } from './flow';

export const EVENT_CATEGORY = 'change-estimate';

const BASE_TAXONOMY = (step: string) => ({
  section: 'my_home',
  screen: `change_estimate_${step}`,
  eventCategory: EVENT_CATEGORY,
});

/** The activity is the label, unless `fields` names another. */
function track(
  step: string,
  eventAction: 'click' | 'success' | 'error',
  eventLabel: string,
  fields?: TaxonomyOf<'Module Interaction'>,
) {
  trackEvent({
    eventName: 'Module Interaction',
    eventAction,
    eventLabel,
    eventCategory: EVENT_CATEGORY,
    taxonomy: { ...BASE_TAXONOMY(step), activity: eventLabel, ...fields },
  });
}

export const toStepShown = (step: string) => ({
  eventName: 'Module Shown' as const,
  eventAction: 'module_shown',
  eventLabel: step,
  eventCategory: EVENT_CATEGORY,
  taxonomy: { ...BASE_TAXONOMY(step), activity: 'step_shown' },
});

export const trackPropertyTypeSelected = (propertyType: string) =>
  track(STEPS.PROPERTY_TYPE, 'click', `property_type_${propertyType}`, {
    activity: 'property_type_selected',
    propertyType,
  });

export const trackPropertySubtypeSelected = (propertyType: string, propertySubtype: string) =>
  track(STEPS.PROPERTY_SUBTYPE, 'click', `property_subtype_${propertySubtype}`, {
    activity: 'property_subtype_selected',
    propertyType,
    propertySubtype,
  });

export const trackPropertyAttributesConfirmed = (counts: Partial<RoomCounts>) =>
  track(STEPS.PROPERTY_ATTRIBUTES, 'click', 'property_attributes_confirmed', toRoomNumbers(counts));

export const trackSaveAttributesSuccess = () =>
  track(STEPS.PROPERTY_ATTRIBUTES, 'success', 'save_user_submitted_attributes_success');

export const trackSaveAttributesError = (errorMessage: string) =>
  track(STEPS.PROPERTY_ATTRIBUTES, 'error', 'save_user_submitted_attributes_error', { errorMessage });

export const trackAgentValuationSelection = (answer: YesNo) =>
  track(STEPS.AGENT_VALUATION, 'click', `has_agent_valuation_${answer}`);

export const trackSubmitAgentValuation = () =>
  track(STEPS.AGENT_VALUATION_AMOUNT, 'click', 'submit_agent_valuation_estimate');

export const trackSaveAgentValuationSuccess = () =>
  track(STEPS.AGENT_VALUATION_AMOUNT, 'success', 'save_agent_valuation_estimate_success');

export const trackSaveAgentValuationError = (errorMessage: string) =>
  track(STEPS.AGENT_VALUATION_AMOUNT, 'error', 'save_agent_valuation_estimate_error', { errorMessage });

export const trackUpdateAgentPreferenceSuccess = () =>
  track(STEPS.AGENT_VALUATION_AMOUNT, 'success', 'update_agent_preference_success');

export const trackSimilarPropertySelected = (propertyId: string, position: number, totalSelected: number) =>
  track(STEPS.SIMILAR_PROPERTIES_SELECTION, 'click', 'property_like_mine', {
    propertyId,
    position,
    totalSelected,
  });

export const trackSimilarPropertyRejected = (propertyId: string, position: number) =>
  track(STEPS.SIMILAR_PROPERTIES_SELECTION, 'click', 'property_not_like_mine', { propertyId, position });

export const trackSimilarPropertiesSubmitted = (selectedCount: number) =>
  track(STEPS.SIMILAR_PROPERTIES_REVIEW, 'click', 'confirm_similar_properties', { selectedCount });

export const trackAddProperty = () => track(STEPS.SIMILAR_PROPERTIES_REVIEW, 'click', 'add_property');

export const trackRemoveProperty = (propertyId: string) =>
  track(STEPS.SIMILAR_PROPERTIES_REVIEW, 'click', 'remove_property', { propertyId });
