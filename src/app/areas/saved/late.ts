export const SAVED_LATE = {};
