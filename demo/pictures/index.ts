export { drawPicture } from './draw-picture';
export { encodePhoto } from './encode-photo';
export { FLOOR_NAMES, floorPlanName, logoName, parsePictureName, photoName } from './picture-name';
export type { HouseStyle, Scene } from './picture-name';
