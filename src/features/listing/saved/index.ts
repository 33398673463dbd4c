export { useIsListingSaved } from './favourites-store';
export { SaveListingButtonContainer as SaveListingButton } from './save-listing-button-container';
export { handleToggleSaveListing, useIsToggling } from './toggle-save-listing';
export { useFetchUserWithFavourites } from './use-fetch-user-with-favourites';
