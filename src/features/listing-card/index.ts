export { ListingCardContainer as ListingCard } from './listing-card-container';
export { ListingCardInner } from './listing-card-inner';
export { BuyingSchemeLabels } from './pieces/buying-scheme-labels';
export { GROUPED_IMAGES_TEST_ID, GroupedImages } from './pieces/grouped-images';
export { Highlights, HIGHLIGHTS_TEST_ID } from './pieces/highlights';
export { ListingAvailabilityDate } from './pieces/listing-availability-date';
export { PropertyAttributes } from './pieces/property-attributes';
export { ScarcityLabel, type ScarcityVariant } from './pieces/scarcity-label';
export {
  SEMANTIC_MATCH_INDICATOR_SHEET_ID,
  SemanticMatchIndicator,
  SemanticMatchIndicatorActionSheetContent,
} from './pieces/semantic-match-indicator';
export { Tags } from './pieces/tags';
export { LISTING_CARD_TEST_ID } from './test-ids';
export type { ListingCardInnerProps, ListingCardProps } from './types';
