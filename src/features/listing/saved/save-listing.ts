import { notifyFailure } from '@/design-system/toast';
import {
  DELETE_FAVOURITE_LISTING,
  GET_USER_LOGGED_IN_WITH_FAVOURITES as FAVOURITES,
  SAVE_LISTING,
} from '@/graphql';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import { client, inTurn, readBack, readBackInDoubt, send, watchSession } from '@/services/network';
import { logger } from '@/utils/logger';

import { addListingIdToCachedFavourites, removeListingIdfromCachedFavourites } from './cached-favourites';

export type SaveRequest = {
  listingId: string;
  /** Missing when the listing names none. */
  price?: number | null;
  /** The listing's position in its list. */
  index?: number;
  analytics: Taxonomy;
  eventCategory?: string;
};

const SAVE = {
  intent: 'Saving listing',
  outcome: 'saved',
  failure: 'We couldn’t save that home.',
  isSaved: true,
  eventName: 'Save Listing' as 'Save Listing' | 'Unsave Listing',
  send: (id: string) => send(SAVE_LISTING, { id }),
  editCache: addListingIdToCachedFavourites,
};

const UNSAVE: typeof SAVE = {
  intent: 'Unsave listing',
  outcome: 'un-saved',
  failure: 'We couldn’t remove that home from your saved ones.',
  isSaved: false,
  eventName: 'Unsave Listing',
  send: (id) => send(DELETE_FAVOURITE_LISTING, { id }),
  editCache: removeListingIdfromCachedFavourites,
};

export function trackSaveEvent(
  eventName: 'Click Save Listing' | 'Save Listing' | 'Unsave Listing',
  { listingId, price, index, analytics, eventCategory }: SaveRequest,
) {
  trackEvent({
    eventName,
    taxonomy: analytics,
    ...(eventCategory && { eventCategory }),
    ecommerce: { listingId, price, ...(index !== undefined && { index }) },
  });
}

/** Where they could not be loaded before, there is no list to edit, and the server is asked for its own. */
function editFavourites(listingId: string, { editCache }: typeof SAVE): void {
  client.cache.modify({ fields: { favourites: editCache(listingId) } });
  if (!client.readQuery({ query: FAVOURITES })) void readBack({ query: FAVOURITES });
}

/** The favourites change only once the server has agreed. Never rejects. */
async function changeFavourites(change: typeof SAVE, request: SaveRequest): Promise<void> {
  const { listingId, analytics } = request;
  const hasUserLeft = watchSession();
  logger.info(change.intent, { screen: analytics.screen, listingId });
  let isDone = true;
  try {
    await inTurn(`saved ${listingId}`, () => change.send(listingId));
  } catch {
    // The answer alone may have been lost.
    const savedIds = (await readBackInDoubt({ query: FAVOURITES }))?.favourites?.listings;
    isDone = savedIds ? savedIds.includes(listingId) === change.isSaved : false;
  }
  // They may have signed out, or hear by now that the server has ended their session.
  if (hasUserLeft()) return;
  if (!isDone) {
    notifyFailure(change.failure);
    logger.error(`listing ${listingId} was ${change.outcome} unsuccessfully`);
    return;
  }
  editFavourites(listingId, change);
  logger.info(`listing ${listingId} was ${change.outcome} successfully`);
  trackSaveEvent(change.eventName, request);
}

export const saveListing = (request: SaveRequest) => changeFavourites(SAVE, request);
export const unSaveListing = (request: SaveRequest) => changeFavourites(UNSAVE, request);
