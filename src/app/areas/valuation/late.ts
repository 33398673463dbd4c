import { AgentValuationFormScreen } from '@/screens/valuation/agent-form';
import { ChangeEstimateQuestionsScreen } from '@/screens/valuation/change-estimate';
import { EditAttributesScreenJourney } from '@/screens/valuation/edit-attributes';
import { EstimatePreferenceScreen } from '@/screens/valuation/estimate-preference';
import { ValuationPropertySelectScreen } from '@/screens/valuation/property-select';

export const VALUATION_LATE = {
  EstimatePreferenceScreen: () => EstimatePreferenceScreen,
  ChangeEstimateQuestionsScreen: () => ChangeEstimateQuestionsScreen,
  EditAttributesScreenJourney: () => EditAttributesScreenJourney,
  ValuationPropertySelectScreen: () => ValuationPropertySelectScreen,
  AgentValuationFormScreen: () => AgentValuationFormScreen,
};
