import { useMemo, useState, type ComponentType, type PropsWithChildren } from 'react';

import {
  DesignModeContext,
  InspectionLayerContext,
  type DesignMode,
  type InspectedElement,
} from '@/design-system/inspection';
import { useLateModule } from '@/utils/late-modules';

import { InspectionLayer } from './inspection-layer';
import { useDesignMode } from './use-design-mode';

declare module '@/utils/late-modules' {
  interface LateModules {
    DesignModeOverlays: ComponentType;
  }
}

type State = Pick<DesignMode, 'isActive' | 'isPanelOpen' | 'isTokenOverlayOn' | 'selectedElement'>;

const OFF: State = { isActive: false, isPanelOpen: false, isTokenOverlayOn: false, selectedElement: null };

/** Puts the design inspector around the app. Its own overlays stand outside of what it inspects. */
export function DesignModeProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(OFF);
  const [operations] = useState(() => {
    const change = (changes: Partial<State>) => setState((current) => ({ ...current, ...changes }));
    return {
      activate: () => change({ isActive: true }),
      deactivate: () => setState(OFF),
      openPanel: () => change({ isPanelOpen: true }),
      closePanel: () => change({ isPanelOpen: false }),
      toggleTokenOverlay: () =>
        setState((current) => ({
          ...current,
          isTokenOverlayOn: !current.isTokenOverlayOn,
          selectedElement: null,
        })),
      selectElement: (element: InspectedElement | null) =>
        setState((current) => ({
          ...current,
          selectedElement: element?.id === current.selectedElement?.id ? null : element,
        })),
    };
  });
  const designMode = useMemo(() => ({ ...state, ...operations }), [state, operations]);

  return (
    <DesignModeContext value={designMode}>
      <InspectionLayerContext value={state.isTokenOverlayOn ? InspectionLayer : null}>
        {children}
      </InspectionLayerContext>
      {state.isActive && <LateOverlays />}
    </DesignModeContext>
  );
}

function LateOverlays() {
  const Overlays = useLateModule('DesignModeOverlays', useDesignMode().deactivate);
  return Overlays ? <Overlays /> : null;
}
