export { getSignedInUserId, isSignedIn } from './cached-user';
export { fetchUser } from './fetch-user';
export { initializeUser } from './initialize-user';
export { mapPermissionsToConsent } from './map-permissions-to-consent';
export { getFirstPropertyWthHomeOwnerRelationship, setMyHome } from './my-home';
export { useFetchUser } from './use-fetch-user';
