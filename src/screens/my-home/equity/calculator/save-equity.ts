import { writeToEquity } from '@/features/property/tracking';
import { Property, SAVE_USER_EQUITY_MUTATION, type UserEquityInput } from '@/graphql';
import { client, send } from '@/services/network';
import { changeHome, type Changes } from '@/services/property';

export type EquityChanges = Changes<Omit<UserEquityInput, 'uprn'>>;

/** The API works the equity out. Rejects when nothing was stored. */
export const saveEquity = (uprn: string, changes: EquityChanges): Promise<void> =>
  changeHome(uprn, async ({ trackedProperty }) => {
    const { estimatedPrice, outstandingMortgage, securedLoan } = { ...trackedProperty?.equity, ...changes };
    const equity = await send(
      SAVE_USER_EQUITY_MUTATION,
      { userEquity: { uprn, estimatedPrice, outstandingMortgage, securedLoan: securedLoan ?? undefined } },
      { refetchQueries: () => [{ query: Property, variables: { uprn } }] },
    );
    if (equity.calculatedEquity == null) throw new Error('The answer holds no equity');

    writeToEquity(client.cache, uprn, equity);
  });
