export { presentSavedSearch } from './present-saved-search';
export { propertyAlertRoute } from './property-alert-route';
export { savedSearchResolvers } from './saved-search-resolvers';
