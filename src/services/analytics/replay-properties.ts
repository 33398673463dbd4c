import type { ReplayPlugin } from '@/platform/vendors/replay';

// It is kept here because session replay builds on analytics.
let plugin: ReplayPlugin | undefined;

export function setSessionReplayPlugin(recording: ReplayPlugin | undefined): void {
  plugin = recording;
}

/** What matches an event with the running recording; empty without one. */
export async function getSessionReplayProperties(): Promise<Record<string, unknown>> {
  return (await plugin?.getSessionReplayProperties()) ?? {};
}
