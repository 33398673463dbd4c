import { createListeners } from './listeners';

export type Tap = { x: number; y: number; time: number };

/** How far from the first tap the second may land. */
export const TAP_REACH = 40;
/** Whoever is impatient taps again within this time. */
const IMPATIENCE_MS = 1000;
/** A finger on its way does not stop for what has just changed. */
export const AIMING_MS = 400;

const listeners = createListeners();
let lastTap: Tap | undefined;
let guarded: Tap | undefined;
let timer: ReturnType<typeof setTimeout>;

export const onGuardChange = listeners.subscribe;

/** The spot that takes no taps at present. */
export const getGuardedSpot = () => guarded;

export const isGuarded = ({ x, y }: Tap): boolean =>
  guarded !== undefined && Math.abs(x - guarded.x) <= TAP_REACH && Math.abs(y - guarded.y) <= TAP_REACH;

function setGuarded(tap: Tap | undefined) {
  guarded = tap;
  listeners.notify();
}

/** Undefined for a touch that has become a scroll. */
export function noteTap(tap: Tap | undefined): void {
  lastTap = tap;
}

export const getLastTap = () => lastTap;

export function guardSpot(tap: Tap, ms: number): void {
  clearTimeout(timer);
  timer = setTimeout(() => setGuarded(undefined), ms);
  setGuarded(tap);
}

/**
 * To be called when a press, or the answer to one, puts something else under the finger on the same screen. What has
 * come there takes no tap for a moment, or an impatient second one would press it unseen. Keys and screen readers,
 * which name what they press, are not held up.
 */
export function guardSecondTap(): void {
  if (lastTap) guardSpot(lastTap, Math.max(AIMING_MS, lastTap.time + IMPATIENCE_MS - Date.now()));
}
