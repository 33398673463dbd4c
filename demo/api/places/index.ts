export { toPolygon, toPosition } from './geo-json';
export { placeResolvers, suggestPlaces } from './place-resolvers';
