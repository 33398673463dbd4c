import { skipToken, useQuery as useApolloQuery } from '@apollo/client/react';

import { renew } from './refetch-query';
import { useRenewal } from './use-renewal';

function useRenewedQuery(...[query, options]: Parameters<typeof useApolloQuery>) {
  const result = useApolloQuery(query, options);
  const { client, error, observable, variables } = result;
  const isSkipped = options === skipToken || options?.skip === true;
  const isRenewed = !isSkipped && options?.fetchPolicy === undefined;

  useRenewal(
    async () => {
      const { errorPolicy, context } = observable.options;
      if (!observable.getCurrentResult().loading) await renew({ query, variables, errorPolicy, context });
    },
    variables,
    isRenewed,
  );

  // Apollo keeps the last answer of a skipped query, which may be another home's or user's. One that is skipped while it
  // loads would stay `loading` for ever.
  if (isSkipped) return { ...result, data: undefined, loading: false };

  // The client keeps an error until the cache changes, though another question may have brought the same.
  const held = isRenewed && error && client.readQuery({ query, variables });
  return held ? { ...result, data: held, error: undefined } : result;
}

/**
 * Draws what is known at once. What is old, or has failed, is asked for again as it comes on show, and changes in place:
 * `loading` is about the first answer alone, and one with errors takes nothing away. A caller that names a `fetchPolicy`
 * minds that itself. A skipped query has no answer, and awaits none. With `errorPolicy: 'all'`, a field that has failed
 * is `undefined`, whatever its type says.
 */
export const useQuery = useRenewedQuery as typeof useApolloQuery;
