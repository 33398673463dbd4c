export type RudderStackClient = {
  setUp(): Promise<void>;
  track(name: string, properties: Record<string, unknown>): Promise<void>;
  identify(userId: string, traits: Record<string, unknown>): Promise<void>;
  flush(): Promise<void>;
  getAnonymousId(): Promise<string | undefined>;
  /** In seconds. */
  getSessionId(): Promise<number | null>;
};
