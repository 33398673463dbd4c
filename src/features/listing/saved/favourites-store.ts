import { useSyncExternalStore } from 'react';

import {
  GET_USER_LOGGED_IN_WITH_FAVOURITES as query,
  type FetchUserLoggedInWithFavouritesQuery,
} from '@/graphql';
import { shareAnswer } from '@/services/network';

const saved = shareAnswer(
  query,
  (answer: FetchUserLoggedInWithFavouritesQuery | null) => new Set(answer?.favourites?.listings),
);

export const isListingSaved = (listingId: string) => saved.get().has(listingId);

export const useIsListingSaved = (listingId: string) =>
  useSyncExternalStore(saved.subscribe, () => isListingSaved(listingId));
