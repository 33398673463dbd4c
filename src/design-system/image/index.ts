export { Image, type ImageProps } from './image';
export type { ImageName } from './image-registry';
