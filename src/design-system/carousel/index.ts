export { Carousel } from './carousel';
export { CarouselArrows } from './carousel-arrows';
export {
  /** @internal */
  CAROUSEL_ASPECT_RATIO,
} from './constants';
export { useCarouselAspectRatio } from './use-carousel-aspect-ratio';
