let newest: object | undefined;

/**
 * A call and a form are prepared for seconds, and meanwhile the user may ask for another home's agent. Only the
 * last press leads out of the list. Gives a way to ask whether this still is the last one.
 */
export function startLead(): () => boolean {
  const lead = {};
  newest = lead;
  return () => newest === lead;
}
