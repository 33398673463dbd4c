import type { RootField } from '@/graphql';

type OwnContent = 'saved and hidden homes' | 'records' | 'none';

/** What each root field tells of what the user has saved, hidden or entered. A change of that makes its answer old. */
export const OWN_CONTENT: Record<RootField, OwnContent> = {
  allHiddenListingIds: 'saved and hidden homes',
  favourites: 'saved and hidden homes',
  savedListingSummaries: 'saved and hidden homes',

  propertiesMapSearch: 'records',
  propertiesSearch: 'records',
  property: 'records',
  savedSearchSummaries: 'records',
  user: 'records',
  userSortPreferencesV2: 'records',

  addressesByPostcode: 'none',
  agentAdditional: 'none',
  agentBranch: 'none',
  area: 'none',
  authConfig: 'none',
  componentRichTextById: 'none',
  eVChargingStations: 'none',
  geoSuggestion: 'none',
  getAreaAndPropertyAutocompletionSuggestions: 'none',
  getGeoDataFromCoordinates: 'none',
  getSortedListings: 'none',
  homeCheckInsights: 'none',
  idealFeatures: 'none',
  insightsArea: 'none',
  listing: 'none',
  listingDetails: 'none',
  listings: 'none',
  marketActivity: 'none',
  recommendedListings: 'none',
  searchListings: 'none',
  searchListingsByIds: 'none',
  supportedSmartTags: 'none',
  topLeadListingIds: 'none',
  valuationBranchesByUPRN: 'none',
};
