export { drawPicture } from './draw-picture';
export { encodePhoto } from './encode-photo';
export {
  energyChartName,
  FLOOR_NAMES,
  floorPlanName,
  logoName,
  parsePictureName,
  photoName,
} from './picture-name';
export { writePdf, type PdfPage } from './write-pdf';
export type { HouseStyle, Scene } from './picture-name';
