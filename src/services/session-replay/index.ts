export { getUserBucket, startSessionReplay, stopSessionReplay } from './start-session-replay';
export { useAmplitudeEngagement } from './triggers';
