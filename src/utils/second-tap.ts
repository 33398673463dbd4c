import type { GestureResponderEvent } from 'react-native';

type Press = { x: number; y: number; time: number };

/** How far from the first tap the second may land. */
export const TAP_REACH = 40;
/** Whoever is impatient taps again within this time. */
const IMPATIENCE_MS = 1000;
/** A finger on its way does not stop for what has just changed. */
const AIMING_MS = 400;

let lastPress: Press | undefined;
/** The press that has led to the screen on show. */
let openingPress: Press | undefined;
let guarded: { spot: Press; until: number } | undefined;

/** Once the finger has scrolled. */
export function forgetPress(): void {
  lastPress = undefined;
}

/** Once a press has led to another screen. */
export function leavePress(): void {
  openingPress = lastPress;
  lastPress = undefined;
}

/**
 * To be called when a press, or the answer to one, puts something else under the finger on the same screen. What has
 * come there takes no press for a moment, or an impatient second one would press it unseen.
 */
export function guardSecondTap(patience = IMPATIENCE_MS): void {
  if (!lastPress) return;
  guarded = { spot: lastPress, until: Math.max(Date.now() + AIMING_MS, lastPress.time + patience) };
}

const isNear = (press: Press, { x, y }: Press): boolean =>
  Math.abs(press.x - x) <= TAP_REACH && Math.abs(press.y - y) <= TAP_REACH;

const isGuarded = (press: Press): boolean =>
  guarded !== undefined && press.time < guarded.until && isNear(press, guarded.spot);

/** Nothing for a key or a screen reader. In the browser they send a click too, but one that counts no clicks. */
function locate(event: GestureResponderEvent | undefined): Press | undefined {
  const point: { pageX?: number; pageY?: number; detail?: number } | undefined = event?.nativeEvent;
  if (point?.pageX === undefined || point.pageY === undefined || point.detail === 0) return undefined;
  return { x: point.pageX, y: point.pageY, time: Date.now() };
}

/** Whoever has missed what they aimed at presses there again, as little aware of what has come as before. */
function guardNextTry(press: Press): void {
  guarded = { spot: press, until: press.time + IMPATIENCE_MS };
}

/**
 * Whether a press was aimed at what stands there now, where things last moved at `movedAt`. Nothing lies over them
 * meanwhile, so a finger can still scroll from there. Keys and screen readers name what they press, and are not held up.
 */
export function isWellAimed(event: GestureResponderEvent | undefined, movedAt = 0): boolean {
  const press = locate(event);
  if (!press) return true;
  if (isGuarded(press)) return false;
  if (press.time < movedAt + AIMING_MS) {
    guardNextTry(press);
    return false;
  }
  lastPress = press;
  return true;
}

/**
 * For a press that was lost to what came up over the screen. Whoever has opened that by a press looks at it already, and
 * presses again on purpose.
 */
export function noteLostPress(event: GestureResponderEvent): void {
  const press = locate(event);
  const isExpected = lastPress !== undefined && Date.now() < lastPress.time + IMPATIENCE_MS;
  if (press && !isExpected) guardNextTry(press);
}

/**
 * Whether a press only repeats the one that has opened this screen. For what acts at once, like a call. What leads on to
 * another screen need not ask: whoever knows the way is quick, and can go back.
 */
export function repeatsOpeningTap(event: GestureResponderEvent): boolean {
  const press = locate(event);
  return (
    press !== undefined &&
    openingPress !== undefined &&
    press.time < openingPress.time + IMPATIENCE_MS &&
    isNear(press, openingPress)
  );
}
