import type { PointerEvent } from 'react-native';

/** Every time, in milliseconds, that a press is held up for, and how long a list waits for the next one. */
export const TAP = {
  /** Whoever is impatient taps again within this time, at the same spot, whatever has come there. */
  SECOND: 1000,
  /** Nobody sees a change sooner: neither a finger on its way stops for it, nor the second half of a double tap. */
  UNSEEN: 400,
  /** A sheet or a screen comes up for this long. */
  RISING: 250,
  /** Whoever was pressing something when a sheet came up by itself, or another app, has stopped by now. */
  COVERED: 1400,
  /** Whoever presses through a list pauses for less. */
  REST: 2000,
};

/** How far from the first tap the second may land. Two controls are hardly ever closer to each other. */
const TAP_REACH = 24;

/** What can be pressed, and since when it is there under its name. */
export type Control = { name?: string; since: number };

/** `stamp` is the finger's own time, by another clock: a busy app hears of a press late. */
type Press = { x: number; y: number; time: number; stamp: number };

let pressedAt = 0;
/** With what has changed at its spot since, and after what time the same button counts there again. */
let last:
  | (Press & { control: Control; name?: string; changedAt: number; again?: number; hasLedOn?: boolean })
  | undefined;

/** Once the finger has scrolled or typed, or when something comes up that no press has asked for. */
export function forgetPress(): void {
  last = undefined;
}

export const isAskedFor = (): boolean => last !== undefined;

/** Whether the user has pressed nothing else since, and the control still means the same. */
export const isLastPressed = (control: Control): boolean =>
  last?.control === control && last.name === control.name;

/** Whether the finger that has just pressed may still tap again. */
export const isMidTap = (): boolean => last !== undefined && Date.now() < last.time + TAP.UNSEEN;

/** Whether nobody is pressing through a list, which may then close its gaps. */
export const isAtRest = (): boolean => Date.now() >= pressedAt + TAP.REST;

/**
 * To be called when the same control means something else from now on, such as the answer to the next question. What is
 * new at the spot of the last press, or has another name, is known by itself. Whoever goes on, or back, by the same
 * button is quick: `again` says how soon that counts.
 */
export function closeSpot(again = TAP.SECOND): void {
  if (last) Object.assign(last, { changedAt: Date.now(), again });
}

/** For every change of screen. A press leads to one at most: whoever then goes back by gesture is past it. */
export function changeScreen(): void {
  if (last?.hasLedOn) return forgetPress();
  closeSpot(TAP.UNSEEN);
  if (last) last.hasLedOn = true;
}

/** Of a key or a screen reader, which is near nothing and never too soon. */
const NOWHERE: Press = { x: NaN, y: NaN, time: NaN, stamp: NaN };

/** In the browser keys and screen readers send a click too, but one that counts no clicks. */
function locate(event: unknown): Press {
  const { pageX, pageY, detail, timestamp, timeStamp }: Partial<Record<string, number>> =
    (event as { nativeEvent?: object } | undefined)?.nativeEvent ?? {};
  if (pageX === undefined || pageY === undefined || detail === 0) return NOWHERE;
  const time = Date.now();
  // A phone writes it small, a browser does not.
  return { x: pageX, y: pageY, time, stamp: timestamp ?? timeStamp ?? time };
}

const isAtLastSpot = (x: number, y: number): boolean =>
  last !== undefined && Math.abs(x - last.x) <= TAP_REACH && Math.abs(y - last.y) <= TAP_REACH;

/** In a browser the second half of a double tap would take the focus from the field that has come with the first. */
export function keepFocus(event: PointerEvent): void {
  const { pageX, pageY } = event.nativeEvent;
  if (isMidTap() && isAtLastSpot(pageX, pageY)) event.preventDefault();
}

/** Whether things have moved while a finger was on its way to them. Keys and screen readers name what they press. */
export function isOvertaken(event: unknown, movedAt: number): boolean {
  return locate(event).time < movedAt + TAP.UNSEEN;
}

/**
 * Whether a press means the control that it has hit. Nothing lies over the control meanwhile, so a finger can scroll from
 * there, and a press that does not count changes nothing about the next one.
 */
export function isMeant(event: unknown, control: Control, movedAt = 0): boolean {
  pressedAt = Date.now();
  const press = locate(event);
  const isThere = isAtLastSpot(press.x, press.y);
  const isSame = isThere && control === last?.control;
  if (last && isThere) {
    const cameAt = Math.max(control.since, last.changedAt);
    const isAgain = control.name !== undefined && control.name === last.name;
    const patience = (isAgain && last.again) || TAP.SECOND;
    const isTooSoon = press.time < cameAt + TAP.UNSEEN || press.stamp < last.stamp + patience;
    if (isTooSoon && !(isSame && cameAt < last.time)) return false;
  }
  // What is pressed again where it was has not moved.
  if (!isSame && isOvertaken(event, movedAt)) return false;

  last = { ...press, control, name: control.name, changedAt: 0 };
  return true;
}
