import { shareAnswer } from '@/features/listing/shared-answer';
import { ALL_HIDDEN_LISTING_IDS as query, type AllHiddenListingIdsQuery } from '@/graphql';
import { client, onSessionChange } from '@/services/network';

/** What was hidden while the server's list could not be had. In the cache it would pass for the whole list. */
const unlisted = new Set<string>();
onSessionChange(() => unlisted.clear());

const readIds = (answer: AllHiddenListingIdsQuery | null): ReadonlySet<string> => {
  const list = answer?.allHiddenListingIds;
  return list?.__typename === 'AllHiddenListingIdsSuccess' ? new Set(list.hiddenListingIds) : unlisted;
};

/** What the server last listed, with what it has stored since. */
export const hiddenIds = shareAnswer(query, readIds);

/** Brings the list up to what the server has just agreed to. The newest goes to the front. */
export function noteStored(listingId: string, isHidden: boolean): void {
  const ids = readIds(client.readQuery({ query }));
  if (ids === unlisted) {
    if (isHidden) unlisted.add(listingId);
    else unlisted.delete(listingId);
    return;
  }
  const others = [...ids].filter((id) => id !== listingId);
  const hiddenListingIds = isHidden ? [listingId, ...others] : others;
  const allHiddenListingIds = { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds } as const;
  client.writeQuery({ query, data: { allHiddenListingIds } });
}
