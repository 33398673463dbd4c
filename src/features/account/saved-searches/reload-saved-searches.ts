import { GET_SAVED_SEARCHES } from '@/graphql';
import { askAfresh, getErrorKind } from '@/services/network';
import { logger } from '@/utils/logger';

/** Asks the server for the list as it is now. Answers nothing when none came. */
export async function reloadSavedSearches() {
  try {
    const { data } = await askAfresh({ query: GET_SAVED_SEARCHES });
    return data?.user.savedSearches;
  } catch (error) {
    logger.warning('Could not reload the saved searches', { kind: getErrorKind(error) });
    return undefined;
  }
}
