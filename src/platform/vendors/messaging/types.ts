/** Answers whether the app has taken the link. If not, the client hands it to the system. */
export type UrlHandler = (url: string) => boolean;

export type PushPayload = {
  url?: string;
  campaignName?: string;
  templateName?: string;
  itbl?: { campaignId?: number; templateId?: number };
};

export type MessagingClient = {
  /** Can be called again with another configuration. */
  initialize(config: { autoPushRegistration: boolean; urlHandler: UrlHandler }): Promise<void>;
  /** Stays false in a build without the client's key. */
  isInitialized(): boolean;
  setEmail(email: string | null): void;
  /** Of the marketing push that was opened last in this run. */
  getLastPushPayload(): Promise<PushPayload | null>;
  /** Requests a click-tracking link, and answers where its redirects end. */
  followTrackingLink(url: string): Promise<{ url: string; status: number }>;
};
