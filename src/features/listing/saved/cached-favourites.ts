type CachedFavourites = { listings?: readonly string[] | null };

/** Someone who has saved nothing yet may have no record of favourites, or one without a list. */
function editListings(edit: (listingIds: readonly string[]) => string[]) {
  return (cached: object | null): object => {
    const { listings }: CachedFavourites = cached ?? { listings: null };
    // A list that has failed is missing here. One of this home alone would pass for the whole.
    if (cached && listings === undefined) return cached;
    return { __typename: 'Favourites', listings: edit(listings ?? []) };
  };
}

export function addListingIdToCachedFavourites(listingId: string) {
  return editListings((ids) => [listingId, ...ids.filter((id) => id !== listingId)]);
}

export function removeListingIdfromCachedFavourites(listingId: string) {
  return editListings((ids) => ids.filter((id) => id !== listingId));
}
