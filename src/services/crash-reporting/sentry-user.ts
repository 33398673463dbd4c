import { sentryClient } from '@/platform/vendors/sentry';

type User = {
  /** The account's number, or the anonymous id while there is no account. */
  userId?: number | string | null;
  creationDate?: string | null;
  registrationSources?: readonly (string | null)[] | null;
};

export function setSentryUser({ userId, creationDate, registrationSources }: User): void {
  const user = {
    ...(userId != null && { id: userId }),
    ...(creationDate != null && { createdAt: creationDate }),
    ...(registrationSources != null && { registrationSources }),
  };
  if (Object.keys(user).length > 0) sentryClient.setUser(user);
}

export function clearSentryUser(): void {
  sentryClient.setUser({ id: undefined, createdAt: undefined, registrationSources: undefined });
}
