export { firebaseAnalyticsClient } from './firebase-analytics-client';
