export { SaveSearchActionSheetContent } from './save-search-action-sheet-content';
export { SearchActionsActionSheetContentContainer } from './search-actions-action-sheet';
