export {
  IMAGE_HEIGHT,
  IMAGE_WIDTH,
  IMAGE_WIDTH_CAROUSEL,
  MapMiniCard,
  MAX_CARD_WIDTH,
} from './map-mini-card';
export { SearchCardContent } from './search-card-content';
