const QUALIFIERS_WITHOUT_PRICE = ['POA', 'Coming soon', 'Sale by tender', 'Non quoting'];

/** Shown where a qualifier stands in place of the price. */
export const PRICE_COMING_SOON = 'Price coming soon';

export function isPOA(label: string | null | undefined): boolean {
  return label === 'POA';
}

/** False for the qualifiers that stand in place of a price. */
export function hasValidPriceQualifier(qualifier: string): boolean {
  return !QUALIFIERS_WITHOUT_PRICE.includes(qualifier);
}

/** A size that the agent did not state as a figure is shown as approximate. */
export function isDerivedSizeSource(source: string | null | undefined): boolean {
  return source !== 'structured_data';
}
