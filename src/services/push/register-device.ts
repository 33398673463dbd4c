import { QUERY_TIMEOUT } from '@/config';
import { pushClient } from '@/platform/vendors/push';
import { getSession, watchSession } from '@/services/network';
import { getItem, setItem, storage, StorageKeys } from '@/storage';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

import { getFCMToken, setFCMToken } from './device-token';
import { onPermissionAnswered } from './permission';

const { IS_PUSH_TOKEN_SPENT, REGISTERED_PUSH_TOKEN } = StorageKeys;

/**
 * The user has answered whether they allow notifications. The server may have dropped the phone while its alerts were
 * off.
 */
let mustRegisterAgain = false;
onPermissionAnswered(() => {
  mustRegisterAgain = true;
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

/** The token to register, unless the server has it already. */
async function findNewToken(): Promise<string | undefined> {
  const session = await getSession();
  const accessToken = session?.quarvoat;
  if (!accessToken || !(await pushClient.isEnabled())) return undefined;
  const token = await getFCMToken();
  if (!token) return undefined;
  const isNew = token !== getItem(REGISTERED_PUSH_TOKEN);
  return isNew || mustRegisterAgain ? token : undefined;
}

/**
 * Has the server send alerts here while a user is signed in and notifications are allowed, and ends those of the user
 * before. It sends no request when nothing has changed.
 */
export async function registerDevice(): Promise<void> {
  if (!(await dropSpentToken())) return;

  const hasSessionEnded = watchSession();
  const token = await findNewToken();
  if (!token) return;
  const isRegistered = await setFCMToken(token);
  if (!isRegistered || hasSessionEnded()) return;
  mustRegisterAgain = false;
  setItem(REGISTERED_PUSH_TOKEN, token);
}

/** Firebase renews a token now and then. */
export const onPushTokenRefreshed = pushClient.onTokenRefresh;
