export { fetchUser } from './fetch-user';
export { fetchUserWithLists, initializeUser } from './initialize-user';
export { getSignedInUserId, isSignedIn, useIsSignedIn, useLastUserId } from './is-signed-in';
export { mapPermissionsToConsent } from './map-permissions-to-consent';
export { getFirstPropertyWthHomeOwnerRelationship } from './my-home';
export { getShownUprn, showChosenHome, showFirstHome, showHome, useShownUprn } from './shown-home';
export { useFetchUser, type KnownUser } from './use-fetch-user';
