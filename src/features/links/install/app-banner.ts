import { APP_BANNER_HOSTS } from '@/config';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

import { DESTINATION_TIMEOUT_MS, fetchDestination } from './fetch-destination';

export const APP_INSTALL_BANNER_FEATURE = 'app_install_banner';

export const isAppBannerLink = (link: URL) => APP_BANNER_HOSTS.includes(link.host);

export function getAppBannerToken(link: URL): string | undefined {
  if (!isAppBannerLink(link)) return undefined;
  return link.searchParams.get('token') || undefined;
}

/** The page that a banner link stands for, or null when that can't be found out. Any other link is its own page. */
export async function resolveAppBannerLink(link: URL): Promise<URL | null> {
  const token = getAppBannerToken(link);
  if (!token) return link;
  try {
    const destination = await withTimeout(fetchDestination(token), DESTINATION_TIMEOUT_MS);
    if (destination) return new URL(destination.url);
  } catch (error) {
    logger.error('Failed to resolve app banner link', { error, url: link.href });
  }
  return link.pathname === '/' ? null : link;
}
