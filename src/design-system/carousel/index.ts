export { Carousel } from './carousel';
export { CarouselArrows } from './carousel-arrows';
export { CarouselCounter } from './carousel-counter';
export { CAROUSEL_ASPECT_RATIO, CAROUSEL_TEST_ID } from './constants';
export { useCarouselAspectRatio } from './use-carousel-aspect-ratio';
