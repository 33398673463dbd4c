import { hexDigest } from '@/platform/system/crypto';
import { amplitudeClient } from '@/platform/vendors/amplitude';
import { replayClient, type ReplayPlugin } from '@/platform/vendors/replay';
import { findAnonymousId, setSessionReplayPlugin } from '@/services/analytics';
import { logger } from '@/utils/logger';

/** One for each of Amplitude's sessions. */
let recording: { sessionId: number; plugin: Promise<ReplayPlugin> } | undefined;

const clampSampleRate = (rate: number) => (Number.isFinite(rate) ? Math.min(Math.max(rate, 0), 100) : 0);

/** From 0 to 99, and always the same for one user in one session. */
export async function getUserBucket(anonymousId: string, sessionId: number): Promise<number> {
  const digest = await hexDigest('SHA-256', `${anonymousId}${sessionId}`);
  return parseInt(digest.slice(0, 8), 16) % 100;
}

/** Records this session if it is among the given percentage of all sessions. Never rejects. */
export async function startSessionReplay(sampleRate = 0): Promise<void> {
  const anonymousId = findAnonymousId();
  const sessionId = amplitudeClient.getSessionId();
  if (!anonymousId || !sessionId) return;

  try {
    const bucket = await getUserBucket(anonymousId, sessionId);
    // Asked after the wait, during which another trigger may have decided.
    if (bucket < clampSampleRate(sampleRate) && recording?.sessionId !== sessionId) await record(sessionId);
  } catch (error) {
    logger.captureException(error);
  }
}

async function record(sessionId: number): Promise<void> {
  // The sample has been drawn, so the plug-in records all that it is given.
  const started = { sessionId, plugin: replayClient.addPlugin({ sampleRate: 1, enableRemoteConfig: true }) };
  recording = started;
  try {
    const plugin = await started.plugin;
    if (recording === started) setSessionReplayPlugin(plugin);
  } catch (error) {
    if (recording === started) recording = undefined;
    setSessionReplayPlugin(undefined);
    throw error;
  }
}

/** Called on sign-out or when the consent is withdrawn. Also ends a recording that is only just starting. */
export async function stopSessionReplay(): Promise<void> {
  const stopped = recording;
  recording = undefined;
  setSessionReplayPlugin(undefined);
  await stopped?.plugin.then((plugin) => plugin.stop()).catch(logger.captureException);
}
