export {
  completeIterableSetup,
  drainQueuedIterableUrl,
  getLastPushPayload,
  initializeIterableEarly,
  setIterableUser,
} from './messaging';
export { resolveIterableTrackingUrl } from './resolve-iterable-tracking-url';
