export const ACCOUNT_LATE = {};
