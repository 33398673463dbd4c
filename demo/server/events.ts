/*
 * Keeps a log of reported events for each sandbox, stamped with the time of recording.
 */
import { sandboxState, type Sandbox } from './sandbox';

interface ReportedEvent {
  service: string;
  name: string;
  payload: unknown;
  at: string;
}

const MAX_EVENTS = 500;

/** What the app sent to outside services, oldest first. */
export const eventsIn = sandboxState((): ReportedEvent[] => []);

export function recordEvent(sandbox: Sandbox, event: Omit<ReportedEvent, 'at'>): void {
  const events = eventsIn(sandbox);
  events.push({ ...event, at: new Date().toISOString() });
  // One event comes in per call, so dropping one keeps the limit.
  if (events.length > MAX_EVENTS) events.shift();
}
