export { applyServerList, hideListing } from './changes';
export { HIDDEN_LISTING_CARD_COPY, HiddenListingCard } from './hidden-listing-card';
export {
  HIDDEN_LISTING_REASON_ACTION_SHEET_ID,
  HIDDEN_LISTING_REASON_ACTION_SHEET_TEST_IDS,
  HiddenListingReasonActionSheetContent,
} from './hidden-listing-reason-action-sheet';
export { useIsListingHidden } from './hidden-store';
export { HIDE_LISTING_BUTTON_TEST_ID, HideListingButton } from './hide-listing-button';
export { ListingsContext, useListings } from './listings-context';
export { ListingsProvider } from './listings-provider';
export { HIDDEN_LISTING_REASON_OPTIONS, valueToLabelMap } from './reason-options';
