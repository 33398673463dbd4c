export {
  getSemanticScoreContextDim,
  type AnalyticsEvent,
  type EventName,
  type TaxonomyOf,
} from './analytics-event';
export {
  ensureAnonymousId,
  findAnonymousId,
  getAnonymousId,
  runAnalyticsMigrations,
  setAnonymousIdUserProperty,
  setRudderstackAnonymousIdToStorage,
} from './anonymous-id';
export { clearUserCache } from './baselayer';
export { initAmplitudeAnalytics, initializeRudderstack } from './clients';
export { setCookiePreferencesForAnalytics, setDefaultAnalyticsConsent } from './consent';
export type { EcommerceRecord, Taxonomy } from './event-table';
export { forgetAnalyticsUser, identifyUser, type UserIds } from './identify-user';
export {
  /** @internal */
  getSessionReplayProperties,
  setSessionReplayPlugin,
} from './replay-properties';
export { ShownOnce } from './shown-once';
export { trackEvent, trackEventAsync } from './track-event';
export {
  getCachedAttAuthorisationStatus,
  initialiseAttAuthorisationStatus,
  requestUserTrackingPermissions,
} from './tracking-authorisation';
export { useAnalytics } from './use-analytics';
export { useFlushRudderstack } from './use-flush-rudderstack';
export { useShownEvent } from './use-shown-event';
