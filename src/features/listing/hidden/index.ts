export { applyServerList, hideListing, unhideListing } from './changes';
export { HiddenListingCard } from './hidden-listing-card';
export {
  HIDDEN_LISTING_REASON_ACTION_SHEET_ID,
  HiddenListingReasonActionSheetContent,
} from './hidden-listing-reason-action-sheet';
export { HiddenListingsController } from './hidden-listings-controller';
export { isListingHidden, useHiddenChanges, useIsListingHidden } from './hidden-store';
export { HideListingButton } from './hide-listing-button';
