export { myHomeResolvers } from './my-home-resolvers';
export { presentTrackedHomes } from './present-tracked-homes';
