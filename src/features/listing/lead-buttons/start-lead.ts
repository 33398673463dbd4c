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

/** Whether the user still waits where they asked for the call that is on its way. */
let isAwaited: (() => boolean) | undefined;

/**
 * For what a press on "Call" does, whichever home's it is: until one call has led to the dialler, no other begins.
 * Whoever presses again waits for that one. It leads nowhere once they have gone on, and then the next one counts.
 */
export async function callOneAgent(call: () => Promise<void>): Promise<void> {
  if (isAwaited?.()) return;
  const isStillThere = rememberPlace();
  isAwaited = isStillThere;
  try {
    await call();
  } finally {
    if (isAwaited === isStillThere) isAwaited = undefined;
  }
}
