/**
 * "1,234,567", with up to three decimals; the empty text for a missing value.
 * Not through `Intl`, which is slow on Android: the price lists format over a hundred numbers at start-up.
 */
export function formatNumberWithComma(value: number | string | false | null | undefined): string {
  if (!value && value !== 0) return '';
  const [whole = '', fraction] = String(Number(Number(value).toFixed(3))).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** "1.5%": how much something has changed. Whether it rose or fell is for words or an arrow to say. */
export function formatPercentageChange(change: number): string {
  // `toFixed` alone rounds some halves down: 1.45 is stored as 1.4499….
  return `${(Math.round(Math.abs(change) * 10) / 10).toFixed(1)}%`;
}
