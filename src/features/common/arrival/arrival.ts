import { coverApp } from '@/features/common/loading-overlay';
import { inTabs, isInRootStack, reset, SCREEN } from '@/navigation';
import { getCookieConsent } from '@/services/cookie-consent';
import { delay } from '@/utils/async';
import { createListeners } from '@/utils/listeners';

import { isSplashTimeOver } from './splash-time';

const openings = createListeners();

/** For what would hide the screen of a link or push, such as an open sheet. */
export const onOpening = openings.subscribe;

/** The link, push or message that came last, until it has opened its screen or turned out to have none. */
let newest: { openScreen?: () => void } | undefined;
let uncover: (() => void) | undefined;

export const isArriving = () => newest !== undefined;

/** For start-up: lasts until an arrival has taken the splash's place, none is left that could, or its time is over. */
export async function whenSplashIsSettled(): Promise<void> {
  while (isArriving() && isInRootStack(SCREEN.SPLASH) && !isSplashTimeOver()) await delay(100);
}

/** Start-up's question about consent is on show, with nothing below it. */
const isAtConsent = () => isInRootStack(SCREEN.PRIVACY) && !isInRootStack(SCREEN.TABS);

export function dropArrival(): void {
  newest = undefined;
  uncover?.();
  uncover = undefined;
}

/**
 * Opens the newest arrival's screen, or keeps the user waiting for it, but never before they have answered on consent.
 * Start-up calls this once the way is free.
 */
export function admitArrival(): void {
  if (!newest || !getCookieConsent().necessary) return;
  // Or Back would lead to the question again.
  if (isAtConsent()) reset(inTabs(SCREEN.SEARCH_HOME));
  const { openScreen } = newest;
  if (openScreen) {
    // Not before: a link may turn out to have no screen, and the user keeps what they were typing.
    openings.notify();
    dropArrival();
    openScreen();
  } else {
    uncover ??= coverApp(dropArrival);
  }
}

/**
 * Every link, push or message that opens a screen starts here. Only the newest one opens its screen, only while the
 * user still waits for it, and never before they have answered on consent.
 */
export function startArrival() {
  const arrival: NonNullable<typeof newest> = {};
  newest = arrival;
  const isWanted = () => newest === arrival;

  return {
    isWanted,

    /**
     * Lays the loading overlay over the app until `open` or `drop`, unless the answer is there at once. The splash has
     * a spinner of its own, and start-up calls `admitArrival` when it leaves that.
     */
    async wait<T>(answer: Promise<T>): Promise<T> {
      const timer = setTimeout(() => {
        if (isWanted() && !isInRootStack(SCREEN.SPLASH)) admitArrival();
      });
      return answer.finally(() => clearTimeout(timer));
    },

    /** Opens the screen, unless it is no longer wanted. */
    open(openScreen: () => void): void {
      if (!isWanted()) return;
      arrival.openScreen = openScreen;
      admitArrival();
    },

    /** There is no screen after all. Answers whether the user was still waiting for one. */
    drop(): boolean {
      const wasWanted = isWanted();
      if (wasWanted) dropArrival();
      return wasWanted;
    },
  };
}

export type Arrival = ReturnType<typeof startArrival>;
