import { ERROR_MESSAGE } from '@/config';
import { notify } from '@/design-system/toast';
import { aboutListing, type ListingItem } from '@/features/listing/model';
import { GET_LISTINGS_DETAILS_QUERY, PublicationStatus } from '@/graphql';
import { openAbove, SCREEN, useAppNavigation } from '@/navigation';
import type { Taxonomy } from '@/services/analytics';
import { client, isFailure } from '@/services/network';
import { logger } from '@/utils/logger';

import { toContactAgentParams } from './contact-agent-params';
import type { IsWanted } from './start-lead';

/** Never rejects: a failure is reported here. */
async function fetchListing(listingId: string) {
  try {
    const { data } = await client.query({
      query: GET_LISTINGS_DETAILS_QUERY,
      variables: aboutListing(listingId),
    });
    const answer = data?.listingDetails;
    if (answer?.__typename === 'ListingResultError' && answer.message) {
      logger.error(answer.message, {
        operation: 'getListingDetails',
        listingId,
        errorCode: answer.errorCode,
      });
    }
    return answer;
  } catch (error) {
    logger.captureException(error);
    return undefined;
  }
}

/** Opens the contact form from a card, which knows too little of its listing and has to ask first. */
export function useEmailAgent({ showsFailure = true } = {}) {
  const navigation = useAppNavigation();

  return async function emailAgent(
    card: ListingItem,
    isWanted: IsWanted,
    taxonomy?: Omit<Taxonomy, 'groupId'>,
  ): Promise<void> {
    const listing = await fetchListing(card.listingId);
    // A user who has gone elsewhere meanwhile is shown neither the form nor a failure.
    if (!isWanted()) return;
    if (listing?.__typename !== 'ListingData' || listing.publicationStatus === PublicationStatus.Expired) {
      const isWithdrawn = listing && !isFailure(listing);
      const heading = isWithdrawn ? 'Listing unavailable' : ERROR_MESSAGE.SOMETHING_WENT_WRONG;
      if (showsFailure) notify({ type: 'error', heading });
      return;
    }

    const params = toContactAgentParams(listing);
    openAbove(navigation, SCREEN.CONTACT_AGENT, {
      ...params,
      analyticsTaxonomy: { ...params.analyticsTaxonomy, ...taxonomy },
      agent: card.agent.branchName,
      branchId: Number.parseInt(card.agent.branchId, 10) || undefined,
      featuredType: card.featuredType,
      semanticScore: card.semanticKeywordsMatch?.score,
    });
  };
}
