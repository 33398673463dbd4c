import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { writeCookie, type CookieOptions } from '@/platform/system/cookies';
import { logger } from '@/utils/logger';

import { getSession, type Session } from './session';

const SESSION_COOKIES: { name: string; key: keyof Session; options?: CookieOptions }[] = [
  { name: 'quarvosid', key: 'quarvosid' },
  { name: 'quarvopsid', key: 'quarvopsid' },
  // The site's scripts read the access token.
  { name: '__Host-quarvoat', key: 'quarvoat', options: { path: '/', secure: true, httpOnly: false } },
  { name: '__Host-quarvort', key: 'quarvort', options: { path: '/', secure: true, httpOnly: true } },
];

/** Writes a cookie for the product's site into the store that all web views share. */
export function setCookie(name: string, value: string, options: CookieOptions = {}): Promise<void> {
  return writeCookie(QUARVO_WEBVIEW_BASE_URL, name, value, options);
}

/** Lets the product's pages open as the signed-in user. */
export async function setSessionCookies(): Promise<void> {
  for (const { name, key, options } of SESSION_COOKIES) {
    // Read for each cookie, so that a sign-out in between is not undone.
    const value = (await getSession())?.[key];
    if (value) await setCookie(name, value, options);
  }
}

/** The consent cookies belong to the device and stay. Never rejects. */
export async function removeSessionCookies(): Promise<void> {
  await Promise.all(
    SESSION_COOKIES.map(({ name, options }) =>
      setCookie(name, '', { ...options, maxAge: 0 }).catch(logger.captureException),
    ),
  );
}
