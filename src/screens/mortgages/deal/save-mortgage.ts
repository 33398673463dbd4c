import { SAVE_USER_MORTGAGE_MUTATION, type UserMortgageDataInput } from '@/graphql';
import { changeHome } from '@/services/property';
import { holds } from '@/utils/equal';

/** Rejects when it was not stored. */
export async function saveMortgage(mortgageData: UserMortgageDataInput): Promise<void> {
  const { uprn, ...answers } = mortgageData;
  await changeHome(
    uprn,
    (_, send) => send(SAVE_USER_MORTGAGE_MUTATION, { mortgageData }),
    ({ trackedProperty }) => holds(trackedProperty?.equity, answers),
  );
}
