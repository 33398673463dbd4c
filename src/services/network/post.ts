import { QUERY_TIMEOUT, REST_API_SIGNING_CONSTANT } from '@/config';
import { hexDigest } from '@/platform/system/crypto';
import { withTimeout } from '@/utils/async';

import { fetchWithHeaders } from './fetch-with-headers';
import type { Session } from './session';

type Form = { body?: Record<string, string>; isPublicApi?: boolean };

/** The form body of the older REST API: sorted by key and, for a public call, signed. */
export async function serialize({ body = {}, isPublicApi = false }: Form): Promise<string> {
  const entries = Object.entries(body).sort(([a], [b]) => a.localeCompare(b));
  const form = entries.map((entry) => entry.map(encodeURIComponent).join('=')).join('&');
  if (!isPublicApi) return form;

  const values = entries.map(([, value]) => value).join('');
  return `${form}&api_hash=${await hexDigest('SHA-1', REST_API_SIGNING_CONSTANT + values)}`;
}

/**
 * Resolves to the JSON answer whatever its status: this API reports failure in the body. A call that hangs
 * is aborted and rejects with a `TimeoutError`.
 */
export async function post({
  url,
  session,
  ...form
}: Form & { url: string; session?: Session }): Promise<unknown> {
  const request = new AbortController();
  const init = {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: await serialize(form),
    signal: request.signal,
  };
  const answer = fetchWithHeaders(url, init, session).then((response) => response.json());

  try {
    return await withTimeout(answer, QUERY_TIMEOUT.DEFAULT);
  } catch (error) {
    request.abort();
    throw error;
  }
}
