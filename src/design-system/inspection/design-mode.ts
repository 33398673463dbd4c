import { createContext, use } from 'react';

export type TokenEntry = {
  category: 'colors' | 'borderWidths' | 'radii' | 'space' | 'sizes' | 'fonts' | 'fontGroups';
  name: string;
  value: string | number;
};

/** A component as it was when it was tapped. */
export type InspectedElement = {
  id: string;
  component: string;
  tokens: TokenEntry[];
  /** The components around it, outermost first. */
  lineage: readonly string[];
  metrics?: { width: number; height: number };
};

export type DesignMode = {
  isActive: boolean;
  isPanelOpen: boolean;
  /** Every component is covered by a layer that takes its taps. */
  isTokenOverlayOn: boolean;
  selectedElement: InspectedElement | null;
  activate: () => void;
  deactivate: () => void;
  openPanel: () => void;
  closePanel: () => void;
  toggleTokenOverlay: () => void;
  /** The element that is selected already is deselected. */
  selectElement: (element: InspectedElement | null) => void;
};

/** Development and demo builds provide it around the whole app. */
export const DesignModeContext = createContext<DesignMode | null>(null);

/** The design inspector, or null in a build without one. */
export const useDesignModeSafe = () => use(DesignModeContext);
