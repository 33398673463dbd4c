export { LineageProvider, registerInspector, useDesignModeSafe, useLineage, useTokenOverlay } from './gate';
export { colorToken, resolveColorToken } from './resolve-color-token';
export type {
  DesignMode,
  InspectedElement,
  Inspector,
  TokenEntry,
  TokenOverlayResult,
  TokenReport,
} from './types';
export { inspectHighlightStyles, useInspectionLayer } from './use-inspection-layer';
