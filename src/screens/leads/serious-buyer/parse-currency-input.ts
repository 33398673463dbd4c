/** Whole pounds above 0, or null. Pence, a minus or a "k" are refused rather than guessed at. */
export function parseCurrencyInput(text: string | undefined): number | null {
  const digits = text?.replace(/[£,\s]/g, '') ?? '';
  return (/^\d+$/.test(digits) && Number(digits)) || null;
}
