export const AuthorizationStatus = {
  NOT_DETERMINED: 'NOT_DETERMINED',
  DENIED: 'DENIED',
  AUTHORIZED: 'AUTHORIZED',
  PROVISIONAL: 'PROVISIONAL',
  EPHEMERAL: 'EPHEMERAL',
} as const;

export type AuthorizationStatus = (typeof AuthorizationStatus)[keyof typeof AuthorizationStatus];

/** The app has no messaging client yet, so it has never asked for the permission. */
export function getAuthorizationStatus(): Promise<AuthorizationStatus> {
  return Promise.resolve(AuthorizationStatus.NOT_DETERMINED);
}
