import {
  BUYER_DEMAND_DATA_QUERY,
  EstimatePreferenceType,
  MY_HOME_PROPERTY_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
  SAVE_ESTIMATE_PREFERENCE_MUTATION,
} from '@/graphql';
import { send } from '@/services/network';

import { trackUpdateAgentPreferenceSuccess } from '../change-estimate/events';

type Change = { from: EstimatePreferenceType | null | undefined; to: EstimatePreferenceType };

/** Rejects unless the server has stored it. */
export async function savePreference(uprn: string, { from, to }: Change): Promise<void> {
  const { Agent, Personalised } = EstimatePreferenceType;
  const usePersonalisedEstimate = to === Personalised;
  // Whatever shows the demand asks by itself once it lies around another estimate.
  const staysAround = usePersonalisedEstimate === (from === Personalised);
  const demand = { query: BUYER_DEMAND_DATA_QUERY, variables: { uprn, usePersonalisedEstimate } };

  await send(
    SAVE_ESTIMATE_PREFERENCE_MUTATION,
    { uprn, estimatePreferenceType: to },
    {
      refetchQueries: () => [
        { query: PERSONALISED_ESTIMATE_QUERY, variables: { uprn } },
        { query: MY_HOME_PROPERTY_QUERY, variables: { uprn } },
        ...(staysAround ? [demand] : []),
      ],
    },
  );
  if (to === Agent) trackUpdateAgentPreferenceSuccess();
}
