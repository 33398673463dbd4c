import { writeToEquity } from '@/features/property/tracking';
import {
  MY_HOME_PROPERTY_QUERY,
  Property,
  SAVE_USER_MORTGAGE_MUTATION,
  type UserMortgageDataInput,
} from '@/graphql';
import { client } from '@/services/network';

/** Rejects when the mortgage was not stored. */
export async function saveMortgage(
  mortgageData: UserMortgageDataInput,
  { refetch = true } = {},
): Promise<void> {
  const { uprn } = mortgageData;

  const { data: answer } = await client.mutate({
    mutation: SAVE_USER_MORTGAGE_MUTATION,
    variables: { mortgageData },
    update: (cache, { data }) => {
      const saved = data?.createOrUpdateUserMortgageData;
      if (saved) writeToEquity(cache, uprn, saved);
    },
    refetchQueries: refetch
      ? [Property, MY_HOME_PROPERTY_QUERY].map((query) => ({ query, variables: { uprn } }))
      : [],
  });
  if (!answer?.createOrUpdateUserMortgageData) throw new Error('The mortgage was not stored');
}
