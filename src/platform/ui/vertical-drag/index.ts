export { VERTICAL_DRAG_PROPS } from './vertical-drag-props';
