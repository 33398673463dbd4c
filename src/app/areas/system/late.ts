import { ModalSheetPanel } from '@/design-system/modal-sheet-panel';
import { SheetHost } from '@/design-system/sheet-host';
import { mapEngine } from '@/platform/ui/map-engine';

export const SYSTEM_LATE = {
  // With these, the libraries for sheets, gestures, animation and maps stay out of the first script.
  SheetHost: () => SheetHost,
  ModalSheetPanel: () => ModalSheetPanel,
  mapEngine: () => mapEngine,
};
