type CachedFavourites = { listings?: readonly string[] };

/** Leaves the field alone when nobody has read the favourites yet: the first read brings the server's list. */
function editListings(edit: (listingIds: readonly string[]) => string[]) {
  return (cached: object): object => {
    const { listings }: CachedFavourites = cached;
    return listings ? { ...cached, listings: edit(listings) } : cached;
  };
}

export function addListingIdToCachedFavourites(listingId: string) {
  return editListings((ids) => [listingId, ...ids.filter((id) => id !== listingId)]);
}

export function removeListingIdfromCachedFavourites(listingId: string) {
  return editListings((ids) => ids.filter((id) => id !== listingId));
}
