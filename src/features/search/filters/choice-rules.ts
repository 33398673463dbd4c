/** The value of the "Show all" and "All" rows. */
const NO_CHOICE = '';

/** The newest choice comes first. Taking out the last one leaves an empty list. */
export function toggleChoice(value: string, selection: readonly string[]): string[] {
  if (value === NO_CHOICE) return [NO_CHOICE];
  if (selection.includes(value)) return selection.filter((chosen) => chosen !== value);
  return [value, ...selection.filter((chosen) => chosen !== NO_CHOICE)];
}

/** As `toggleChoice`, but taking out the last type returns to "All". */
export function getPropertySubType(value: string, selection: readonly string[]): string[] {
  const types = toggleChoice(value, selection);
  return types.length > 0 ? types : [NO_CHOICE];
}

type Range = { lower: string; upper: string };

/**
 * The value to store for the bound that was just chosen: one that crosses the other bound stops at it.
 * Among prices "0" is no bound; among rooms it is a real one, Studio.
 */
export function limitBound(chosen: keyof Range, range: Range, arePrices: boolean): string {
  const isBound = (value: string) => (arePrices ? Number(value) !== 0 : value !== '');
  const { lower, upper } = range;
  const isCrossing = isBound(lower) && isBound(upper) && Number(lower) > Number(upper);

  if (!isCrossing) return range[chosen];
  return chosen === 'lower' ? upper : lower;
}
