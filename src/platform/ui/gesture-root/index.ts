export { GestureRoot } from './gesture-root';
export { GestureScrollView } from './gesture-scroll-view';
