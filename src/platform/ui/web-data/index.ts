export { WebDataEraser } from './web-data-eraser';
