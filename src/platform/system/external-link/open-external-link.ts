import { ANDROID_PLAY_STORE_URL, ANDROID_PLAY_STORE_WEB_URL } from '@/config';
import { IS_ANDROID } from '@/platform/system/device';
import { leaveApp } from '@/platform/system/leave-app';
import { logger } from '@/utils/logger';

import { openAddress } from './open-address';

type ExternalLink = { type: 'url'; url: string } | { type: 'phone'; phone: string };

/** Addresses come from servers and editors, who must not decide which app the phone starts. */
export const canOpenExternally = (address: string) => /^(https?|mailto|tel):/i.test(address.trim());

async function tryToOpen(address: string): Promise<boolean> {
  try {
    await leaveApp(() => openAddress(address));
    return true;
  } catch (error) {
    logger.error('Could not open an outside address', { error });
    return false;
  }
}

/** Opens the system's browser, mail app or dialler. Never rejects; answers whether something opened. */
export async function openExternalLink(link: ExternalLink): Promise<boolean> {
  const address = link.type === 'phone' ? `tel:${link.phone.replace(/\s/g, '')}` : link.url.trim();
  if (!canOpenExternally(address)) {
    logger.warning('Refused to open an outside address', { address });
    return false;
  }
  return tryToOpen(address);
}

/** For a link that the user pressed in a web page: any app that takes it may open. Never rejects. */
export async function openInMatchingApp(address: string): Promise<void> {
  try {
    // Not asked first whether there is one: Android says no for each scheme that the manifest does not list.
    await leaveApp(() => openAddress(address));
  } catch (error) {
    // Every phone should have a browser, a mail app and a dialler. Without another app, nothing happens.
    if (canOpenExternally(address)) logger.captureException(error);
  }
}

/** Opens the app's page in the Play Store, or on the store's web site where that fails. */
export async function openStorePage(): Promise<boolean> {
  if (IS_ANDROID && (await tryToOpen(ANDROID_PLAY_STORE_URL))) return true;
  return tryToOpen(ANDROID_PLAY_STORE_WEB_URL);
}
