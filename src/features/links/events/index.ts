export {
  getDeepLinkTrackingUrlFields,
  trackDeeplinkDropped,
  trackDeeplinkReceived,
  trackIterableDeeplinkResolved,
  trackLinkStep,
  type FailureReason,
  type LinkOrigin,
} from './link-events';
export { getDeeplinkSessionId, setDeeplinkSessionId } from './session-id';
export { trackDeepLinkOpenEvent, type OpenEvent } from './track-deep-link-open-event';
