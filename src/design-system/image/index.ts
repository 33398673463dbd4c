export { Image } from './image';
export type { ImageName } from './image-registry';
