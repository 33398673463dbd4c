export { getUserBucket, startSessionReplay } from './start-session-replay';
export { simulateGtmTrigger, useAmplitudeEngagement } from './triggers';
