import type { ObservableQuery } from '@apollo/client';
import { skipToken, useQuery as useApolloQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { onInternetReachable } from '@/platform/system/network-status';
import { useIsOnShow } from '@/utils/hooks';

import { renew } from './ask-afresh';

/** The queries whose answers can be seen. */
const shown = new Set<ObservableQuery>();
let stopListening: (() => void) | undefined;

/** What is known changes in place. What could not be loaded is loaded again, and shows that. */
async function refresh(observable: ObservableQuery): Promise<void> {
  const { options, variables } = observable;
  const { dataState, error } = observable.getCurrentResult();
  if (dataState === 'complete') await renew({ query: options.query, variables });
  else if (error) await observable.refetch().catch(() => undefined);
}

export const refreshShown = () => Promise.all([...shown].map(refresh));

/** The app comes back to the front, or the network to the phone. */
function onReturn(listener: () => void): () => void {
  const appState = AppState.addEventListener('change', (state) => state === 'active' && listener());
  const stop = onInternetReachable(listener);
  return () => {
    appState.remove();
    stop();
  };
}

function show(observable: ObservableQuery): () => void {
  stopListening ??= onReturn(() => void refreshShown());
  shown.add(observable);
  void refresh(observable);

  return () => {
    shown.delete(observable);
    if (shown.size > 0) return;
    stopListening?.();
    stopListening = undefined;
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
