import { writeToEquity } from '@/features/property/tracking';
import {
  MY_HOME_PROPERTY_QUERY,
  Property,
  SAVE_USER_MORTGAGE_MUTATION,
  type UserMortgageDataInput,
} from '@/graphql';
import { send } from '@/services/network';
import { inTurn } from '@/services/property';

/** The owner's answer is the whole record, so nothing has to be read before. Rejects when it was not stored. */
export async function saveMortgage(
  mortgageData: UserMortgageDataInput,
  { refetch = true } = {},
): Promise<void> {
  const { uprn } = mortgageData;

  await inTurn(uprn, () =>
    send(
      SAVE_USER_MORTGAGE_MUTATION,
      { mortgageData },
      {
        update: (cache, saved) => writeToEquity(cache, uprn, saved),
        refetchQueries: () =>
          refetch ? [Property, MY_HOME_PROPERTY_QUERY].map((query) => ({ query, variables: { uprn } })) : [],
      },
    ),
  );
}
