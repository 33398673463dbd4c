export const PDP_TABS = [
  {
    label: 'Property estimate',
    value: 'sale estimate',
    eventName: 'Click Property Value',
    screen: 'propertyValueSelect',
  },
  {
    label: 'Rental estimate',
    value: 'rent estimate',
    eventName: 'Click Rental Value',
    screen: 'rentalValueSelect',
  },
] as const;

export type EstimateType = (typeof PDP_TABS)[number]['value'];

export type EstimateChange = { numericChange: number; percentageChange: number; saleDate: string | null };

type MonthlyEstimate = { currentPrice: number | null; ingestedAt?: string | null };

/** From the estimate `period` months before the latest, which comes last. Null unless both have a price. */
export function calculateEstimateChangeSincePreviousPeriod(
  estimates: readonly (MonthlyEstimate | null)[] | null | undefined,
  period = 1,
): EstimateChange | null {
  const latest = estimates?.at(-1);
  const earlier = estimates?.at(-1 - period);
  if (!latest?.currentPrice || !earlier?.currentPrice) return null;

  const numericChange = latest.currentPrice - earlier.currentPrice;
  return {
    numericChange,
    percentageChange: (numericChange / earlier.currentPrice) * 100,
    saleDate: earlier.ingestedAt ?? '',
  };
}
