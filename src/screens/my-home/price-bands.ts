/** In their order on the screen. */
export const BANDS = {
  lowerPrice: { label: 'Lower', listings: 'priceBandLow', eventLabel: 'price_lower' },
  currentPrice: { label: 'Quarvo estimate', listings: 'priceBandMedium', eventLabel: 'price_middle' },
  higherPrice: { label: 'Higher', listings: 'priceBandHigh', eventLabel: 'price_higher' },
} as const;

export const BAND_FAILED = 'We couldn’t load this price range.';

export type BandKey = keyof typeof BANDS;
export type PriceBand = { key: BandKey; label: string; priceRangeLabel: string };

type Band = { priceRangeLabel: string | null; dataV2: object | null };
type Insights = Record<BandKey, Band | null> | null | undefined;

const BAND_KEYS = Object.keys(BANDS) as BandKey[];

export const hasAnyBand = (insights: Insights) => BAND_KEYS.some((key) => insights?.[key]);

type Home = { buyerDemandData: { insights: Insights } | null };

/**
 * Whether the selected band's figures are missing because of a failure. If no band is known at all, one failed band is
 * enough. What has failed is `undefined`, whatever its type says, and null means that there is none.
 */
export function hasBandFailed(home: Home | null | undefined, selected: BandKey): boolean {
  // Not `?.`, which would turn null into undefined.
  const insights = home && home.buyerDemandData && home.buyerDemandData.insights;
  if (!insights) return insights === undefined;
  const keys = hasAnyBand(insights) ? [selected] : BAND_KEYS;
  return keys.some((key) => {
    const band = insights[key];
    return band !== null && band?.dataV2 === undefined;
  });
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
