export {
  completeIterableSetup,
  drainQueuedIterableUrl,
  getLastPushPayload,
  initializeIterableEarly,
  setIterableUser,
} from './messaging';
