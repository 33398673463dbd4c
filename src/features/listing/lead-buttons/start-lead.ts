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
