import { delay } from '@/utils/async';
import { logger } from '@/utils/logger';

/** Each wait that hangs adds `LAST_CHANCE_MS`. The first screen shows at most seven seconds after the launch. */
const LONGEST_START_MS = 6000;

/** What a wait still gets once the time is spent: enough for an answer that needs no server. */
const LAST_CHANCE_MS = 50;

let end = 0;

/** At the launch, and again when a start that had no network goes on. */
export function startSplashTime(): void {
  end = performance.now() + LONGEST_START_MS;
}

export const isSplashTimeOver = () => performance.now() >= end;

/** All waits before the first screen share one limit. What is slower goes on behind that screen. */
export const getSplashTimeLeft = () => Math.max(end - performance.now(), LAST_CHANCE_MS);

/** Gives nothing when the work fails, or takes longer than the splash may stand. */
export function inSplashTime<T>(work: Promise<T>): Promise<T | void> {
  const answer = work.catch((error: unknown) => {
    logger.warning('The start goes on without an answer', { error });
  });
  return Promise.race([answer, delay(getSplashTimeLeft())]);
}
