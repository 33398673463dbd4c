export { ListingCardContainer as ListingCard } from './listing-card-container';
export { ListingCardInner } from './listing-card-inner';
export { PHOTO_COUNTER_PROPS } from './photo-counter-props';
export { BuyingSchemeLabels } from './components/buying-scheme-labels';
export { GroupedImages } from './components/grouped-images';
export { Highlights } from './components/highlights';
export { ListingAvailabilityDate } from './components/listing-availability-date';
export { PropertyAttributes } from './components/property-attributes';
export { ScarcityLabel } from './components/scarcity-label';
export {
  SemanticMatchIndicator,
  SemanticMatchIndicatorActionSheetContent,
} from './components/semantic-match-indicator';
export { Tags } from './components/tags';
export { LISTING_CARD_TEST_ID } from './test-ids';
