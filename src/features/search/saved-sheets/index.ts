export { SaveSearchActionSheetContent } from './save-search-action-sheet-content';
export { SearchActionsActionSheetContent } from './search-actions-action-sheet';
