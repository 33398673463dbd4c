/** A browser does not tell whether a screen reader runs; the toolkit's own answer there is always yes. */
export function useAccessibility() {
  return { isScreenReaderEnabled: false };
}
