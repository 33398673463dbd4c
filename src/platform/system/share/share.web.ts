import { logger } from '@/utils/logger';

import type { ShareLink, ShareOutcome } from './types';

async function copyLink(url: string): Promise<ShareOutcome> {
  try {
    await navigator.clipboard.writeText(url);
    return 'copied';
  } catch (error) {
    logger.warning('The browser refused to copy a link', { error });
    return 'failed';
  }
}

export const share: ShareLink = async ({ title, url }) => {
  if (!navigator.share) return copyLink(url);
  try {
    await navigator.share({ title, url });
    return 'shared';
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError' ? 'dismissed' : copyLink(url);
  }
};
