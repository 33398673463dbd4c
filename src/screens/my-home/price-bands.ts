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

type Home = { buyerDemandData: { insights: Insights } | null };

/** Whether no band is known because one, or what holds them, has failed. Where there are none, the API says null. */
export function haveBandsFailed(home: Home | null | undefined): boolean {
  const demand = home?.buyerDemandData;
  const insights = demand?.insights;
  if (home === null || demand === null || insights === null || hasAnyBand(insights)) return false;
  return BAND_KEYS.some((key) => insights?.[key] === undefined);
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
