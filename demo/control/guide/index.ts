export { CHAPTERS, SCREENS } from './chapters';
