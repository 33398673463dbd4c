export { MapMiniCard, MAX_CARD_WIDTH } from './map-mini-card';
export { SearchCardContent } from './search-card-content';
