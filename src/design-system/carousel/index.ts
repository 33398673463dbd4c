export { Carousel, type CarouselProps } from './carousel';
export { CarouselArrows } from './carousel-arrows';
export { CAROUSEL_COUNTER_TEST_ID, CarouselCounter } from './carousel-counter';
export { CAROUSEL_ASPECT_RATIO, CAROUSEL_TEST_ID } from './constants';
export { useCarouselAspectRatio } from './use-carousel-aspect-ratio';
