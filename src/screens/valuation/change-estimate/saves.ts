import {
  PERSONALISED_ESTIMATE_QUERY,
  SAVE_AGENT_VALUATION_ESTIMATE_MUTATION,
  SAVE_SIMILAR_UPRNS_MUTATION,
} from '@/graphql';
import { client } from '@/services/network';
import { logger } from '@/utils/logger';

import { toRoomNumbers } from '../attributes/room-dropdowns';
import { getErrorMessage, outdatingBuyerDemand, saveAttributes } from '../requests';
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
import { similarHomesQuery } from './use-similar-homes';

// Each of these reports its own failure, never rejects, and answers whether the server has stored it.

/** This flow does not ask for reasons, but the server expects them. */
const FIXED_ANSWERS = {
  reason: 'want_accurate_details',
  reasonUpdatingNow: 'details_always_been_wrong',
  sellIntent: 'sell_intent_yes',
};

export async function saveRooms(uprn: string, values: ChangeEstimateFormValues): Promise<boolean> {
  const { propertyType, propertySubtype, bedrooms, bathrooms, livingRooms } = values;
  const propertyTypeString = getFormattedPropertyType(propertyType, propertySubtype);
  trackPropertyAttributesConfirmed(values);

  if (!propertyTypeString || !bedrooms || !bathrooms || !livingRooms) {
    logger.error('Incomplete formData for createUserSubmittedAttributes mutation');
    trackSaveAttributesError('Incomplete form data');
    return false;
  }

  const input = { ...toRoomNumbers(values), propertyType: propertyTypeString, ...FIXED_ANSWERS, uprn };
  logger.info('Calling createUserSubmittedAttributes mutation', {
    input,
    formValues: { propertyType, propertySubtype },
  });
  try {
    await saveAttributes(input, [similarHomesQuery(uprn)]);
    trackSaveAttributesSuccess();
    return true;
  } catch (error) {
    logger.error('Unhandled error in createUserSubmittedAttributes mutation', {
      error: getErrorMessage(error),
      stack: error instanceof Error ? error.stack : undefined,
      formValues: { propertyType, propertySubtype, bedrooms, bathrooms, livingRooms },
      propertyTypeString,
      fullError: JSON.stringify(error, null, 2),
    });
    trackSaveAttributesError(getErrorMessage(error));
    return false;
  }
}

export async function saveAgentValuation(uprn: string, agentValuationAmount: number): Promise<boolean> {
  const input = { uprn, agentValuationAmount };
  trackSubmitAgentValuation();
  try {
    const { data } = await client.mutate({
      mutation: SAVE_AGENT_VALUATION_ESTIMATE_MUTATION,
      variables: { input },
    });
    if (data?.saveAgentValuationEstimate?.success) {
      trackSaveAgentValuationSuccess();
      return true;
    }
    logger.error('saveAgentValuationEstimate mutation failed', input);
    trackSaveAgentValuationError('Mutation returned success: false');
  } catch (error) {
    logger.error('Error saving agent valuation or preference', { error: getErrorMessage(error), ...input });
    trackSaveAgentValuationError(getErrorMessage(error));
  }
  return false;
}

export async function saveSimilarHomes(uprn: string, similarUprns: string[]): Promise<boolean> {
  const input = { uprn, similarUprns };
  trackSimilarPropertiesSubmitted(similarUprns.length);
  try {
    const { data } = await client.mutate({
      mutation: SAVE_SIMILAR_UPRNS_MUTATION,
      variables: { input },
      // An owner who prefers the personalised estimate already has no preference to save afterwards.
      ...outdatingBuyerDemand(uprn, [{ query: PERSONALISED_ESTIMATE_QUERY, variables: { uprn } }]),
    });
    if (data?.saveSimilarUprns?.success) return true;
    logger.error('saveSimilarUprns mutation failed', input);
  } catch (error) {
    logger.error('Unhandled error in saveSimilarUprns mutation', { error: getErrorMessage(error), ...input });
  }
  return false;
}
