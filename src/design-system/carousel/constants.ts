export const CAROUSEL_ASPECT_RATIO = { phone: 1.5, tablet: 2 };

/** Where a photo is too high for its frame, more is cut off its foot (the road) than off its top (the roof). */
export const PHOTO_POSITION = { top: '25%', left: '50%' };

export const ENLARGE_HINT = 'Double tap to display the image in a larger frame';

export const CAROUSEL_TEST_ID = {
  carousel: 'carousel',
  image: 'carousel-image',
  placeholder: 'carousel-placeholder-image',
  counter: 'carousel-counter',
  imageViewer: 'carousel-image-viewer',
} as const;
