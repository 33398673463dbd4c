import type * as Library from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import { IS_FIREBASE_CONFIGURED } from '@/platform/vendors/firebase';

import { AuthorizationStatus, type PushClient } from './types';

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
const ANDROID_13 = 33;

const STATUS_BY_CODE = new Map<number, AuthorizationStatus>([
  [-1, AuthorizationStatus.NOT_DETERMINED],
  [0, AuthorizationStatus.DENIED],
  [1, AuthorizationStatus.AUTHORIZED],
  [2, AuthorizationStatus.PROVISIONAL],
  [3, AuthorizationStatus.EPHEMERAL],
]);

let hasAsked = false;

/** Answers nothing in a build without Firebase, which has no token and gets no pushes. */
function call<Result>(operation: (library: typeof Library, messaging: Library.Messaging) => Result) {
  if (!IS_FIREBASE_CONFIGURED) return undefined;

  const library: typeof Library = require('@react-native-firebase/messaging');
  return operation(library, library.getMessaging());
}

const hasRuntimePermission = () => Number(Platform.Version) >= ANDROID_13;

async function getStatusWithoutFirebase(): Promise<AuthorizationStatus> {
  if (!hasRuntimePermission() || (await PermissionsAndroid.check(POST_NOTIFICATIONS))) {
    return AuthorizationStatus.AUTHORIZED;
  }
  return hasAsked ? AuthorizationStatus.DENIED : AuthorizationStatus.NOT_DETERMINED;
}

async function getStatus(): Promise<AuthorizationStatus> {
  const code = await call((library, messaging) => library.hasPermission(messaging));
  if (code === undefined) return getStatusWithoutFirebase();
  return STATUS_BY_CODE.get(code) ?? AuthorizationStatus.DENIED;
}

export const pushClient: PushClient = {
  hasRuntimePermission,
  getStatus,

  async isEnabled() {
    if (hasRuntimePermission()) return PermissionsAndroid.check(POST_NOTIFICATIONS);
    const status = await getStatus();
    return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
  },

  async requestPermission() {
    // Older versions have nothing to ask. Firebase's own request would answer "authorized" there even
    // when the user has switched notifications off.
    if (!hasRuntimePermission()) return getStatus();

    const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
    hasAsked = true;
    return answer === 'granted' ? AuthorizationStatus.AUTHORIZED : AuthorizationStatus.DENIED;
  },

  getToken: async () => (await call((library, messaging) => library.getToken(messaging))) || null,
  deleteToken: async () => call((library, messaging) => library.deleteToken(messaging)),
  onTokenRefresh: (listener) =>
    call((library, messaging) => library.onTokenRefresh(messaging, listener)) ?? (() => {}),

  getInitialNotification: async () =>
    (await call((library, messaging) => library.getInitialNotification(messaging))) ?? null,
  onNotificationOpenedApp: (listener) =>
    call((library, messaging) => library.onNotificationOpenedApp(messaging, listener)) ?? (() => {}),
};
