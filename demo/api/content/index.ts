export { contentResolvers } from './content-resolvers';
