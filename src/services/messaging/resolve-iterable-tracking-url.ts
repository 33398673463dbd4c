import { DEEP_LINK_HOST } from '@/config';
import { messagingClient } from '@/platform/vendors/messaging';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';
import { getFirstPathSegment, tryParseURL } from '@/utils/url';

/** Longer than other link requests get, because here giving up loses the link. */
const TRACKING_TIMEOUT_MS = 5000;

const SIGN_IN_PATH = /^\/signin\/?$/;

/** The request carries no session, so the web site sends it from an account page on to sign-in. */
function recoverFromSigninRedirect(url: URL): URL | null {
  if (!SIGN_IN_PATH.test(url.pathname)) return url;
  const returnUrl = url.searchParams.get('return_url');
  return returnUrl ? tryParseURL(returnUrl, url.origin) : null;
}

/** The page that a click-tracking link leads to, on any host. Never rejects. */
export async function resolveIterableTrackingUrl(trackingUrl: string): Promise<string | null> {
  try {
    const response = await withTimeout(messagingClient.followTrackingLink(trackingUrl), TRACKING_TIMEOUT_MS);
    const finalUrl = tryParseURL(response.url);
    logger.info('Iterable tracking URL resolution', {
      requestHost: tryParseURL(trackingUrl)?.host ?? null,
      responseHost: finalUrl?.host ?? null,
      responsePathSegment: response.url ? getFirstPathSegment(finalUrl) : null,
      status: response.status,
    });

    const page = finalUrl && recoverFromSigninRedirect(finalUrl);
    return page && page.host !== DEEP_LINK_HOST.iterable ? page.href : null;
  } catch (error) {
    logger.captureException(error);
    return null;
  }
}
