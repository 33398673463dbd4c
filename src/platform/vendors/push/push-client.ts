import type * as Library from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import { openStore } from '@/platform/system/key-value-store';
import { IS_FIREBASE_CONFIGURED } from '@/platform/vendors/firebase';

import { AuthorizationStatus, type PushClient } from './types';

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
const ANDROID_13 = 33;
const FIREBASE_DENIED = 0;

/** Android tells only whether notifications are on, so "never asked" has to be remembered here. */
const store = openStore('push');
const IS_DECIDED = 'is-permission-decided';

/** Answers nothing in a build without Firebase, which has no token and gets no pushes. */
function call<Result>(operation: (library: typeof Library, messaging: Library.Messaging) => Result) {
  if (!IS_FIREBASE_CONFIGURED) return undefined;

  const library: typeof Library = require('@react-native-firebase/messaging');
  return operation(library, library.getMessaging());
}

const hasRuntimePermission = () => Number(Platform.Version) >= ANDROID_13;

async function isEnabled(): Promise<boolean> {
  if (hasRuntimePermission()) return PermissionsAndroid.check(POST_NOTIFICATIONS);
  // Older versions allow them until the user switches them off, which only Firebase can see.
  return (await call((library, messaging) => library.hasPermission(messaging))) !== FIREBASE_DENIED;
}

async function getStatus(): Promise<AuthorizationStatus> {
  if (await isEnabled()) {
    // Once they have been on, switching them off counts as a refusal, also if the user was never asked.
    if (!store.getBoolean(IS_DECIDED)) store.set(IS_DECIDED, true);
    return AuthorizationStatus.AUTHORIZED;
  }
  const canAsk = hasRuntimePermission() && !store.getBoolean(IS_DECIDED);
  return canAsk ? AuthorizationStatus.NOT_DETERMINED : AuthorizationStatus.DENIED;
}

let lastOpened: string | undefined;

/**
 * Whether the tap on this notification is still to be handled. Firebase hands over each tap twice: to the listener, and
 * as what launched the app's window.
 */
function claimTap({ messageId }: Library.RemoteMessage): boolean {
  if (messageId && messageId === lastOpened) return false;
  lastOpened = messageId;
  return true;
}

async function getInitialNotification(): Promise<Library.RemoteMessage | null> {
  const message = await call((library, messaging) => library.getInitialNotification(messaging));
  if (!message) return null;
  if (claimTap(message)) return message;
  // This one has been handled. Each tap is given once, the earliest first, so the next one is asked for.
  return getInitialNotification();
}

export const pushClient: PushClient = {
  hasRuntimePermission,
  getStatus,
  isEnabled,

  async requestPermission() {
    // Older versions have nothing to ask. Firebase's own request would answer "authorized" there even
    // when the user has switched notifications off.
    if (!hasRuntimePermission()) return getStatus();

    const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
    store.set(IS_DECIDED, true);
    return answer === 'granted' ? AuthorizationStatus.AUTHORIZED : AuthorizationStatus.DENIED;
  },

  getToken: async () => (await call((library, messaging) => library.getToken(messaging))) || null,
  deleteToken: async () => call((library, messaging) => library.deleteToken(messaging)),
  onTokenRefresh: (listener) =>
    call((library, messaging) => library.onTokenRefresh(messaging, listener)) ?? (() => {}),

  getInitialNotification,
  onNotificationOpenedApp: (listener) =>
    call((library, messaging) =>
      library.onNotificationOpenedApp(messaging, (message) => {
        if (claimTap(message)) listener(message);
      }),
    ) ?? (() => {}),
};
