// No marketing-messaging client is connected yet: there is nothing to set up, and no message ever arrives.

/** Phase one, before navigation exists: links that the client delivers are only queued. */
export async function initializeIterableEarly(): Promise<void> {}

/** Phase two: from here on the client opens its links itself. */
export async function completeIterableSetup(): Promise<void> {}

export function drainQueuedIterableUrl(): string | null {
  return null;
}

/** The payload of the marketing push that opened the app. */
export async function getLastPushPayload(): Promise<object | null> {
  return null;
}

export function setIterableUser(_email?: string | null): void {}
