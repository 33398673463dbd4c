import type { ListingItem } from '@/features/listing/model';
import type { SmartTagKey } from '@/services/search-profile';

/** Of two sources that found the same home, the higher one gets to show it. */
export const SOURCE_PRIORITY = {
  saved_search: 0,
  sold_nearby: 1,
  recommended_property: 2,
  price_drop: 3,
  previously_saved: 4,
} as const;

export type FeedSourceType = keyof typeof SOURCE_PRIORITY;

/** Why a home is in the feed. */
export type FeedAttribution = {
  sourceType: FeedSourceType;
  /** The saved search that found it. */
  searchId?: string;
  /** That search's name. */
  source?: string;
  savedDate?: string;
};

export type FeedListing = ListingItem & { type: 'listing'; attribution: FeedAttribution };

/** Asks how much one feature of a home matters to the user. */
export type SmartTagPromptItem = {
  type: 'smart_tag_prompt';
  tagKey: SmartTagKey;
  tagName: string;
  userId: number;
};

/** A row of the feed. Its kinds are told apart by `type`. */
export type FeedItem = FeedListing | SmartTagPromptItem;

export type FeedSourceResult = { listings: readonly FeedListing[]; loading: boolean; hasFailed: boolean };

export function toFeedListing(listing: ListingItem, attribution: FeedAttribution): FeedListing {
  return { ...listing, type: 'listing', attribution };
}
