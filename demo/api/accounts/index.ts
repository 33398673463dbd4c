export { accountResolvers } from './account-resolvers';
export { signInResolvers } from './sign-in-resolvers';
