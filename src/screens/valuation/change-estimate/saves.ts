import {
  HOME_ESTIMATES_QUERY,
  SAVE_AGENT_VALUATION_ESTIMATE_MUTATION,
  SAVE_SIMILAR_UPRNS_MUTATION,
} from '@/graphql';
import { change, RefusedError } from '@/services/network';

import { toRoomChanges, type RoomCounts } from '../attributes/room-dropdowns';
import { getErrorMessage, saveAttributes } from '../requests';
import {
  trackPropertyAttributesConfirmed,
  trackSaveAgentValuationError,
  trackSaveAgentValuationSuccess,
  trackSaveAttributesError,
  trackSaveAttributesSuccess,
  trackSimilarPropertiesSubmitted,
  trackSubmitAgentValuation,
} from './events';
import type { ChangeEstimateFormValues } from './flow';
import { getFormattedPropertyType } from './property-types';

// Each of these rejects unless the server has stored it.

const estimatesOf = (uprn: string) => ({ query: HOME_ESTIMATES_QUERY, variables: { uprn } });

/** This flow does not ask for reasons, but the server expects them. */
const FIXED_ANSWERS = {
  reason: 'want_accurate_details',
  reasonUpdatingNow: 'details_always_been_wrong',
  sellIntent: 'sell_intent_yes',
};

/** `shown` are the counts that the owner has confirmed; `values` holds those that they have changed. */
export async function saveRooms(
  uprn: string,
  values: ChangeEstimateFormValues,
  shown: RoomCounts,
): Promise<void> {
  const propertyType = getFormattedPropertyType(values.propertyType, values.propertySubtype);
  trackPropertyAttributesConfirmed(shown);

  try {
    if (!propertyType) throw new Error('Incomplete form data');
    const changes = { ...toRoomChanges(values), propertyType };
    await saveAttributes(uprn, changes, FIXED_ANSWERS);
  } catch (error) {
    trackSaveAttributesError(getErrorMessage(error));
    throw error;
  }
  trackSaveAttributesSuccess();
}

export async function saveAgentValuation(uprn: string, agentValuationAmount: number): Promise<void> {
  trackSubmitAgentValuation();
  try {
    await change(
      estimatesOf(uprn),
      ({ send }) => send(SAVE_AGENT_VALUATION_ESTIMATE_MUTATION, { input: { uprn, agentValuationAmount } }),
      ({ property }) => property?.latestAgentValuationEstimate?.agentValuationAmount === agentValuationAmount,
    );
  } catch (error) {
    const isRefused = error instanceof RefusedError;
    trackSaveAgentValuationError(isRefused ? 'Mutation returned success: false' : getErrorMessage(error));
    throw error;
  }
  trackSaveAgentValuationSuccess();
}

export async function saveSimilarHomes(uprn: string, similarUprns: string[]): Promise<void> {
  trackSimilarPropertiesSubmitted(similarUprns.length);
  await change(estimatesOf(uprn), ({ send }) =>
    send(SAVE_SIMILAR_UPRNS_MUTATION, { input: { uprn, similarUprns } }),
  );
}
