export { FailedPicture } from './failed-picture';
export { Image } from './image';
export { LoadsPicturesContext } from './loads-pictures-context';
