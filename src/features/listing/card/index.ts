export { ListingCardContainer as ListingCard } from './listing-card-container';
export { ListingCardInner } from './listing-card-inner';
export { PHOTO_COUNTER_PROPS } from './photo-counter-props';
export { ListingAvailabilityDate } from './components/listing-availability-date';
export { getSpokenAttributes, PropertyAttributes } from './components/property-attributes';
export { SemanticMatchIndicatorActionSheetContent } from './components/semantic-match-indicator';
export { Tags } from './components/tags';
