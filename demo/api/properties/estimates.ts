import type { EstimateKind, HomeNotes } from '../../world/accounts';
import { isoDate, monthsAgo } from '../../world/clock';
import { roundTo } from '../../world/money';
import { monthlyRentFor, valueAt, type KnownHome } from '../../world/sold-homes';

const MONTHS_OF_HISTORY = 30;
const MARGINS = { HIGH: 0.05, MEDIUM: 0.1, LOW: 0.2 };

export const percentageChange = (from: number, to: number) => Math.round((to / from - 1) * 1000) / 10;

/** The more recent the last sale, the surer the estimate. */
function confidenceOf({ sales: [lastSale] }: KnownHome): keyof typeof MARGINS {
  if (!lastSale) return 'LOW';
  return lastSale.date > monthsAgo(120) ? 'HIGH' : 'MEDIUM';
}

function estimateAt(home: KnownHome, months: number) {
  const date = monthsAgo(months);
  const confidenceLevel = confidenceOf(home);
  const currentPrice = roundTo(valueAt(home.value, date), 1000);
  const margin = roundTo(currentPrice * MARGINS[confidenceLevel], 1000);
  const builtAt = `${isoDate(date).slice(0, 7)}-01T00:00:00.000Z`;
  const lastSale = home.sales.find((sale) => sale.date <= date);
  return {
    currentPrice,
    lowerPrice: currentPrice - margin,
    upperPrice: currentPrice + margin,
    confidenceLevel,
    builtAt,
    ingestedAt: builtAt,
    valueChange: lastSale && {
      numericChange: currentPrice - lastSale.price,
      percentageChange: percentageChange(lastSale.price, currentPrice),
      saleDate: isoDate(lastSale.date),
    },
  };
}

export const saleEstimateOf = (home: KnownHome) => (home.hasEstimate ? estimateAt(home, 0) : null);

export function monthlyEstimatesOf(home: KnownHome) {
  const length = home.hasEstimate ? MONTHS_OF_HISTORY : 0;
  return Array.from({ length }, (_, index) => estimateAt(home, length - 1 - index));
}

export function rentEstimateOf(home: KnownHome) {
  if (!home.hasEstimate) return null;
  const rent = (share: number) => roundTo(monthlyRentFor(home.value) * share, 25);
  return { lowerPrice: rent(0.9), currentPrice: rent(1), upperPrice: rent(1.1) };
}

export function estimateOfKind(home: KnownHome, notes: HomeNotes, kind: EstimateKind): number | undefined {
  if (kind === 'agent') return notes.agentValuation;
  if (kind === 'personalised') return notes.personalisedEstimate?.estimate;
  return saleEstimateOf(home)?.currentPrice;
}
