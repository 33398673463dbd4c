import { DEEP_LINK_HOST, QUARVO_API_BASE_URL } from '@/config';

const APP_SCHEME = /^quarvo[a-z]*:\/\//;

/** A link in one of the app's own schemes would, from a web view, go back to the system and open the app again. */
export const toWebForm = (url: string) => url.replace(APP_SCHEME, 'https://');

/** The web origin is named because the demo's lies outside the product's domain. */
export function isProductLink({ protocol, host }: URL): boolean {
  const domain = DEEP_LINK_HOST.quarvo;
  const isOurs = host === domain || host.endsWith(`.${domain}`) || host === new URL(QUARVO_API_BASE_URL).host;
  return isOurs && (protocol === 'https:' || protocol === 'http:');
}

/** For reports only: this is far looser than the test that lets a link in. */
export function getSearchSource(link: URL | null): string {
  if (!link) return 'unknown';
  if (link.host.includes(DEEP_LINK_HOST.iterable)) return 'iterable';
  return link.host.includes(DEEP_LINK_HOST.quarvo) || isProductLink(link) ? 'organic' : 'unknown';
}
