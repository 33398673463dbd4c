import { OfflineError } from './errors';
import type { Session } from './session';
import { getStandardHeaders } from './standard-headers';

/** Each platform words a lost connection differently; this gives it one form. */
export async function fetchOrOffline(url: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  try {
    return await fetch(url, init);
  } catch (error) {
    throw init?.signal?.aborted ? error : new OfflineError(error);
  }
}

/** Carries the session, so it is for the product's own hosts only. The caller's headers win. */
export async function fetchWithHeaders(
  url: string,
  init: RequestInit = {},
  session?: Session,
): Promise<Response> {
  const headers = new Headers(await getStandardHeaders(session));
  new Headers(init.headers).forEach((value, name) => headers.set(name, value));
  return fetchOrOffline(url, { ...init, headers });
}
