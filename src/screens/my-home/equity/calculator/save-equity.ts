import { writeToEquity } from '@/features/property/tracking';
import { HOME_EQUITY_QUERY, SAVE_USER_EQUITY_MUTATION, type UserEquityInput } from '@/graphql';
import { changeHome, type Changes } from '@/services/property';
import { holds } from '@/utils/equal';

export type EquityChanges = Changes<Omit<UserEquityInput, 'uprn'>>;

/** The API works the equity out. Rejects when nothing was stored. */
export async function saveEquity(uprn: string, changes: EquityChanges): Promise<void> {
  await changeHome(
    HOME_EQUITY_QUERY,
    uprn,
    async ({ trackedProperty }, send) => {
      const { estimatedPrice, outstandingMortgage, securedLoan } = { ...trackedProperty?.equity, ...changes };
      const equity = await send(
        SAVE_USER_EQUITY_MUTATION,
        { userEquity: { uprn, estimatedPrice, outstandingMortgage, securedLoan: securedLoan ?? undefined } },
        { update: writeToEquity(uprn) },
      );
      if (equity.calculatedEquity == null) throw new Error('The answer holds no equity');
    },
    ({ trackedProperty }) => holds(trackedProperty?.equity, changes),
  );
}
