import { skipToken, useQuery as useApolloQuery } from '@apollo/client/react';

import { renew } from './ask-afresh';
import { useRenewal } from './use-renewal';

function useRenewedQuery(...[document, options]: Parameters<typeof useApolloQuery>) {
  const result = useApolloQuery(document, options);
  const { observable, variables } = result;
  const isRenewed = options !== skipToken && !options?.skip && options?.fetchPolicy === undefined;

  useRenewal(async () => {
    const { dataState, error } = observable.getCurrentResult();
    const errorPolicy = options === skipToken ? undefined : options?.errorPolicy;
    if (dataState === 'complete') await renew({ query: document, variables, errorPolicy });
    // What could not be loaded is loaded again, and shows that.
    else if (error) await observable.refetch().catch(() => undefined);
  }, isRenewed && variables);
  return result;
}

/**
 * Draws what is known at once. Where that is old it is asked for again as it comes on show, and changes in place, so
 * `loading` is about a first answer alone. A caller that names a `fetchPolicy` minds that itself.
 */
export const useQuery = useRenewedQuery as typeof useApolloQuery;
