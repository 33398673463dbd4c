export const CAROUSEL_ASPECT_RATIO = { phone: 1.5, tablet: 2 };

export const ENLARGE_HINT = 'Double tap to display the image in a larger frame';

export const CAROUSEL_TEST_ID = {
  carousel: 'carousel',
  image: 'carousel-image',
  placeholder: 'carousel-placeholder-image',
  counter: 'carousel-counter',
  imageViewer: 'carousel-image-viewer',
} as const;
