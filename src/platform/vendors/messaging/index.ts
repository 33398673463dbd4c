export { messagingClient } from './messaging-client';
export type { PushPayload, UrlHandler } from './types';
