import { createIdList } from '@/features/listing/id-list';
import { GET_USER_LOGGED_IN_WITH_FAVOURITES as query } from '@/graphql';
import { client, OWN_REQUEST } from '@/services/network';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

const list = createIdList(async (keepUp) => {
  try {
    const { data } = await client.query({ query, fetchPolicy: 'no-cache', context: OWN_REQUEST });
    if (!data) return undefined;

    const listings = keepUp(compact(data.favourites?.listings).map(String));
    client.writeQuery({ query, data: { ...data, favourites: { __typename: 'Favourites', listings } } });
    return listings;
  } catch (error) {
    logger.captureException(error);
    return undefined;
  }
});

/** To be called when the server has stored a change, which a list on its way may lack. */
export const noteStored = list.noteStored;

/** Asks the server for the ids of the saved listings, and gives them, or nothing when none came. Never rejects. */
export const loadFavourites = list.load;
