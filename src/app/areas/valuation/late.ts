export const VALUATION_LATE = {};
