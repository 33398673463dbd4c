export { ChangeCover } from './change-cover';
export { PressCover } from './press-cover';
export { SettlingCover } from './settling-cover';
