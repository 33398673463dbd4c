import { formatPrice } from '@/utils/format';

/** "£120k" */
export const formatEquityAmount = (amount: number) => formatPrice(amount, true).toLowerCase();

/** In whole per cent of the home's value; 0 for a home without one. */
export function getEquityPercentage(calculatedEquity: number, estimatedPrice: number): number {
  return estimatedPrice ? Math.round((calculatedEquity * 100) / estimatedPrice) : 0;
}
