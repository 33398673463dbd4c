import { trackEvent, type Taxonomy } from '@/services/analytics';

import type { FeedListing, FeedSourceType } from './feed-item';
import type { SmartTagAnswer } from './smart-tag-answers';

export const FEED_EVENT_CATEGORY = 'search_feed';

const FEED_TAXONOMY = {
  screen: 'searchLanding',
  activity: 'listing_search_home',
  position: 'body',
  finding_method: 'search_feed',
};

const reportedIds = new Set<string>();
const reportedTagNames = new Set<string>();

export function getCardTaxonomy(sourceType: FeedSourceType): Taxonomy {
  return { ...FEED_TAXONOMY, sourceType };
}

function describeListing({ listingId, featuredType }: FeedListing): Taxonomy {
  return { ...FEED_TAXONOMY, viewType: 'Feed', listingId, ecommerce_variant: featuredType || 'standard' };
}

const sectionOf = ({ transactionType }: FeedListing) => (transactionType ? { section: transactionType } : {});

/** Once for each home while the app runs. */
export function trackFeedImpressionsEvent(listing: FeedListing, index?: number): void {
  const { listingId, pricing } = listing;
  if (reportedIds.has(listingId)) return;
  reportedIds.add(listingId);

  trackEvent({
    eventName: 'Search Feed Impression',
    taxonomy: { ...describeListing(listing), ...sectionOf(listing) },
    ecommerce: { listingId, price: pricing.value, index },
  });
}

/** Once for each tag while the app runs. */
export function trackSmartTagImpression(tagName: string): void {
  if (reportedTagNames.has(tagName)) return;
  reportedTagNames.add(tagName);

  trackEvent({
    eventName: 'Module Shown',
    eventCategory: FEED_EVENT_CATEGORY,
    eventAction: 'smart_tag_question',
    eventLabel: tagName,
  });
}

export function trackSmartTagResponse(tagName: string, { eventValue }: SmartTagAnswer): void {
  trackEvent({
    eventName: 'Module Interaction',
    eventCategory: FEED_EVENT_CATEGORY,
    eventAction: 'smart_tag_response',
    eventLabel: `${tagName}|${eventValue}`,
  });
}

export function trackFeedClick(listing: FeedListing): void {
  const { listingId, pricing, attribution } = listing;
  trackEvent({
    eventName: 'Search Feed Click',
    taxonomy: { ...describeListing(listing), ...sectionOf(listing), sourceType: attribution.sourceType },
    ecommerce: { listingId, price: pricing.value },
  });
}

export function trackFeedContact(eventName: 'Click Email Agent' | 'Click Call Agent', listing: FeedListing) {
  trackEvent({
    eventName,
    taxonomy: { ...describeListing(listing), sourceType: listing.attribution.sourceType },
  });
}
