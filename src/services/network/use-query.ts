import type { ObservableQuery } from '@apollo/client';
import { skipToken, useQuery as useApolloQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

import { useIsOnShow } from '@/utils/hooks';

import { renew } from './ask-afresh';

/** The queries whose answers can be seen. */
const shown = new Set<ObservableQuery>();
let returns: NativeEventSubscription | undefined;

/** Without any answer, the query itself asks, and tells a failure. */
async function refresh(observable: ObservableQuery): Promise<void> {
  const { options, variables } = observable;
  if (observable.getCurrentResult().dataState === 'complete') await renew({ query: options.query, variables });
}

export const refreshShown = () => Promise.all([...shown].map(refresh));

function show(observable: ObservableQuery): () => void {
  returns ??= AppState.addEventListener('change', (state) => state === 'active' && void refreshShown());
  shown.add(observable);
  void refresh(observable);

  return () => {
    shown.delete(observable);
    if (shown.size > 0) return;
    returns?.remove();
    returns = undefined;
  };
}

function useRenewedQuery(...[document, options]: Parameters<typeof useApolloQuery>) {
  const result = useApolloQuery(document, options);
  const { observable, variables } = result;
  const isOnShow = useIsOnShow();
  const isRenewed = options !== skipToken && !options?.skip && options?.fetchPolicy === undefined;

  useEffect(
    () => (isOnShow && isRenewed ? show(observable) : undefined),
    [isOnShow, isRenewed, observable, variables],
  );
  return result;
}

/**
 * Draws what is known at once. Where that is old it is asked for again as it comes on show, and changes in place, so
 * `loading` is about a first answer alone. A caller that names a `fetchPolicy` minds that itself.
 */
export const useQuery = useRenewedQuery as typeof useApolloQuery;
