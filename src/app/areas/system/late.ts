export const SYSTEM_LATE = {
  // With these, the libraries for sheets, gestures, animation and maps stay out of the first script.
  SheetHost: () =>
    (require('@/design-system/sheet-host') as typeof import('@/design-system/sheet-host')).SheetHost,
  ModalSheetPanel: () =>
    (require('@/design-system/modal-sheet-panel') as typeof import('@/design-system/modal-sheet-panel'))
      .ModalSheetPanel,
  mapEngine: () =>
    (require('@/platform/ui/map-engine') as typeof import('@/platform/ui/map-engine')).mapEngine,
};
