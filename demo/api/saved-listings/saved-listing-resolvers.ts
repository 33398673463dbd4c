import type { Account } from '../../world/accounts';
import { findListing, type Listing, type Section } from '../../world/listings';
import { requireAccount, type Input, type Resolvers } from '../context';
import { lifeCycleStatus, publicationStatus, sectionOf } from '../listings';

const UNAUTHORIZED = { __typename: 'HiddenListingError', errorCode: 'UNAUTHORIZED' };

/** Newest first. */
function favouritesOf(account: Account | null) {
  return [...(account?.favourites ?? [])]
    .flatMap(([id, savedAt]) => {
      const listing = findListing(id);
      return listing ? { listing, savedAt } : [];
    })
    .sort((a, b) => b.savedAt.getTime() - a.savedAt.getTime());
}

/** A user's taste is the average of the homes they have saved. */
function tasteFor(section: Section, favourites: Listing[]) {
  const listings = favourites.filter((listing) => listing.section === section);
  if (listings.length === 0) return null;
  const average = (key: 'bedrooms' | 'bathrooms' | 'price') =>
    listings.reduce((sum, listing) => sum + listing[key], 0) / listings.length;
  const bedroom = average('bedrooms');
  const bathroom = average('bathrooms');
  const price = average('price');
  return { bedroom, bathroom, price, preferenceVector: [bedroom, bathroom, price] };
}

export const savedListingResolvers: Resolvers = {
  Query: {
    favourites: (_, __, { account }) => ({
      listings: favouritesOf(account).map(({ listing }) => listing.id),
    }),

    savedListingSummaries(_, __, { account }) {
      if (!account)
        return { __typename: 'SavedListingSummariesFail', errorCode: 'FAILED_FETCHING_SAVED_LISTINGS' };
      return {
        __typename: 'SavedListingSummariesSuccess',
        savedListingSummaries: favouritesOf(account).map(({ listing, savedAt }) => ({
          listingId: listing.id,
          category: 'residential',
          section: sectionOf(listing),
          lifeCycleStatus: lifeCycleStatus(listing),
          publicationStatus: publicationStatus(listing),
          savedDate: savedAt.toISOString(),
        })),
      };
    },

    allHiddenListingIds(_, __, { account }) {
      if (!account) return UNAUTHORIZED;
      return { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds: [...account.hiddenListingIds] };
    },

    userSortPreferencesV2(_, __, { account }) {
      const favourites = favouritesOf(account);
      const listings = favourites.map(({ listing }) => listing);
      const lastUpdated = favourites[0]?.savedAt.toISOString();
      return (
        account && { lastUpdated, sale: tasteFor('for-sale', listings), rent: tasteFor('to-rent', listings) }
      );
    },
  },

  Mutation: {
    saveFavouriteListing(_, { id }: { id: string }, context) {
      const { favourites } = requireAccount(context);
      if (!findListing(id)) return false;
      if (!favourites.has(id)) favourites.set(id, new Date());
      return true;
    },

    // True also when it was not saved: a repeated request has reached its aim.
    deleteFavouriteListing(_, { id }: { id: string }, context) {
      requireAccount(context).favourites.delete(id);
      return true;
    },

    hideListing(_, { input: { listingId } }: Input<{ listingId: string }>, { account }) {
      if (!account) return UNAUTHORIZED;
      if (!findListing(listingId)) return { __typename: 'HiddenListingError', errorCode: 'INTERNAL_ERROR' };
      account.hiddenListingIds.add(listingId);
      return { __typename: 'HideListingSuccess', listingId };
    },

    unhideListing(_, { listingId }: { listingId: string }, { account }) {
      if (!account) return UNAUTHORIZED;
      account.hiddenListingIds.delete(listingId);
      return { __typename: 'HideListingSuccess', listingId };
    },
  },
};
