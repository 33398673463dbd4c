import type { ApolloCache, DocumentNode, OperationVariables } from '@apollo/client';

import {
  CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION,
  MY_HOME_PROPERTY_QUERY,
  Property,
  type UserSubmittedAttributesInput,
} from '@/graphql';
import { client, RefusedError, send } from '@/services/network';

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

/** Rejects unless the server says that it has stored them. */
export async function saveAttributes(input: UserSubmittedAttributesInput, alsoRefetch: Refetch[] = []) {
  const { uprn } = input;
  const records = [Property, MY_HOME_PROPERTY_QUERY].map((query) => ({ query, variables: { uprn } }));
  await send(
    CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION,
    { input },
    outdatingBuyerDemand(uprn, [...records, ...alsoRefetch]),
  );
}
