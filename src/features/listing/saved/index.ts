export { useIsListingSaved } from './favourites-store';
export { useSaveListing, useToggleSaveListing, useUnSaveListing } from './hooks';
export type { SaveRequest } from './save-listing';
export { SAVE_LISTING_BUTTON_TEST_ID } from './save-listing-button';
export {
  SaveListingButtonContainer,
  SaveListingButtonContainer as SaveListingButton,
} from './save-listing-button-container';
export { handleToggleSaveListing, type ToggleRequest } from './toggle-save-listing';
export { useFetchUserWithFavourites } from './use-fetch-user-with-favourites';
