export { getConsent, PropertyConsentType, type AlertChanges } from './consent';
export { holdBackPushNudge } from './hold-back-push-nudge';
export { getRelationshipCopy, getTrackedRelationshipCopy, relationships } from './relationships';
export { unTrackProperty, updatePermissions } from './tracking-operations';
export { useAllMyHomes } from './use-all-my-homes';
export { useMyHomeProperties } from './use-my-home-properties';
export { writeToEquity } from './write-to-equity';
