import type { SearchSortOrder } from '@/config';
import type { ContactKind } from '@/features/listing/lead-buttons';
import type { ListingItem } from '@/features/listing/model';
import {
  getSemanticScoreContextDim,
  trackEvent,
  type TaxonomyOf,
  type EcommerceRecord,
  type Taxonomy,
} from '@/services/analytics';
import type { SearchParams } from '@/state/search-filters';
import { getNumberValueFromCurrencyString } from '@/utils/format';

import type { SemanticFeedbackRating } from './semantic-feedback';

export const RESULTS_TAXONOMY = {
  screen: 'searchResults',
  activity: 'listing_search_results',
  viewType: 'List',
};

/** A listing at its position among the rows. */
type ShownListing = { listing: ListingItem; index: number; isTopLead: boolean };

/** The listings whose impression has been sent since the last reply. */
export const impressionsListingIdCount = new Set<string>();

function getListingTaxonomy({ listingId, featuredType }: ListingItem, search: Taxonomy): Taxonomy {
  return { ...search, ...RESULTS_TAXONOMY, position: 'body', listingId, ecommerce_variant: featuredType };
}

/** For the events that a card's own buttons send. */
export function getCardTaxonomy(listing: ListingItem, index: number): Taxonomy {
  return {
    ...RESULTS_TAXONOMY,
    index,
    position: 'body',
    context_dim_2: getSemanticScoreContextDim(listing.semanticKeywordsMatch?.score),
  };
}

function trackImpressionsEvent({ listing, index }: ShownListing, taxonomy: Taxonomy) {
  const { listingId, pricing } = listing;
  if (impressionsListingIdCount.has(listingId)) return;

  impressionsListingIdCount.add(listingId);
  trackEvent({
    eventName: 'Search Result Impression',
    taxonomy,
    ecommerce: { listingId, price: getNumberValueFromCurrencyString(pricing.label), index },
  });
}

export function trackListingViewed(shown: ShownListing, search: Taxonomy): void {
  const taxonomy = getListingTaxonomy(shown.listing, search);
  trackImpressionsEvent(shown, taxonomy);
  if (!shown.isTopLead) return;

  trackEvent({
    eventName: 'Search Results Label Shown',
    eventCategory: 'searchresults',
    eventAction: 'label_shown_hot_property',
    eventLabel: shown.listing.listingId,
    taxonomy,
  });
}

function getPressRecord({ listingId, pricing }: ListingItem, index: number): EcommerceRecord {
  const price = pricing.label ? getNumberValueFromCurrencyString(pricing.label) : undefined;
  return { listingId, price, index };
}

export function trackListingPressed({ listing, index, isTopLead }: ShownListing, search: Taxonomy): void {
  const taxonomy = getListingTaxonomy(listing, search);
  trackEvent({ eventName: 'Search Result Click', taxonomy, ecommerce: getPressRecord(listing, index) });
  if (!isTopLead) return;

  trackEvent({
    eventName: 'Search Results Label Clicked',
    eventCategory: 'searchresults',
    eventAction: 'label_clicked_hot_property',
    eventLabel: listing.listingId,
    taxonomy,
  });
}

export function trackContactPressed(
  { listing, index }: ShownListing,
  search: Taxonomy,
  kind: ContactKind,
): void {
  trackEvent({
    eventName: kind === 'call' ? 'Click Call Agent' : 'Click Email Agent',
    taxonomy: {
      ...getListingTaxonomy(listing, search),
      context_dim_2: getSemanticScoreContextDim(listing.semanticKeywordsMatch?.score),
    },
    ecommerce: getPressRecord(listing, index),
  });
}

type FeedbackTaxonomy = TaxonomyOf<'Click Send Feedback'>;

export function buildSemanticFeedbackTaxonomy(
  search: Taxonomy,
  { filters }: SearchParams,
  listings: readonly ListingItem[],
): FeedbackTaxonomy {
  const scores = listings.flatMap(({ semanticKeywordsMatch }) => semanticKeywordsMatch?.score ?? []);
  return {
    ...search,
    ...RESULTS_TAXONOMY,
    position: 'body',
    search_source: 'semantic_search',
    property_type: filters.propertySubType?.join(','),
    context_dim_1:
      scores.length > 0 ? `min_score:${Math.min(...scores)}|max_score:${Math.max(...scores)}` : undefined,
  };
}

export function trackSemanticFeedbackRating(
  rating: SemanticFeedbackRating,
  taxonomy: FeedbackTaxonomy,
): void {
  trackEvent({
    eventName: 'Click Send Feedback',
    eventCategory: 'searchresults',
    eventAction: 'semantic_feedback_rating',
    eventLabel: rating,
    taxonomy,
  });
}

const BAR_PRESS = {
  eventName: 'Module Interaction',
  eventCategory: 'search_results',
  eventAction: 'click',
} as const;

export const trackFiltersButtonPress = () => trackEvent({ ...BAR_PRESS, eventLabel: 'filters_button' });

export const trackIdealFeaturesButtonPress = () =>
  trackEvent({ ...BAR_PRESS, eventLabel: 'ideal_features_button' });

export function trackSortApplied(sortOrder: SearchSortOrder, search?: Taxonomy): void {
  trackEvent({
    eventName: 'Sort Applied',
    taxonomy: { ...search, ...RESULTS_TAXONOMY, results_sort: sortOrder },
  });
}
