export const VALUATION_LATE = {
  EstimatePreferenceScreen: () =>
    (
      require('@/screens/valuation/estimate-preference') as typeof import('@/screens/valuation/estimate-preference')
    ).EstimatePreferenceScreen,
  ChangeEstimateQuestionsScreen: () =>
    (require('@/screens/valuation/change-estimate') as typeof import('@/screens/valuation/change-estimate'))
      .ChangeEstimateQuestionsScreen,
  EditAttributesScreenJourney: () =>
    (require('@/screens/valuation/edit-attributes') as typeof import('@/screens/valuation/edit-attributes'))
      .EditAttributesScreenJourney,
  ValuationPropertySelectScreen: () =>
    (require('@/screens/valuation/property-select') as typeof import('@/screens/valuation/property-select'))
      .ValuationPropertySelectScreen,
  AgentValuationFormScreen: () =>
    (require('@/screens/valuation/agent-form') as typeof import('@/screens/valuation/agent-form'))
      .AgentValuationFormScreen,
};
