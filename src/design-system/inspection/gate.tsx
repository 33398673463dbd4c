import type { Inspector, LineageProviderProps, TokenOverlayResult, TokenReport } from './types';

const NO_LINEAGE: readonly string[] = [];

const NO_OVERLAY: TokenOverlayResult = {
  isInspectMode: false,
  isSelected: false,
  onSelectPress: () => {},
  onLayout: () => {},
};

// What release builds keep: no context is read and no state is held.
let inspector: Inspector = {
  useLineage: () => NO_LINEAGE,
  useTokenOverlay: () => NO_OVERLAY,
  useDesignModeSafe: () => null,
};

/** Plugs the design inspector in. It brings hooks of its own, so this has to precede the first render. */
export function registerInspector(implementation: Inspector) {
  inspector = implementation;
}

export const useLineage = () => inspector.useLineage();
export const useTokenOverlay = (report: TokenReport) => inspector.useTokenOverlay(report);
export const useDesignModeSafe = () => inspector.useDesignModeSafe();

export function LineageProvider({ name, children }: LineageProviderProps) {
  const Provider = inspector.LineageProvider;
  return Provider ? <Provider name={name}>{children}</Provider> : children;
}
