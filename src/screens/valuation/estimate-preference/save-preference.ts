import { notifyFailure } from '@/design-system/toast';
import {
  BUYER_DEMAND_DATA_QUERY,
  EstimatePreferenceType,
  MY_HOME_PROPERTY_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
  SAVE_ESTIMATE_PREFERENCE_MUTATION,
} from '@/graphql';
import { client } from '@/services/network';
import { logger } from '@/utils/logger';

import { trackUpdateAgentPreferenceSuccess } from '../change-estimate/events';
import { UNKNOWN_ERROR } from '../requests';

/** Answers whether the server has stored it, and tells the owner when it has not. */
export async function savePreference(uprn: string, selectedType: EstimatePreferenceType): Promise<boolean> {
  const usePersonalisedEstimate = selectedType === EstimatePreferenceType.Personalised;
  try {
    const { data } = await client.mutate({
      mutation: SAVE_ESTIMATE_PREFERENCE_MUTATION,
      variables: { uprn, estimatePreferenceType: selectedType },
      refetchQueries: [
        { query: PERSONALISED_ESTIMATE_QUERY, variables: { uprn } },
        { query: MY_HOME_PROPERTY_QUERY, variables: { uprn } },
        { query: BUYER_DEMAND_DATA_QUERY, variables: { uprn, usePersonalisedEstimate } },
      ],
    });
    if (!data?.saveEstimatePreference?.success) throw new Error(UNKNOWN_ERROR);
  } catch (error) {
    logger.error('Failed to save estimate preference', { error, uprn, selectedType, hasChanged: true });
    notifyFailure();
    return false;
  }
  if (selectedType === EstimatePreferenceType.Agent) trackUpdateAgentPreferenceSuccess();
  return true;
}
