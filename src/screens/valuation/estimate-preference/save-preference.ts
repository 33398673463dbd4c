import {
  BUYER_DEMAND_DATA_QUERY,
  EstimatePreferenceType,
  MY_HOME_PROPERTY_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
  SAVE_ESTIMATE_PREFERENCE_MUTATION,
} from '@/graphql';
import { send } from '@/services/network';

import { trackUpdateAgentPreferenceSuccess } from '../change-estimate/events';

/** Rejects unless the server has stored it. */
export async function savePreference(uprn: string, selectedType: EstimatePreferenceType): Promise<void> {
  const usePersonalisedEstimate = selectedType === EstimatePreferenceType.Personalised;
  await send(
    SAVE_ESTIMATE_PREFERENCE_MUTATION,
    { uprn, estimatePreferenceType: selectedType },
    {
      refetchQueries: [
        { query: PERSONALISED_ESTIMATE_QUERY, variables: { uprn } },
        { query: MY_HOME_PROPERTY_QUERY, variables: { uprn } },
        { query: BUYER_DEMAND_DATA_QUERY, variables: { uprn, usePersonalisedEstimate } },
      ],
    },
  );
  if (selectedType === EstimatePreferenceType.Agent) trackUpdateAgentPreferenceSuccess();
}
