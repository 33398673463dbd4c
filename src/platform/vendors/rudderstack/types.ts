export type RudderStackClient = {
  setUp(): Promise<void>;
  track(name: string, properties: Record<string, unknown>): Promise<void>;
  /** Adds to what it knows of the user. An empty id changes nothing about who that is. */
  identify(userId: string, traits: Record<string, unknown>): Promise<void>;
  forgetUser(): Promise<void>;
  flush(): Promise<void>;
  getAnonymousId(): Promise<string | undefined>;
  /** In seconds. */
  getSessionId(): Promise<number | null>;
};
