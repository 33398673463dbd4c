export { getFloorPlans, type FloorPlanSet } from './floor-plans';
export {
  getMobileImageURI,
  getMobileImageURIWithQuality,
  mediaToUri,
  mediaToUri as getListingImageUris2,
  toSmallImageURI,
  type ImageQuality,
  type WindowSize,
} from './image-addresses';
export type { ListingItem, RoomCounts, SemanticKeywordsMatch } from './listing-item';
export { mapListingDataToListingItem, type ListingRecord } from './map-listing-data';
export {
  extractRoomCounts,
  getHighlightsFromListing,
  getMobileImageURIsFromGallery,
  getMobilePriceFromListing,
  mapListingToMobileResult,
  type SearchResultListing,
} from './map-search-listing';
export { extractRegularIds, mapGqlToRest } from './map-search-reply';
export { hasValidPriceQualifier, isDerivedSizeSource, isPOA, PRICE_COMING_SOON } from './price-and-size';
export { getPropertyCategory, getPropertyIcon, type PropertyCategory } from './property-type';
export { parseRichText, parseRichTextContent } from './rich-text';
export { saveContactedListing } from './save-contacted-listing';
export {
  emptyAnalyticsEcommerce,
  emptyAnalyticsTaxonomy,
  emptySearchGeoData,
  emptySearchResults,
  type SearchAnalyticsTaxonomy,
  type SearchResultsData,
} from './search-results-data';
export type { Sparse } from './sparse';
export {
  getLastUpdate,
  getListingStatus,
  getListingStatusSummary,
  getListingStatusTags,
  getListingSummaryStatusPillColor,
} from './status';
export {
  convertTagsToStrings,
  getBuyingSchemeLabels,
  getFilteredTags,
  getTags,
  HOMEOWNER_TAG,
  isViewableRelationship,
  LANDLORD_TAG,
  PREMIUM_TAG,
  TENANT_TAG,
  type ColouredTag,
  type TagColour,
  type TagInputs,
  type TagSection,
} from './tags';
