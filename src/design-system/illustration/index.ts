export { Illustration } from './illustration';
export { illustrationRegistry, type IllustrationName } from './illustration-registry';
export { PictureRoom } from './picture-room';
