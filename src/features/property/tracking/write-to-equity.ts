import type { ApolloCache, StoreObject } from '@apollo/client';

import type { EquityRecord } from '@/features/property/vocabulary';

type EquityFields = Omit<EquityRecord, '__typename'>;

const NO_EQUITY: EquityFields = {
  calculatedEquity: null,
  estimatedPrice: null,
  outstandingMortgage: null,
  securedLoan: null,
  hasMortgage: null,
  mortgageEndDate: null,
  mortgageEndDateLastUpdated: null,
};

/** Returns the `update` of a save: My Home must not repeat its question, even if the home can't be reloaded. */
export const writeToEquity =
  (uprn: string) =>
  (cache: ApolloCache, saved: Partial<EquityFields>): void => {
    cache.modify<{ trackedProperty: StoreObject | null }>({
      id: cache.identify({ __typename: 'Property', uprn }),
      fields: {
        trackedProperty: (stored) => {
          if (!stored || !('equity' in stored)) return stored;
          const known = (stored.equity as object | null) ?? NO_EQUITY;
          return { ...stored, equity: { ...known, ...saved, __typename: 'Equity' } };
        },
      },
    });
  };
