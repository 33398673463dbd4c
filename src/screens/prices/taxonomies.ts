const section = 'house-prices';

export const LANDING_TAXONOMY = {
  screen: 'housePricesLanding',
  activity: 'house_prices_search_home',
  section,
};

export const RESULTS_TAXONOMY = {
  screen: 'housePricesSearchResults',
  activity: 'house_prices_search_results',
  section,
};

export const DETAILS_TAXONOMY = {
  screen: 'housePricesPropertyDetailsPage',
  activity: 'property_details',
  section,
};

export const DETAILS_HEADER_TAXONOMY = { ...DETAILS_TAXONOMY, position: 'header' };
