export { AgentValuationFormScreen } from '@/screens/valuation/agent-form';
export { ChangeEstimateQuestionsScreen } from '@/screens/valuation/change-estimate';
export { EditAttributesScreenJourney } from '@/screens/valuation/edit-attributes';
export { EstimatePreferenceScreen } from '@/screens/valuation/estimate-preference';
export { ValuationPropertySelectScreen } from '@/screens/valuation/property-select';
