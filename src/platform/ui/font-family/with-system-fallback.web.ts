/** Without this, a browser would draw text in its serif face when a font file fails to load. */
export const withSystemFallback = (family: string) => `${family}, system-ui, sans-serif`;
