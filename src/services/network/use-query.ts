import { skipToken, useQuery as useApolloQuery } from '@apollo/client/react';

import { renew } from './ask-afresh';
import { useRenewal } from './use-renewal';

function useRenewedQuery(...[document, options]: Parameters<typeof useApolloQuery>) {
  const result = useApolloQuery(document, options);
  const { observable, variables } = result;
  const isRenewed = options !== skipToken && !options?.skip && options?.fetchPolicy === undefined;

  useRenewal(async () => {
    if (!observable.getCurrentResult().loading) await renew({ query: document, variables });
  }, isRenewed && variables);
  return result;
}

/**
 * Draws what is known at once. What is old, or has failed, is asked for again as it comes on show, and changes in place:
 * `loading` is about the first answer alone, and one with errors takes nothing away. A caller that names a `fetchPolicy`
 * minds that itself.
 */
export const useQuery = useRenewedQuery as typeof useApolloQuery;
