import { findHome } from '../../world/sold-homes';
import type { Context, Resolvers } from '../context';
import { presentProperty } from '../properties';
import { daysToSellIn, marketActivityOf, type MarketSlice } from './market-activity';
import { findReportedArea } from './reported-area';
import { homesInArea, searchSoldHomes, type SoldHomesQuery } from './sold-homes-search';

interface SearchArguments {
  input: SoldHomesQuery;
  /** A cursor is the number of results up to and including its own. */
  after?: string | null;
  first?: number | null;
}

const DEFAULT_PAGE_SIZE = 25;

const refuse = (message: string) => ({ __typename: 'PropertiesSearchResponseError', errors: [{ message }] });

function search(_: unknown, { input, after, first }: SearchArguments, context: Context) {
  const start = Number(after ?? 0);
  const size = first ?? DEFAULT_PAGE_SIZE;
  if (!Number.isInteger(start) || start < 0) return refuse('The cursor is not valid.');
  if (!Number.isInteger(size) || size < 1) return refuse('The page size must be a positive whole number.');
  const result = searchSoldHomes(input);
  if ('refusal' in result) return refuse(result.refusal);

  const edges = result.homes
    .slice(start, start + size)
    .map((home, index) => ({ cursor: String(start + index + 1), node: presentProperty(home, context) }));
  return {
    __typename: 'PropertiesSearchConnection',
    totalResults: result.homes.length,
    edges,
    pageInfo: {
      hasPreviousPage: start > 0,
      hasNextPage: start + size < result.homes.length,
      startCursor: edges[0]?.cursor,
      endCursor: edges.at(-1)?.cursor,
    },
  };
}

export const soldPriceResolvers: Resolvers = {
  Query: {
    propertiesSearch: search,
    propertiesMapSearch: search,

    marketActivity(_, args: MarketSlice & { geoIdentifier?: string | null; geoString?: string | null }) {
      const homes = homesInArea(args.geoIdentifier ?? '') ?? homesInArea(args.geoString ?? '');
      return homes
        ? { data: marketActivityOf(homes, args) }
        : { error: { message: 'The area is not known.', code: 'GEO_NOT_FOUND', path: 'marketActivity' } };
    },

    homeCheckInsights(_, { uprn }: { uprn: string }) {
      const home = findHome(uprn);
      const place = home && findReportedArea(home.street.neighbourhood.outcode);
      return (
        place && { localAuthority: place.name, medianTimeToSellLocalAuthorityInDays: daysToSellIn(place) }
      );
    },
  },
};
