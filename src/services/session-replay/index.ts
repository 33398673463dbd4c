export { stopSessionReplay } from './start-session-replay';
export { useAmplitudeEngagement } from './triggers';
