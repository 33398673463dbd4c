import {
  EstimatePreferenceType,
  PERSONALISED_ESTIMATE_QUERY,
  SAVE_ESTIMATE_PREFERENCE_MUTATION,
} from '@/graphql';
import { change } from '@/services/network';

import { trackUpdateAgentPreferenceSuccess } from '../change-estimate/events';

/** Rejects unless the server has stored it. */
export async function savePreference(uprn: string, estimatePreferenceType: EstimatePreferenceType) {
  await change(
    { query: PERSONALISED_ESTIMATE_QUERY, variables: { uprn } },
    ({ send }) => send(SAVE_ESTIMATE_PREFERENCE_MUTATION, { uprn, estimatePreferenceType }),
    ({ property }) => property?.estimatePreference?.estimatePreferenceType === estimatePreferenceType,
  );
  if (estimatePreferenceType === EstimatePreferenceType.Agent) trackUpdateAgentPreferenceSuccess();
}
