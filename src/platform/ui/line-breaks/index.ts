export { BALANCED_LINES } from './balanced-lines';
