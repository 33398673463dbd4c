export {
  DesignModeContext,
  useDesignModeSafe,
  type DesignMode,
  type InspectedElement,
  type TokenEntry,
} from './design-mode';
export {
  InspectionLayerContext,
  LineageProvider,
  useInspectionLayer,
  type InspectionLayerProps,
} from './gate';
export { colorToken } from './resolve-color-token';
