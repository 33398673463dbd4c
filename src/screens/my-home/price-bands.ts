/** In their order on the screen. */
export const BANDS = {
  lowerPrice: { label: 'Lower', listings: 'priceBandLow', eventLabel: 'price_lower' },
  currentPrice: { label: 'Quarvo estimate', listings: 'priceBandMedium', eventLabel: 'price_middle' },
  higherPrice: { label: 'Higher', listings: 'priceBandHigh', eventLabel: 'price_higher' },
} as const;

export type BandKey = keyof typeof BANDS;
export type PriceBand = { key: BandKey; label: string; priceRangeLabel: string };

type Insights = Record<BandKey, { priceRangeLabel: string | null } | null> | null | undefined;

const BAND_KEYS = Object.keys(BANDS) as BandKey[];

export const hasAnyBand = (insights: Insights) => BAND_KEYS.some((key) => insights?.[key]);

/** Whether the bands, or what holds them, have failed. Where there are none, the API says null. */
export function haveBandsFailed(demand: { insights: Insights } | null | undefined): boolean {
  const insights = demand === null ? null : demand?.insights;
  return insights !== null && BAND_KEYS.every((key) => insights?.[key] === undefined);
}

export function getPriceBands(
  insights: Insights,
  middleLabel: string = BANDS.currentPrice.label,
): PriceBand[] {
  return BAND_KEYS.map((key) => ({
    key,
    label: key === 'currentPrice' ? middleLabel : BANDS[key].label,
    priceRangeLabel: insights?.[key]?.priceRangeLabel ?? '',
  }));
}
