export { isMyAccountPath, navigateDeepLink } from './navigate-deep-link';
