export { clearPictureCache, Picture, prefetchPicture } from './picture';
export type { PictureProps } from './types';
