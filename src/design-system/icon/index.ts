export { renderDrawing, type Drawing, type DrawingProps } from './drawing';
export { DEFAULT_ICON_SIZE, Icon, type IconProps } from './icon';
export { iconRegistry, type IconName } from './icon-registry';
