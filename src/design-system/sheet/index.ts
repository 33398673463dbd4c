export { ActionSheetHeader } from './action-sheet-header';
export { GlobalSheetContext, useSheetManager } from './global-sheet-context';
export { GlobalSheetProvider } from './global-sheet-provider';
export { isSheetOpen, openSheet } from './open-sheet';
export type {
  SheetDefinition,
  SheetHostProps,
  SheetManager,
  /** @public */
  SheetPayloads,
  SheetRequest,
  SheetTable,
} from './types';
