import type { ApolloCache, StoreObject } from '@apollo/client';

import {
  MY_HOME_PROPERTY_QUERY,
  Property,
  SAVE_USER_MORTGAGE_MUTATION,
  type CreateOrUpdateUserMortgageDataMutation,
  type UserMortgageDataInput,
} from '@/graphql';
import { client } from '@/services/network';

type SavedMortgage = CreateOrUpdateUserMortgageDataMutation['createOrUpdateUserMortgageData'];

const NO_FIGURES = {
  calculatedEquity: null,
  estimatedPrice: null,
  outstandingMortgage: null,
  securedLoan: null,
};

/** My Home is shown straight after a save, and must not ask its question again until a refetch has answered. */
function writeToEquity(cache: ApolloCache, uprn: string, saved: SavedMortgage) {
  cache.modify<{ trackedProperty: StoreObject | null }>({
    id: cache.identify({ __typename: 'Property', uprn }),
    fields: {
      trackedProperty: (stored) => {
        if (!stored || !('equity' in stored)) return stored;
        const figures = (stored.equity as object | null) ?? NO_FIGURES;
        return { ...stored, equity: { ...figures, ...saved, __typename: 'Equity' } };
      },
    },
  });
}

/** Rejects when the mortgage was not stored. */
export async function saveMortgage(
  mortgageData: UserMortgageDataInput,
  { refetch = true } = {},
): Promise<void> {
  const { uprn } = mortgageData;

  await client.mutate({
    mutation: SAVE_USER_MORTGAGE_MUTATION,
    variables: { mortgageData },
    update: (cache, { data }) => data && writeToEquity(cache, uprn, data.createOrUpdateUserMortgageData),
    refetchQueries: refetch
      ? [Property, MY_HOME_PROPERTY_QUERY].map((query) => ({ query, variables: { uprn } }))
      : [],
  });
}
