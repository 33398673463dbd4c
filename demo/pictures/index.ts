export { drawPicture } from './draw-picture';
export { floorPlanName, logoName, parsePictureName, photoName } from './picture-name';
export type { HouseStyle, Scene } from './picture-name';
