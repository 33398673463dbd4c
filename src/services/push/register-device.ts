import { QUERY_TIMEOUT } from '@/config';
import { pushClient } from '@/platform/vendors/push';
import { getSession, watchSession } from '@/services/network';
import { getItem, setItem, storage, StorageKeys } from '@/storage';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

import { getFCMToken, setFCMToken } from './device-token';
import { onPermissionAnswered } from './permission';

const { IS_PUSH_TOKEN_SPENT, REGISTERED_PUSH_TOKEN } = StorageKeys;

/** An answer has the phone registered again, as the server may have dropped it while its alerts were off. */
let isAnswered = false;
onPermissionAnswered(() => {
  isAnswered = true;
});

/**
 * Deletes the push token of the last session, so that its alerts can't arrive even if our server has not heard of the
 * sign-out. Answers false when Firebase could not be reached, as without a network.
 */
async function dropSpentToken(): Promise<boolean> {
  if (!storage.getBoolean(IS_PUSH_TOKEN_SPENT)) return true;
  try {
    await withTimeout(pushClient.deleteToken(), QUERY_TIMEOUT.DEFAULT);
    storage.remove(IS_PUSH_TOKEN_SPENT);
    return true;
  } catch (error) {
    logger.warning('The push token could not be deleted yet', { error });
    return false;
  }
}

async function findNewToken(): Promise<string | undefined> {
  const session = await getSession();
  if (!session?.quarvoat || !(await pushClient.isEnabled())) return undefined;
  const token = await getFCMToken();
  return token && (isAnswered || token !== getItem(REGISTERED_PUSH_TOKEN)) ? token : undefined;
}

/**
 * Has the server send alerts here while a user is signed in and notifications are allowed, and ends those of the user
 * before. It sends no request when nothing has changed.
 */
export async function registerDevice(): Promise<void> {
  if (!(await dropSpentToken())) return;

  const hasSessionEnded = watchSession();
  const token = await findNewToken();
  if (!token || !(await setFCMToken(token)) || hasSessionEnded()) return;
  isAnswered = false;
  setItem(REGISTERED_PUSH_TOKEN, token);
}

/** Firebase renews a token now and then. */
export const onPushTokenRefreshed = pushClient.onTokenRefresh;
