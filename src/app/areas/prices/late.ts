export const PRICES_LATE = {};
