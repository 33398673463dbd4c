import { useEffect, useRef, useState, type RefObject } from 'react';

import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import type { WebViewHandle } from '@/platform/ui/web-view';
import { useCookieConsent, type CookieConsent } from '@/services/cookie-consent';
import type { KnownUser } from '@/services/current-user';
import { removeSessionCookies, setCookie, setSessionCookies } from '@/services/network';
import { logger } from '@/utils/logger';

import { getWebCookieConsents } from './get-web-cookie-consents';

type Visitor = { user: KnownUser | undefined; withCredentials: boolean };

async function writeCookies({ user, withCredentials }: Visitor, consent: CookieConsent): Promise<void> {
  // First, because a refused consent cookie must not leave an earlier user signed in.
  if (!user?.loggedIn) await removeSessionCookies();

  const domain = `.${new URL(QUARVO_WEBVIEW_BASE_URL).hostname}`;
  await setCookie('cookie_consents', getWebCookieConsents(consent), { domain });
  await setCookie('hide_cookie_banner', '1', { domain });
  if (withCredentials && user?.loggedIn) await setSessionCookies();
}

/**
 * Keeps the site's cookies in step with the user and their consent. Answers true once the first run has
 * ended, well or not, so that the page's first request already carries them.
 */
export function useCookieSetup(webView: RefObject<WebViewHandle | null>, { user, withCredentials }: Visitor) {
  const consent = useCookieConsent();
  const [hasRun, setHasRun] = useState(false);
  const writtenFor = useRef<string>(undefined);

  useEffect(() => {
    let isLatest = true;
    const { personalised, advertising } = consent;
    const facts = [user?.loggedIn ? user.userId : null, withCredentials, personalised, advertising].join();

    writeCookies({ user, withCredentials }, consent)
      .then(() => {
        if (!isLatest) return;
        // A reload loses what was typed, so a change that the page cannot see is not worth one.
        if (facts !== writtenFor.current) webView.current?.reload();
        writtenFor.current = facts;
      }, logger.captureException)
      .finally(() => {
        if (isLatest) setHasRun(true);
      });

    return () => {
      isLatest = false;
    };
  }, [consent, user, webView, withCredentials]);

  return hasRun;
}
