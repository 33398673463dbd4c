import {
  EstimatePreferenceType,
  HOME_ESTIMATES_QUERY,
  SAVE_ESTIMATE_PREFERENCE_MUTATION,
  type HomeEstimatesFragment,
} from '@/graphql';
import { changeHome } from '@/services/property';

import { trackUpdateAgentPreferenceSuccess } from '../change-estimate/events';

/**
 * Rejects unless the server holds this choice. Whether it has to be sent is decided by what the server says now: another
 * one may be on its way, or have been made on another device.
 */
export async function savePreference(uprn: string, estimatePreferenceType: EstimatePreferenceType) {
  const isStored = ({ estimatePreference }: HomeEstimatesFragment) =>
    estimatePreference?.estimatePreferenceType === estimatePreferenceType;

  const held = await changeHome(
    HOME_ESTIMATES_QUERY,
    uprn,
    async (home, send) => {
      if (isStored(home)) return;
      await send(SAVE_ESTIMATE_PREFERENCE_MUTATION, { uprn, estimatePreferenceType });
    },
    isStored,
  );
  const hasSaved = !isStored(held);
  if (hasSaved && estimatePreferenceType === EstimatePreferenceType.Agent)
    trackUpdateAgentPreferenceSuccess();
}
