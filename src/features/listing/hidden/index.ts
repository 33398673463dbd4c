export { hideListing } from './changes';
export { HiddenListingCard } from './hidden-listing-card';
export {
  HIDDEN_LISTING_REASON_ACTION_SHEET_ID,
  HiddenListingReasonActionSheetContent,
} from './hidden-listing-reason-action-sheet';
export { HideListingButton } from './hide-listing-button';
export { useListings } from './listings-context';
export { ListingsProvider } from './listings-provider';
export { useIsListingHidden } from './use-is-listing-hidden';
