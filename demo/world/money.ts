/**
 * Rounds amounts to a step and prints them as British pounds: £875,000.
 */
const grouped = new Intl.NumberFormat('en-GB', { maximumFractionDigits: 0 });

export const pounds = (amount: number) => `£${grouped.format(amount)}`;

export const roundTo = (amount: number, step: number) => Math.round(amount / step) * step;
