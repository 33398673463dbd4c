// No push client is connected yet: pushes are off, none launches the app, and none opens a screen.

export type RemoteMessage = { data?: Record<string, unknown> };

type OpenedPush = {
  remoteMessage: RemoteMessage;
  /** The listing ids of the push last reported as opened, so that each is reported once. */
  lastTrackedProperties: { current: string };
  isAuthenticated: boolean;
};

export async function checkIfPushNotificationsEnabled(): Promise<boolean> {
  return false;
}

export async function requestPushNotificationsPermission(): Promise<void> {}

export async function getLaunchingNotification(): Promise<RemoteMessage | null> {
  return null;
}

/** True when a screen opened. */
export async function handlePushNotifications(_push: OpenedPush): Promise<boolean> {
  return false;
}
