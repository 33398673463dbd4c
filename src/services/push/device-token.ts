import { LEGACY_API_KEY, LEGACY_API_ORIGIN, QUERY_TIMEOUT } from '@/config';
import { pushClient } from '@/platform/vendors/push';
import { getSession, post, type EndedSession, type Session } from '@/services/network';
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

async function sendToken(path: string, token: string, session: Session | undefined): Promise<boolean> {
  if (!LEGACY_API_KEY) return false;
  try {
    const answer = await post({
      url: LEGACY_API_ORIGIN + path,
      session,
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
  const success = await sendToken(REGISTER_PATH, token, await getSession());
  logger.info(`[setFCMToken]: FCM token set on backend, success: ${success}`);
  return success;
}

/** Tells the server to stop sending a session's alerts to this device. Never rejects. */
export async function deleteFCMToken({ credentials, pushToken }: EndedSession): Promise<boolean> {
  if (!pushToken) return false;
  logger.info('[deleteFCMToken]: deleting FCM token from backend');
  const success = await sendToken(UNREGISTER_PATH, pushToken, credentials);
  logger.info(`[deleteFCMToken]: FCM token deleted from backend, success: ${success}`);
  return success;
}
