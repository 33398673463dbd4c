import { findAgent } from '../../world/agents';
import type { Coordinates } from '../../world/geometry';
import { findListing, TOP_LEAD_IDS } from '../../world/listings';
import { chargersNear } from '../../world/surroundings';
import type { Resolvers } from '../context';
import { branchUri, logoUrl } from './addresses';
import { presentListing } from './present-listing';

interface Inclusion {
  include?: (string | null)[] | null;
}

const failure = (errorCode: string, message: string) => ({
  __typename: 'ListingResultError',
  errorCode,
  message,
});

function listingResult(id: number, { include }: Inclusion, origin: string) {
  const listing = findListing(id);
  if (!listing) return failure('NOT_FOUND', `There is no listing ${id}.`);
  if (listing.status === 'expired' && !include?.includes('EXPIRED'))
    return failure('EXPIRED', `Listing ${id} has expired.`);
  return presentListing(listing, origin);
}

export const listingResolvers: Resolvers = {
  Query: {
    listingDetails: (_, args: { id: number } & Inclusion, { origin }) => listingResult(args.id, args, origin),

    listing(_, args: { id: number } & Inclusion, { origin }) {
      const result = listingResult(args.id, args, origin);
      return 'errorCode' in result ? null : result;
    },

    listings: (_, args: { ids: number[] } & Inclusion, { origin }) => ({
      __typename: 'BaseListings',
      listings: args.ids.map((id) => listingResult(id, args, origin)),
    }),

    getSortedListings(_, { ids, from, size }: { ids: number[]; from: number; size: number }, { origin }) {
      if (from < 0 || size < 0) return failure('BAD_REQUEST', '"from" and "size" cannot be negative.');
      const listings = ids.slice(from, from + size).map((id) => listingResult(id, {}, origin));
      return { __typename: 'BaseListings', listings };
    },

    topLeadListingIds: (_, { listingIds }: { listingIds: number[] }) =>
      listingIds.filter((id) => TOP_LEAD_IDS.includes(id)),

    agentBranch(_, { id }: { id: number }, { origin }) {
      const agent = findAgent(id);
      return (
        agent && {
          branchDisplayName: agent.name,
          address: agent.address,
          postcode: agent.postcode,
          branchDetailsUri: branchUri(agent),
          logoUrl: logoUrl(origin, agent.logo),
        }
      );
    },

    agentAdditional(_, { id }: { id: number }) {
      const agent = findAgent(id);
      return agent && { memberships: agent.memberships.map((memberOf) => ({ memberOf })) };
    },

    eVChargingStations(_, { input }: { input: { coordinates: Coordinates } }) {
      const locations = chargersNear(input.coordinates).map(({ centre, miles, connectors, ...charger }) => ({
        ...charger,
        coordinates: centre,
        distance: miles,
        numberOfConnectors: connectors,
      }));
      return { nearestStationId: locations[0]?.id, locations };
    },
  },
};
