import { IS_TABLET } from '@/platform/system/device';

/** The shape in which agents take their photos. */
export const PHOTO_ASPECT_RATIO = 1.5;

/** Across a whole tablet, one photo would be cut to a strip and still push the price out of sight. */
export const CAROUSEL_SHARE_OF_WIDTH = IS_TABLET ? 2 / 3 : 1;

/** Of the band of photos at the top of the page. */
export const PHOTOS_ASPECT_RATIO = PHOTO_ASPECT_RATIO / CAROUSEL_SHARE_OF_WIDTH;
