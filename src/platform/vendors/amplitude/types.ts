export type AmplitudeClient = {
  /** False in a build that sends nothing to Amplitude. */
  isEnabled(): boolean;
  setUp(deviceId: string): Promise<void>;
  /** In milliseconds. */
  setSessionId(sessionId: number): void;
  getSessionId(): number | undefined;
};
