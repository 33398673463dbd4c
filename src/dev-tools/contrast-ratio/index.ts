export { contrastRatio } from './contrast-ratio';
