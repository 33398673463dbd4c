import { AD_SERVICE_HOST } from '@/config';
import { mapURLtoScreen } from '@/navigation';

import { isQuarvoUrl, isSamePage } from './page-addresses';

/** Load it in the view, hand it to another app, do nothing, or open its native screen. */
export type NavigationDecision = 'allow' | 'external' | 'block' | 'deeplink';

export type OpenedPage = { startUrl: string; withCredentials: boolean };

export function decideNavigation(url: string, { startUrl, withCredentials }: OpenedPage): NavigationDecision {
  if (url && !/^(https?:\/\/|about:)/i.test(url)) return 'external';
  // The start page may have a native route too, which would open this screen over and over.
  if (!withCredentials || /^about:/i.test(url) || isSamePage(url, startUrl)) return 'allow';

  if (url.includes(AD_SERVICE_HOST)) return 'block';
  if (!isQuarvoUrl(url)) return 'allow';
  if (mapURLtoScreen(url)) return 'deeplink';
  return url.includes('signin') ? 'block' : 'external';
}
