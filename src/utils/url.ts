/** Null for a text that is no URL. */
export function tryParseURL(text: string, base?: string): URL | null {
  try {
    return new URL(text, base);
  } catch {
    return null;
  }
}

/** "/for-sale/details/1" gives "for-sale", the root "/", and what could not be parsed "unknown". */
export function getFirstPathSegment(url: URL | null): string {
  return url ? (url.pathname.split('/').find(Boolean) ?? '/') : 'unknown';
}

/** The text as it stands when its percent-encoding is broken. */
export function tryDecodeURIComponent(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
