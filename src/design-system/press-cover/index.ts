export { PressCover } from './press-cover';
export { SettlingCover } from './settling-cover';
