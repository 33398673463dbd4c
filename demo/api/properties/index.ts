export { presentProperty } from './present-property';
export { presentEquity } from './present-tracking';
export { propertyResolvers } from './property-resolvers';
