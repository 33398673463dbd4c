export { pushClient } from './push-client';
export { AuthorizationStatus, type RemoteMessage } from './types';
