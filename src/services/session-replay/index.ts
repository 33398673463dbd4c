export { getUserBucket, startSessionReplay } from './start-session-replay';
export { useAmplitudeEngagement } from './triggers';
