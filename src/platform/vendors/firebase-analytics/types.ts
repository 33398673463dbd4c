type Consent = Record<
  'analytics_storage' | 'ad_personalization' | 'ad_storage' | 'ad_user_data' | 'personalization_storage',
  boolean
>;

export type FirebaseAnalyticsClient = {
  logEvent(name: string, parameters: Record<string, unknown>): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  setConsent(consent: Consent): Promise<void>;
  getAppInstanceId(): Promise<string | null>;
  getSessionId(): Promise<number | null>;
};
