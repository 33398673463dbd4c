export type AmplitudeClient = {
  setUp(deviceId: string): Promise<void>;
  /** In milliseconds. */
  setSessionId(sessionId: number): void;
};
