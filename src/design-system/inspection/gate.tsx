import {
  createContext,
  use,
  useMemo,
  type ComponentType,
  type PropsWithChildren,
  type ReactElement,
} from 'react';

import { IS_DEMO, IS_DEV } from '@/config';

import type { InspectedElement, TokenEntry } from './design-mode';

export type InspectionLayerProps = Pick<InspectedElement, 'component' | 'lineage'> & {
  /** Called when the component is tapped in inspection, never while it renders. */
  getTokens: () => TokenEntry[];
};

/** Release builds hold no inspector, so nothing there asks for one. */
const HAS_INSPECTOR = IS_DEV || IS_DEMO;

/** Null unless the inspector is on. Reading this is then all that the inspector costs a component. */
export const InspectionLayerContext = createContext<ComponentType<InspectionLayerProps> | null>(null);

const LineageContext = createContext<readonly string[]>([]);

type LineageProps = PropsWithChildren<{ name: string }>;

function Lineage({ name, children }: LineageProps) {
  const outer = use(LineageContext);
  const lineage = useMemo(() => [...outer, name], [outer, name]);
  return <LineageContext value={lineage}>{children}</LineageContext>;
}

/** Names a component to the inspectable components in it. */
export const LineageProvider = HAS_INSPECTOR ? Lineage : ({ children }: LineageProps) => children;

/**
 * Reports a component's tokens to the design inspector. Draw the result as the component's last child:
 * it is null, or while inspecting a layer that covers the component and takes its taps.
 *
 *     const inspectionLayer = useInspectionLayer('Pill', () => [colorToken(background)]);
 */
export function useInspectionLayer(component: string, getTokens: () => TokenEntry[]): ReactElement | null {
  if (!HAS_INSPECTOR) return null;

  const InspectionLayer = use(InspectionLayerContext);
  if (!InspectionLayer) return null;
  return <InspectionLayer component={component} getTokens={getTokens} lineage={use(LineageContext)} />;
}
