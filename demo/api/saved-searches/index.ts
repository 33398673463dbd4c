export { presentSavedSearch } from './present-saved-search';
export { savedSearchResolvers } from './saved-search-resolvers';
