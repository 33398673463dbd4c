export { leadResolvers } from './lead-resolvers';
