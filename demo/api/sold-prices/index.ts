export { daysToSellIn, marketActivityOf, type MarketSlice } from './market-activity';
export { homesInArea } from './sold-homes-search';
export { soldPriceResolvers } from './sold-price-resolvers';
