import { ApolloLink, ServerError, type ApolloCache } from '@apollo/client';
import { tap } from 'rxjs';

import { USER } from '@/graphql';
import { isRecord } from '@/utils/json';
import { createListeners } from '@/utils/listeners';

import { nameOf } from './answers';
import { carriesHeldToken } from './session';

const refusals = createListeners();

/** Calls the listener whenever the server no longer knows the session that the device holds. */
export const onSessionRefused = refusals.subscribe;

function saysSignedOut({ data, errors }: ApolloLink.Result): boolean {
  if (errors?.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED')) return true;
  return isRecord(data) && isRecord(data.user) && data.user.loggedIn === false;
}

/** What a guest is told who asks for a user's saved or hidden homes. The first can also mean a failure. */
const GUEST_CODES = ['FAILED_FETCHING_SAVED_LISTINGS', 'UNAUTHORIZED'];

function refusesGuest({ data, errors = [] }: ApolloLink.Result): boolean {
  const codes = [
    ...errors.map(({ extensions }) => extensions?.code),
    ...Object.values(data ?? {}).map((answer) => isRecord(answer) && answer.errorCode),
  ];
  return codes.some((code) => GUEST_CODES.includes(String(code)));
}

/** A home as an answer has it, or the cache. */
type Home = {
  __typename: 'Property';
  trackedProperty?: { isTracked?: boolean } | null;
  estimatePreference?: object | null;
};

function findHomes(answer: unknown): Home[] {
  if (Array.isArray(answer)) return answer.flatMap(findHomes);
  if (!isRecord(answer)) return [];
  const within = Object.values(answer).flatMap(findHomes);
  return answer.__typename === 'Property' ? [answer as Home, ...within] : within;
}

/** Whether an answer shows a home as a guest sees it, which the user is known to track. */
function forgetsTrackedHome({ data, errors }: ApolloLink.Result, cache: ApolloCache): boolean {
  // A null may stand for a failure then.
  if (errors?.length) return false;
  // No other answer holds homes, and a list of a thousand listings takes long to search.
  const answers = [data?.property, data?.propertiesSearch, data?.propertiesMapSearch];
  const asForGuests = findHomes(answers).filter(
    ({ trackedProperty, estimatePreference }) =>
      trackedProperty === null || trackedProperty?.isTracked === false || estimatePreference === null,
  );
  if (asForGuests.length === 0) return false;
  const held = cache.extract() as Record<string, Home | undefined>;
  return asForGuests.some((home) => held[cache.identify(home) ?? '']?.trackedProperty?.isTracked);
}

/** The server may take the holder of a spent session for a guest, and say so only in the user's record. */
const seemsSignedOut = (result: ApolloLink.Result, cache: ApolloCache) =>
  refusesGuest(result) || forgetsTrackedHome(result, cache);

/** Stands below the link that adds the session, and so sees which token a request carried. */
export const sessionRefusalLink = new ApolloLink((operation, forward) => {
  const { headers } = operation.getContext();
  if (!headers?.authorization) return forward(operation);

  // In a task of its own, so that the answer reaches its caller before a sign-out resets the store.
  function afterwards(react: () => void) {
    setTimeout(() => {
      // The answer to an older token says nothing about a session that has begun since.
      if (carriesHeldToken(headers)) react();
    });
  }

  // If that is refused as well, it is not asked again.
  const isAskingForUser = operation.operationName === nameOf(USER);

  // While one such question is on its way, the client sends no second one.
  function askForUser() {
    operation.client.query({ query: USER, fetchPolicy: 'network-only' }).catch(() => undefined);
  }

  return forward(operation).pipe(
    tap({
      next(result) {
        if (saysSignedOut(result)) afterwards(refusals.notify);
        else if (!isAskingForUser && seemsSignedOut(result, operation.client.cache)) afterwards(askForUser);
      },
      error(error) {
        if (ServerError.is(error) && error.statusCode === 401) afterwards(refusals.notify);
      },
    }),
  );
});
