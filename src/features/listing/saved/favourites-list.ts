import { GET_USER_LOGGED_IN_WITH_FAVOURITES as query } from '@/graphql';
import { askAfresh } from '@/services/network';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

/** Asks the server for the ids of the saved listings, and gives them, or nothing when none came. Never rejects. */
export async function loadFavourites(): Promise<string[] | undefined> {
  try {
    const { data } = await askAfresh({ query });
    return data && compact(data.favourites?.listings).map(String);
  } catch (error) {
    logger.captureException(error);
    return undefined;
  }
}
