export { daysToSellIn, marketActivityOf } from './market-activity';
export { homesInArea } from './sold-homes-search';
export { soldPriceResolvers } from './sold-price-resolvers';
