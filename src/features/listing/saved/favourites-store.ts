import { useSyncExternalStore } from 'react';

import { shareAnswer } from '@/features/listing/shared-answer';
import {
  GET_USER_LOGGED_IN_WITH_FAVOURITES as query,
  type FetchUserLoggedInWithFavouritesQuery,
} from '@/graphql';

const saved = shareAnswer(
  query,
  (answer: FetchUserLoggedInWithFavouritesQuery | null) => new Set(answer?.favourites?.listings),
);

export const isListingSaved = (listingId: string) => saved.get().has(listingId);

export const useIsListingSaved = (listingId: string) =>
  useSyncExternalStore(saved.subscribe, () => isListingSaved(listingId));
