import { writeToEquity } from '@/features/property/tracking';
import { HOME_EQUITY_QUERY, SAVE_USER_MORTGAGE_MUTATION, type UserMortgageDataInput } from '@/graphql';
import { change } from '@/services/network';
import { holds } from '@/utils/equal';

/** The owner's answer is the whole record, so nothing has to be read before. Rejects when it was not stored. */
export async function saveMortgage(mortgageData: UserMortgageDataInput): Promise<void> {
  const { uprn, ...answers } = mortgageData;
  await change(
    { query: HOME_EQUITY_QUERY, variables: { uprn } },
    ({ send }) => send(SAVE_USER_MORTGAGE_MUTATION, { mortgageData }, { update: writeToEquity(uprn) }),
    ({ property }) => holds(property?.trackedProperty?.equity, answers),
  );
}
