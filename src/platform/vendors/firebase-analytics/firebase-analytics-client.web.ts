import { reportToDemo } from '@/platform/vendors/demo-services';

import type { FirebaseAnalyticsClient } from './types';

const SESSION_ID = Math.floor(Date.now() / 1000);

export const firebaseAnalyticsClient: FirebaseAnalyticsClient = {
  logEvent: async (name, parameters) => reportToDemo('firebase', name, parameters),
  setUserId: async (id) => reportToDemo('firebase', 'setUserId', { id }),
  setUserProperty: async (name, value) => reportToDemo('firebase', 'setUserProperty', { [name]: value }),
  setConsent: async (consent) => reportToDemo('firebase', 'setConsent', consent),
  getAppInstanceId: async () => 'demo-app-instance',
  getSessionId: async () => SESSION_ID,
};
