export { fetchUser } from './fetch-user';
export { initializeUser } from './initialize-user';
export { mapPermissionsToConsent } from './map-permissions-to-consent';
export { getFirstPropertyWthHomeOwnerRelationship, setMyHome } from './my-home';
export {
  askForSignInState,
  getSignedInUserId,
  getSignInState,
  useSignInState,
  type SignInState,
} from './sign-in-state';
export { useHasSession } from './use-has-session';
export { useFetchUser } from './use-fetch-user';
