export const AuthorizationStatus = {
  NOT_DETERMINED: 'NOT_DETERMINED',
  DENIED: 'DENIED',
  AUTHORIZED: 'AUTHORIZED',
  PROVISIONAL: 'PROVISIONAL',
  EPHEMERAL: 'EPHEMERAL',
} as const;

export type AuthorizationStatus = (typeof AuthorizationStatus)[keyof typeof AuthorizationStatus];

export type RemoteMessage = { data?: Record<string, unknown> };

type Unsubscribe = () => void;

export type PushClient = {
  /** From Android 13 on, notifications need the runtime permission POST_NOTIFICATIONS. */
  hasRuntimePermission(): boolean;
  /** Never asks the user. */
  getStatus(): Promise<AuthorizationStatus>;
  /** Whether notifications may be shown. Never asks the user. */
  isEnabled(): Promise<boolean>;
  requestPermission(): Promise<AuthorizationStatus>;

  getToken(): Promise<string | null>;
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;

  /** The notification whose tap started the app. */
  getInitialNotification(): Promise<RemoteMessage | null>;
  /** A tap on a notification has brought the running app to the front. */
  onNotificationOpenedApp(listener: (message: RemoteMessage) => void): Unsubscribe;
};
