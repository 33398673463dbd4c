export const CAROUSEL_ASPECT_RATIO = { phone: 1.5, tablet: 2 };

/** A frame that is wider than its photo gives up the road before the roof. */
export const PHOTO_POSITION = { top: '25%', left: '50%' };

export const ENLARGE_HINT = 'Double tap to display the image in a larger frame';

export const CAROUSEL_TEST_ID = {
  carousel: 'carousel',
  image: 'carousel-image',
  placeholder: 'carousel-placeholder-image',
  counter: 'carousel-counter',
  imageViewer: 'carousel-image-viewer',
} as const;
