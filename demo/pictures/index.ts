export { drawPicture } from './draw-picture';
export { FLOOR_NAMES, floorPlanName, logoName, parsePictureName, photoName } from './picture-name';
export type { HouseStyle, Scene } from './picture-name';
