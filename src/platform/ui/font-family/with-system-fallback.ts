/** Android falls back to the system font by itself when a family is not registered. */
export const withSystemFallback = (family: string) => family;
