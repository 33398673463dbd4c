import { IS_TABLET } from '@/platform/system/device';

export const CAROUSEL_ASPECT_RATIO = IS_TABLET ? 2 : 1.5;

/** A frame that is wider than its photo gives up the road before the roof. */
export const PHOTO_POSITION = { top: '25%', left: '50%' };

export const ENLARGE_HINT = 'Double tap to display the image in a larger frame';

export const CAROUSEL_TEST_ID = {
  carousel: 'carousel',
  image: 'carousel-image',
  placeholder: 'carousel-placeholder-image',
  counter: 'carousel-counter',
  imageViewer: 'carousel-image-viewer',
  modal: 'carousel-image-viewer',
} as const;
