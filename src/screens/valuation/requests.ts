import type { ApolloCache, DocumentNode, OperationVariables } from '@apollo/client';

import {
  CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION,
  MY_HOME_PROPERTY_QUERY,
  Property,
  type UserSubmittedAttributesInput,
} from '@/graphql';
import { client, RefusedError, send } from '@/services/network';
import { changeHome, type Changes, type Home } from '@/services/property';

const BUYER_DEMAND = 'buyerDemandData';

type Refetch = { query: DocumentNode; variables: OperationVariables };

/** For the events of a failure. */
export const getErrorMessage = (error: unknown) =>
  (error instanceof Error && !(error instanceof RefusedError) && error.message) || 'Unknown error';

/**
 * The options of a save that moves a home's demand figures. Those on show are asked for again, by the
 * operation's name so that each keeps its variables; the others are dropped from the cache.
 */
export function outdatingBuyerDemand(uprn: string, otherQueries: Refetch[]) {
  const isOnShow = () =>
    [...client.getObservableQueries()].some(({ queryName }) => queryName === BUYER_DEMAND);
  return {
    update: (cache: ApolloCache) =>
      void cache.evict({ id: cache.identify({ __typename: 'Property', uprn }), fieldName: BUYER_DEMAND }),
    // Apollo warns about a name that nobody watches.
    refetchQueries: () => (isOnShow() ? [...otherQueries, BUYER_DEMAND] : otherQueries),
  };
}

type Details = Pick<UserSubmittedAttributesInput, 'bedrooms' | 'bathrooms' | 'livingRooms' | 'propertyType'>;
type Answers = Pick<UserSubmittedAttributesInput, 'reason' | 'reasonUpdatingNow' | 'sellIntent'>;

/** The owner's corrections where there are any, and what is on record elsewhere. */
export const getKnownRooms = ({ attributes }: Pick<Home, 'attributes'>) => ({
  bedrooms: attributes?.userSubmitted?.bedrooms ?? attributes?.bedrooms ?? 0,
  bathrooms: attributes?.userSubmitted?.bathrooms ?? attributes?.bathrooms ?? 0,
  livingRooms: attributes?.userSubmitted?.livingRooms ?? attributes?.livingRooms ?? 0,
});

/** Corrects the details that the owner has changed. Rejects unless the server says that it has stored them. */
export const saveAttributes = (
  uprn: string,
  changes: Changes<Details>,
  answers: Answers,
  alsoRefetch: Refetch[] = [],
): Promise<void> =>
  changeHome(uprn, async (home) => {
    const { attributes } = home;
    const propertyType =
      changes.propertyType ?? attributes?.userSubmitted?.propertyType ?? attributes?.propertyType;
    if (!propertyType) throw new Error('The type of the home is not known');

    const records = [Property, MY_HOME_PROPERTY_QUERY].map((query) => ({ query, variables: { uprn } }));
    await send(
      CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION,
      { input: { ...getKnownRooms(home), ...changes, propertyType, ...answers, uprn } },
      outdatingBuyerDemand(uprn, [...records, ...alsoRefetch]),
    );
  });
