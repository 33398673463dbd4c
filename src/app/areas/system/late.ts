// With these, the libraries for sheets, gestures, animation and maps stay out of the first script.
export { ModalSheetPanel } from '@/design-system/modal-sheet-panel';
export { SheetHost } from '@/design-system/sheet-host';
export { mapEngine } from '@/platform/ui/map-engine';
