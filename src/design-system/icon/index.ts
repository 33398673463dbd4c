export { renderDrawing, type Drawing, type DrawingProps } from './drawing';
export { DEFAULT_ICON_SIZE, Icon } from './icon';
export { iconRegistry, type IconName } from './icon-registry';
