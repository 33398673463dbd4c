export { Illustration, ILLUSTRATION_ASPECT_RATIO } from './illustration';
export { illustrationRegistry, type IllustrationName } from './illustration-registry';
export { PictureRoom } from './picture-room';
export { WideIllustration } from './wide-illustration';
