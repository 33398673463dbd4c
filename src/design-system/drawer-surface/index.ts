export { Grip, surfaceStyles } from './drawer-surface';
