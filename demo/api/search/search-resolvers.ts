import { findListing, isAdvertised } from '../../world/listings';
import { apiError, sandboxState, type Context, type Resolvers } from '../context';
import { presentCard } from '../listings';
import { IDEAL_FEATURES } from './ideal-features';
import { presentSearch } from './present-search';
import { recommendTo } from './recommendations';
import { runSearch, type Search } from './run-search';
import { smartTagsFor } from './smart-tags';

interface SearchInput {
  path: string;
  preferences?: { locationSearch?: boolean | null } | null;
}

const mishapsIn = sandboxState(() => ({ hasSecondPageFailed: false }));

/** Two places show how the app copes: every search of Tyneham fails, and Abingdon's second page does once. */
function stageMishap({ area, page }: Search, { sandbox }: Context): void {
  const mishaps = mishapsIn(sandbox);
  const failsOnce = area.identifier === 'abingdon' && page === 2 && !mishaps.hasSecondPageFailed;
  if (failsOnce) mishaps.hasSecondPageFailed = true;
  if (failsOnce || area.identifier === 'tyneham') {
    throw apiError('INTERNAL_SERVER_ERROR', 'The search could not be completed.');
  }
}

export const searchResolvers: Resolvers = {
  Query: {
    searchListings(_, { input }: { input: SearchInput }, context) {
      const search = runSearch(input.path, { isTyped: input.preferences?.locationSearch === true });
      stageMishap(search, context);
      return presentSearch(search, context.origin);
    },

    searchListingsByIds: (_, { input }: { input: { listingIds: number[] } }, { origin }) =>
      input.listingIds
        .flatMap((id) => findListing(id) ?? [])
        .filter(isAdvertised)
        .map((listing) => presentCard(listing, origin)),

    recommendedListings: (_, __, { account, origin }) =>
      account ? recommendTo(account).map((listing) => presentCard(listing, origin)) : [],

    idealFeatures: () => IDEAL_FEATURES,

    supportedSmartTags: (_, { input }: { input: { section: string } }) =>
      smartTagsFor(input.section === 'to-rent' ? 'to-rent' : 'for-sale'),
  },
};
