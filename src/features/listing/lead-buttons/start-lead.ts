import { rememberPlace } from '@/features/common/place';

let newest: object | undefined;

/**
 * A call and a form are prepared for seconds, and meanwhile the user may ask for another home's agent, or go on to
 * another home or search. Gives a way to ask whether this still is what they wait for.
 */
export function startLead(): () => boolean {
  const lead = {};
  newest = lead;
  const isStillThere = rememberPlace();
  return () => newest === lead && isStillThere();
}

let isCalling = false;

/**
 * For what a press on "Call" does, whichever home's it is: until one call has led to the dialler, no other begins.
 * Whoever presses again waits for that one.
 */
export async function callOneAgent(call: () => Promise<void>): Promise<void> {
  if (isCalling) return;
  isCalling = true;
  try {
    await call();
  } finally {
    isCalling = false;
  }
}
