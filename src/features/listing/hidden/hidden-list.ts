import { shareAnswer } from '@/features/listing/shared-answer';
import { ALL_HIDDEN_LISTING_IDS as query, type AllHiddenListingIdsQuery } from '@/graphql';
import { client } from '@/services/network';

const readIds = (answer: AllHiddenListingIdsQuery | null): ReadonlySet<string> => {
  const list = answer?.allHiddenListingIds;
  return new Set(list?.__typename === 'AllHiddenListingIdsSuccess' ? list.hiddenListingIds : []);
};

/** What the server last listed, with what it has stored since. */
export const hiddenIds = shareAnswer(query, readIds);

/** Brings the cached list up to what the server has just agreed to. The newest goes to the front. */
export function noteStored(listingId: string, isHidden: boolean): void {
  const others = [...readIds(client.readQuery({ query }))].filter((id) => id !== listingId);
  const hiddenListingIds = isHidden ? [listingId, ...others] : others;
  const allHiddenListingIds = { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds } as const;
  client.writeQuery({ query, data: { allHiddenListingIds } });
}
