export const SYSTEM_LATE = {
  // With it, the libraries for sheets, gestures and animation stay out of the first script.
  SheetHost: () =>
    (require('@/design-system/sheet-host') as typeof import('@/design-system/sheet-host')).SheetHost,
};
