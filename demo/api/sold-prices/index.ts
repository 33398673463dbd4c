export { daysToSellIn, marketActivityOf } from './market-activity';
export { findReportedArea } from './reported-area';
export { homesInArea } from './sold-homes-search';
export { soldPriceResolvers } from './sold-price-resolvers';
