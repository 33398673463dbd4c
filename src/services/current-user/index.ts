export { fetchUser } from './fetch-user';
export { initializeUser } from './initialize-user';
export { mapPermissionsToConsent } from './map-permissions-to-consent';
export { getFirstPropertyWthHomeOwnerRelationship } from './my-home';
export { getShownUprn, showHome, useShownUprn } from './shown-home';
export {
  askForSignInState,
  getSignedInUserId,
  getSignInState,
  useSignInState,
  type SignInState,
} from './sign-in-state';
export { useHasSession } from './use-has-session';
export { useFetchUser } from './use-fetch-user';
