import { setLoading } from '@/features/common/loading-overlay';
import { isInRootStack, SCREEN } from '@/navigation';
import { createListeners } from '@/utils/listeners';

const openings = createListeners();

/** For what would hide the screen of a link or push, such as an open sheet. */
export const onOpening = openings.subscribe;

/** The link, push or message that came last, until it has opened its screen or turned out to have none. */
let newest: { isCovered: boolean } | undefined;

export const isArriving = () => newest !== undefined;

/** Lays the loading overlay over the app until the newest arrival ends. Back closes it, and drops the arrival. */
export function coverWhileArriving(): void {
  if (!newest) return;
  newest.isCovered = true;
  openings.notify();
  setLoading(true);
}

/**
 * Whatever comes from outside to open a screen starts here, whichever road it took. Only the newest gets its
 * screen, and only while the user still waits for it.
 */
export function startArrival() {
  const arrival = { isCovered: false };
  newest = arrival;

  const isWanted = () => newest === arrival && (!arrival.isCovered || isInRootStack(SCREEN.LOADING_OVERLAY));

  function end(): boolean {
    const wasWanted = isWanted();
    if (newest === arrival) {
      newest = undefined;
      setLoading(false);
    }
    return wasWanted;
  }

  return {
    isWanted,

    /**
     * Keeps the user under the loading overlay until there is an answer. One that is there at once needs none,
     * and the splash is as good, unless the answer may take longer than a splash should.
     */
    async wait<T>(answer: Promise<T>, longestSplashMs?: number): Promise<T> {
      const coverAfterMs = isInRootStack(SCREEN.SPLASH) ? longestSplashMs : 0;
      if (coverAfterMs === undefined) return answer;
      const timer = setTimeout(() => isWanted() && coverWhileArriving(), coverAfterMs);
      return answer.finally(() => clearTimeout(timer));
    },

    /** Opens the screen, unless it is no longer wanted. */
    open(action: () => void): void {
      if (!end()) return;
      openings.notify();
      action();
    },

    /** There is no screen after all. Answers whether the user was still waiting for one. */
    drop: end,
  };
}

export type Arrival = ReturnType<typeof startArrival>;
