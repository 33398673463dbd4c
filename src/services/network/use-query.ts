import { skipToken, useQuery as useApolloQuery } from '@apollo/client/react';

import { renew } from './refetch-query';
import { useRenewal } from './use-renewal';

function useRenewedQuery(...[query, options]: Parameters<typeof useApolloQuery>) {
  const result = useApolloQuery(query, options);
  const { client, error, observable, variables } = result;
  const isRenewed = options !== skipToken && !options?.skip && options?.fetchPolicy === undefined;

  useRenewal(
    async () => {
      const { errorPolicy, context } = observable.options;
      if (!observable.getCurrentResult().loading) await renew({ query, variables, errorPolicy, context });
    },
    variables,
    isRenewed,
  );

  // The client keeps an error until the cache changes, though another question may have brought the same.
  const held = isRenewed && error && client.readQuery({ query, variables });
  return held ? { ...result, data: held, error: undefined } : result;
}

/**
 * Draws what is known at once. What is old, or has failed, is asked for again as it comes on show, and changes in place:
 * `loading` is about the first answer alone, and one with errors takes nothing away. A caller that names a `fetchPolicy`
 * minds that itself. With `errorPolicy: 'all'`, a field that has failed is `undefined`, whatever its type says.
 */
export const useQuery = useRenewedQuery as typeof useApolloQuery;
