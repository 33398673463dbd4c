export { aboutListing } from './about-listing';
export { getContactedListings, saveContactedListing, useContactedListings } from './contacted-listings';
export { getFloorPlans, type FloorPlanSet } from './floor-plans';
export {
  getMobileImageURI,
  mediaToUri,
  mediaToUri as getListingImageUris2,
  toPhotoAddress,
  toSmallImageURI,
} from './image-addresses';
export type { ListingItem, RoomCounts } from './listing-item';
export { mapListingDataToListingItem } from './map-listing-data';
export {
  getMobileImageURIsFromGallery,
  mapListingToMobileResult,
  type SearchResultListing,
} from './map-search-listing';
export { extractRegularIds, mapGqlToRest } from './map-search-reply';
export { hasValidPriceQualifier, isDerivedSizeSource, isPOA, PRICE_COMING_SOON } from './price-and-size';
export { getPropertyCategory, getPropertyIcon } from './property-type';
export { parseRichText, parseRichTextContent } from './rich-text';
export {
  emptySearchResults,
  type SearchAnalyticsTaxonomy,
  type SearchResultsData,
} from './search-results-data';
export type { Sparse } from './sparse';
export {
  getLastUpdate,
  getListingStatus,
  getListingStatusTags,
  getListingSummaryStatusPillColor,
  isThePropertyAvailable,
  readStatusSummary,
} from './status';
export {
  getBuyingSchemeLabels,
  getFilteredTags,
  getTags,
  isViewableRelationship,
  type ColouredTag,
  type TagColour,
  type TagInputs,
} from './tags';
