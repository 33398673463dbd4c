export const LEADS_LATE = {};
