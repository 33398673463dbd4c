import {
  HiddenListingReason,
  HIDE_LISTING,
  UNHIDE_LISTING,
  type HiddenListingErrorCode,
  type HideListingMutation,
} from '@/graphql';
import { client } from '@/services/network';

class MutationUnionError extends Error {
  override name = 'MutationUnionError';

  constructor(readonly errorCode: HiddenListingErrorCode) {
    super(`Mutation returned error: ${errorCode}`);
  }
}

function isValidHiddenListingReason(reason: unknown): reason is HiddenListingReason {
  return Object.values<unknown>(HiddenListingReason).includes(reason);
}

function validateHideMutationResult(result: HideListingMutation['hideListing'] | undefined): void {
  if (result?.__typename === 'HiddenListingError') throw new MutationUnionError(result.errorCode);
}

/** Rejects unless the server has stored it. A reason that the server does not know is left out. */
export async function sendHide(listingId: string, reason?: unknown): Promise<void> {
  const input = { listingId, ...(isValidHiddenListingReason(reason) && { reason }) };
  const { data } = await client.mutate({
    mutation: HIDE_LISTING,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  validateHideMutationResult(data?.hideListing);
}

export async function sendUnhide(listingId: string): Promise<void> {
  const { data } = await client.mutate({
    mutation: UNHIDE_LISTING,
    variables: { listingId },
    fetchPolicy: 'no-cache',
  });
  validateHideMutationResult(data?.unhideListing);
}
