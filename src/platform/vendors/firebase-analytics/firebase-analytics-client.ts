import type * as Library from '@react-native-firebase/analytics';

import { IS_FIREBASE_CONFIGURED } from '@/platform/vendors/firebase';

import type { FirebaseAnalyticsClient } from './types';

async function call<Result>(
  operation: (library: typeof Library, analytics: Library.Analytics) => Result | Promise<Result>,
): Promise<Result | undefined> {
  if (!IS_FIREBASE_CONFIGURED) return undefined;

  const library: typeof Library = require('@react-native-firebase/analytics');
  return operation(library, library.getAnalytics());
}

export const firebaseAnalyticsClient: FirebaseAnalyticsClient = {
  logEvent: (name, parameters) => call((library, analytics) => library.logEvent(analytics, name, parameters)),
  setUserId: (id) => call((library, analytics) => library.setUserId(analytics, id)),
  setUserProperty: (name, value) =>
    call((library, analytics) => library.setUserProperty(analytics, name, value)),
  setConsent: (consent) => call((library, analytics) => library.setConsent(analytics, consent)),
  getAppInstanceId: async () =>
    (await call((library, analytics) => library.getAppInstanceId(analytics))) ?? null,
  getSessionId: async () => (await call((library, analytics) => library.getSessionId(analytics))) ?? null,
};
