import type { ComponentType, PropsWithChildren } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export type TokenEntry = {
  category: 'colors' | 'borderWidths' | 'radii' | 'space' | 'sizes' | 'fonts' | 'fontGroups';
  name: string;
  value: string | number;
};

export type TokenReport = {
  component?: string;
  /** Called when the component is tapped in inspection, never while it renders. */
  getTokens: () => TokenEntry[];
};

export type TokenOverlayResult = {
  isInspectMode: boolean;
  isSelected: boolean;
  onSelectPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

export type InspectedElement = {
  id: string;
  component: string;
  tokens: TokenEntry[];
  lineage: readonly string[];
  metrics?: { width: number; height: number };
};

export type DesignMode = {
  isActive: boolean;
  isPanelOpen: boolean;
  isTokenOverlayOn: boolean;
  selectedElement: InspectedElement | null;
  activate: () => void;
  deactivate: () => void;
  openPanel: () => void;
  closePanel: () => void;
  toggleTokenOverlay: () => void;
  selectElement: (element: InspectedElement | null) => void;
};

export type LineageProviderProps = PropsWithChildren<{ name: string }>;

export type Inspector = {
  LineageProvider?: ComponentType<LineageProviderProps>;
  useLineage: () => readonly string[];
  useTokenOverlay: (report: TokenReport) => TokenOverlayResult;
  useDesignModeSafe: () => DesignMode | null;
};
