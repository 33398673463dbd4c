import type { RoomCounts } from '../attributes/room-dropdowns';
import type { YesNo } from '../components/yes-no-toggle';
import type { PropertyType } from './property-types';

/** Any answer may be without a value: only the room counts come back from the device. */
export type ChangeEstimateFormValues = Partial<
  RoomCounts & {
    propertyType: PropertyType;
    propertySubtype: string;
    hasAgentValuation: YesNo;
    /** Whole pounds. */
    agentValuationAmount: number;
    /** UPRNs, in the order in which they were chosen. */
    selectedSimilarPropertyIds: string[];
    dismissedSimilarPropertyIds: string[];
  }
>;

export const getFlowId = (uprn: string) => `change-estimate:${uprn}`;

export const CHANGE_ESTIMATE_STEPS = {
  PROPERTY_TYPE: 'property-type',
  PROPERTY_SUBTYPE: 'property-subtype',
  PROPERTY_ATTRIBUTES: 'property-attributes',
  AGENT_VALUATION: 'agent-valuation',
  AGENT_VALUATION_AMOUNT: 'agent-valuation-amount',
  SIMILAR_PROPERTIES_SELECTION: 'similar-properties-selection',
  SIMILAR_PROPERTIES_REVIEW: 'similar-properties-review',
} as const;

export const STEP_PROGRESS = {
  [CHANGE_ESTIMATE_STEPS.PROPERTY_TYPE]: 15,
  [CHANGE_ESTIMATE_STEPS.PROPERTY_SUBTYPE]: 30,
  [CHANGE_ESTIMATE_STEPS.PROPERTY_ATTRIBUTES]: 45,
  [CHANGE_ESTIMATE_STEPS.AGENT_VALUATION]: 55,
  [CHANGE_ESTIMATE_STEPS.AGENT_VALUATION_AMOUNT]: 65,
  [CHANGE_ESTIMATE_STEPS.SIMILAR_PROPERTIES_SELECTION]: 80,
  [CHANGE_ESTIMATE_STEPS.SIMILAR_PROPERTIES_REVIEW]: 90,
};

export const REQUIRED_SELECTIONS = 3;
