export {
  askForSignInState,
  askForUser,
  askForUserInPassing,
  joinUserRequest,
  noteUserAnswer,
} from './ask-for-user';
export { fetchUser } from './fetch-user';
export { initializeUser, USER_WITH_LISTS } from './initialize-user';
export { mapPermissionsToConsent } from './map-permissions-to-consent';
export { getFirstPropertyWthHomeOwnerRelationship } from './my-home';
export { getShownUprn, showHome, useShownUprn } from './shown-home';
export { getSignedInUserId, getSignInState, type SignInState } from './sign-in-state';
export { useIsStranger } from './use-is-stranger';
export { useFetchUser, useSignInState } from './use-fetch-user';
