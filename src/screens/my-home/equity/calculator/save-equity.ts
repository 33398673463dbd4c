import { writeToEquity } from '@/features/property/tracking';
import { Property, SAVE_USER_EQUITY_MUTATION, type UserEquityInput } from '@/graphql';
import { client, send } from '@/services/network';

/** Answers with the equity as the API has worked it out, and rejects when nothing was stored. */
export async function saveEquity(userEquity: UserEquityInput) {
  const { uprn } = userEquity;

  const equity = await send(
    SAVE_USER_EQUITY_MUTATION,
    { userEquity },
    { refetchQueries: () => [{ query: Property, variables: { uprn } }] },
  );
  if (equity.calculatedEquity == null) throw new Error('The answer holds no equity');

  writeToEquity(client.cache, uprn, equity);
  return equity;
}
