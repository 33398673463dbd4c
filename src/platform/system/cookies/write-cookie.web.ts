import { toCookieHeader, type CookieOptions } from './cookie-header';

/** A page can write cookies for its own host only, and none that is hidden from scripts. */
export async function writeCookie(url: string, name: string, value: string, options: CookieOptions) {
  if (new URL(url).hostname !== window.location.hostname) return;
  document.cookie = toCookieHeader(name, value, { ...options, httpOnly: false });
}
