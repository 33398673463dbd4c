import { createRandom } from '../../random';
import { monthsAgo } from '../../world/clock';
import type { Place } from '../../world/places';
import type { KnownHome } from '../../world/sold-homes';
import { hasTypeCode } from './sold-homes-search';

const TYPE_CODES = { ALL: null, DETACHED: 'D', SEMI_DETACHED: 'S', TERRACED: 'T', FLAT: 'F' };
const WINDOW_MONTHS = {
  THREE_MONTHS: 3,
  SIX_MONTHS: 6,
  TWELVE_MONTHS: 12,
  FIVE_YEARS: 60,
  TEN_YEARS: 120,
  TWENTY_YEARS: 240,
  ALL: 1200,
};

export interface MarketSlice {
  houseType: keyof typeof TYPE_CODES;
  rangeMonths: keyof typeof WINDOW_MONTHS;
}

export function marketActivityOf(homes: KnownHome[], { houseType, rangeMonths }: MarketSlice) {
  const since = monthsAgo(WINDOW_MONTHS[rangeMonths]);
  const sales = homes
    .filter((home) => hasTypeCode(home, TYPE_CODES[houseType]))
    .flatMap((home) => home.sales.filter(({ date }) => date >= since));
  const total = sales.reduce((sum, { price }) => sum + price, 0);
  return {
    propertiesSold: sales.length,
    averagePricePaid: sales.length > 0 ? Math.round(total / sales.length) : null,
  };
}

/** The median time that a home takes to sell. */
export const daysToSellIn = ({ identifier }: Place) => createRandom(`days-to-sell/${identifier}`).int(24, 52);
