import { LEGACY_API_KEY, LEGACY_API_ORIGIN, QUERY_TIMEOUT } from '@/config';
import { pushClient } from '@/platform/vendors/push';
import { getSession, post } from '@/services/network';
import { withTimeout } from '@/utils/async';
import { isRecord } from '@/utils/json';
import { logger } from '@/utils/logger';

const REGISTER_PATH = '/api/v2/user_add_mobile_token.js';
const UNREGISTER_PATH = '/api/v2/user_delete_mobile_token.js';

/** The token belongs to the messaging client, which is asked each time. Never rejects. */
export async function getFCMToken(): Promise<string | null> {
  try {
    const token = await withTimeout(pushClient.getToken(), QUERY_TIMEOUT.DEFAULT);
    if (token) return token;
  } catch (error) {
    logger.captureException(error);
  }
  logger.info('No FCM token found for this device');
  return null;
}

async function sendToken(path: string, token: string): Promise<boolean> {
  if (!LEGACY_API_KEY) return false;
  try {
    const session = await getSession();
    const answer = await post({
      url: LEGACY_API_ORIGIN + path,
      body: { api_key: LEGACY_API_KEY, session_id: session?.quarvosid ?? '', token },
      isPublicApi: true,
    });
    return isRecord(answer) && Boolean(answer.success);
  } catch (error) {
    logger.captureException(error);
    return false;
  }
}

/** Tells the server where to send this user's alerts. Never rejects. */
export async function setFCMToken(token: string): Promise<boolean> {
  logger.info('[setFCMToken]: setting FCM token on backend');
  const success = await sendToken(REGISTER_PATH, token);
  logger.info(`[setFCMToken]: FCM token set on backend, success: ${success}`);
  return success;
}

/** Tells the server to stop sending alerts to this device. Never rejects. */
export async function deleteFCMToken(): Promise<boolean> {
  logger.info('[deleteFCMToken]: Begin request to delete FCM token from backend');
  const token = await getFCMToken();
  if (!token) {
    logger.info('[deleteFCMToken]: NO FCM Token found');
    return false;
  }

  logger.info('[deleteFCMToken]: deleting FCM token from backend');
  const success = await sendToken(UNREGISTER_PATH, token);
  logger.info(`[deleteFCMToken]: FCM token deleted from backend, success: ${success}`);
  return success;
}

/**
 * Sign-out's first step, while the session still stands. Deleting the token at Firebase as well stops the
 * alerts even where our server did not hear of it. Never rejects.
 */
export async function removePushToken(): Promise<void> {
  try {
    logger.info('Attempting FCM token deletion from backend and Firebase.');
    await deleteFCMToken();
    await withTimeout(pushClient.deleteToken(), QUERY_TIMEOUT.DEFAULT);
    logger.info('FCM token deletion was successful or completed.');
  } catch (error) {
    logger.error('FCM token deletion failed, proceeding with backend sign out.');
    logger.captureException(error);
  }
}
