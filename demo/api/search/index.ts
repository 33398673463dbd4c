export { runSearch } from './run-search';
export { searchResolvers } from './search-resolvers';
