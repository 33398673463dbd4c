/** The page and the map's drawer mark their sections alike. */
export const PROPERTY_DETAILS_TEST_IDS = {
  propertyDetailsScreen: 'property-details-screen',
  propertyDetailsScreenSkeleton: 'property-details-screen-skeleton',
  header: 'property-details-screen-header',
  skeletonLoader: 'property-details-skeleton-loader',
  closeButton: 'property-details-close-button',
  propertyInformation: 'property-details-screen-property-information',
  address: 'property-info-summary-address',
  attributes: 'property-info-attributes',
  alertButton: 'property-info-alert-button',
  trackButton: 'property-info-track-button',
  propertyTimeline: 'property-details-screen-property-timeline',
  propertyPriceEstimates: 'property-details-screen-property-price-estimates',
  propertyValuation: 'property-details-screen-property-valuation',
  propertyMap: 'property-details-screen-property-map',
  nearestStation: 'property-details-screen-nearest-station',
  remortgageCalculator: 'property-details-remortgage-calculator',
} as const;
