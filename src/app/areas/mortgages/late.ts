export const MORTGAGES_LATE = {};
