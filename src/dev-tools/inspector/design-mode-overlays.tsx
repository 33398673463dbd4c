import { DesignModePanel } from './components/design-mode-panel';
import { FloatingToggle } from './components/floating-toggle';
import { InspectBanner } from './components/inspect-banner';

export function DesignModeOverlays() {
  return (
    <>
      <FloatingToggle />
      <DesignModePanel />
      <InspectBanner />
    </>
  );
}
