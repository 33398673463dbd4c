export { FEATURES, type Feature } from './features';
export { generateHome } from './generate-home';
export type {
  Furnishing,
  HomeType,
  Letting,
  Listing,
  Picture,
  PriceChange,
  Section,
  Tenure,
} from './listing';
export { findListing, isAdvertised, LISTINGS, reductionOf } from './listings';
export { LISTING_IDS, TOP_LEAD_IDS } from './named-listings';
export { similarListings } from './similar-listings';
