import { randomUUID } from '@/platform/system/crypto';
import { getUniqueId } from '@/platform/system/device';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { allowsPersonalAds, getCookieConsent } from '@/services/cookie-consent';
import { fetchUser } from '@/services/current-user';
import { getSession } from '@/services/network';
import { checkIfPushNotificationsEnabled } from '@/services/push';

import { getAnonymousId } from './anonymous-id';

type UserData = Awaited<ReturnType<typeof fetchUser>>;

const INSTANCE_ID = randomUUID();

let cachedUserData: UserData | undefined;

export function clearUserCache(): void {
  cachedUserData = undefined;
}

/** A signed-out user is read anew each time, which is how events learn of a sign-in. */
async function getUserData(): Promise<UserData> {
  if (!cachedUserData?.user?.email) cachedUserData = await fetchUser({ fetchPolicy: 'cache-only' });
  return cachedUserData;
}

/** Who the user is, and on which device and in which session. */
export async function getBaselayer() {
  const [userData, deviceId, appInstanceId, firebaseSessionId, session, isPushEnabled] = await Promise.all([
    getUserData(),
    getUniqueId(),
    firebaseAnalyticsClient.getAppInstanceId(),
    firebaseAnalyticsClient.getSessionId(),
    getSession(),
    checkIfPushNotificationsEnabled(),
  ]);
  const user = userData?.user;

  return {
    anonymous_id: getAnonymousId(),
    // Left out where nothing is known, which says nothing about a sign-out.
    signed_in_status: user && (user.loggedIn ? 'signed in' : 'signed out'),
    user_id: user?.userId?.toString(),
    user_uuid: user?.userUuid ?? '',
    user_consented_flag: allowsPersonalAds(getCookieConsent()),
    about_me_status: user?.senderPropertyStatus ?? undefined,
    user_creation_date: user?.creationDate ?? undefined,
    kvr_account_id: user?.userId ?? undefined,
    registered: user?.registered ?? undefined,
    registration_platform: user?.registrationSources?.[0] ?? undefined,
    device_id: deviceId,
    instance_id: INSTANCE_ID,
    user_cid: appInstanceId,
    ga_session_id: firebaseSessionId,
    base_session_id: session?.quarvosid,
    global_push_enabled: isPushEnabled,
  };
}
