import type * as Library from '@preeternal/react-native-cookie-manager';

import { toCookieHeader, type CookieOptions } from './cookie-header';

/** Resolves once the cookie is in the store that all web views share. */
export async function writeCookie(url: string, name: string, value: string, options: CookieOptions) {
  // The demo server speaks plain HTTP, for which the store holds no secure cookies.
  if (options.secure && !url.startsWith('https:')) return;

  const library: typeof Library = require('@preeternal/react-native-cookie-manager');
  // As a header, so that no Domain is added: a "__Host-" cookie with one is refused.
  const isAccepted = await library.default.setFromResponse(url, toCookieHeader(name, value, options));
  if (!isAccepted) throw new Error(`The cookie store refused ${name}`);
}
