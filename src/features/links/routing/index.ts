export { makeWayForLink, onLinkOpening } from './make-way';
export { isMyAccountPath, navigateDeepLink } from './navigate-deep-link';
