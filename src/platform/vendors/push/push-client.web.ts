/*
 * Plays the part of push notifications in the browser, with permission, token and deliveries held
 * by the demo phone. A request shows an alert and shares its promise through `openQuestion`, so
 * status reads and further requests made meanwhile wait for the same answer. After that the stored
 * permission decides, and the alert is not shown again while it holds an answer.
 */
import { IS_DEMO } from '@/config';
import { showAlert } from '@/platform/system/alert';
import { randomUUID } from '@/platform/system/crypto';
import {
  demoNotificationPermission as permission,
  onDemoDelivery,
  phoneStore,
  returnToForeground,
  takeLaunchDelivery,
} from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';

import { AuthorizationStatus, type PushClient } from './types';

let openQuestion: Promise<AuthorizationStatus> | undefined;

function askUser(): Promise<AuthorizationStatus> {
  return new Promise((resolve) => {
    // Builds a press handler for each button; nothing is stored until one is pressed. The app
    // returns to the foreground last, so that whatever reads the status then finds the new
    // permission and no open question.
    const answer = (status: 'AUTHORIZED' | 'DENIED') => () => {
      permission.set(status);
      openQuestion = undefined;
      reportToDemo('phone', 'Notification permission answered', { status });
      resolve(status);
      returnToForeground();
    };
    showAlert({
      title: 'Allow Quarvo to send you notifications?',
      buttons: [
        { text: "Don't allow", onPress: answer(AuthorizationStatus.DENIED) },
        { text: 'Allow', onPress: answer(AuthorizationStatus.AUTHORIZED) },
      ],
    });
  });
}

/** Like a phone, it asks once and then keeps the answer. Its pushes come from /demo. */
export const pushClient: PushClient = {
  hasRuntimePermission: () => false,
  // A phone pauses the app while it asks.
  getStatus: async () => openQuestion ?? permission.get(),
  // Does not wait for an open question, unlike `getStatus`.
  isEnabled: async () => permission.get() === AuthorizationStatus.AUTHORIZED,

  async requestPermission() {
    const status = permission.get();
    if (status !== AuthorizationStatus.NOT_DETERMINED) return status;
    // A second request while the alert is open gets the first one's promise, not a second alert.
    openQuestion ??= askUser();
    return openQuestion;
  },

  async getToken() {
    if (!IS_DEMO) return null;
    // The token survives reloads as long as the phone's store does. After `deleteToken` the next
    // call makes a different one.
    const token = phoneStore.getString('push-token') ?? `demo-device-${randomUUID()}`;
    phoneStore.set('push-token', token);
    return token;
  },
  deleteToken: async () => phoneStore.remove('push-token'),
  // Nothing rotates the demo's token.
  onTokenRefresh: () => () => {},

  getInitialNotification: async () => takeLaunchDelivery('push'),
  onNotificationOpenedApp: (listener) => onDemoDelivery('push', listener),
};
