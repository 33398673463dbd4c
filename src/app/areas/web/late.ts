export const WEB_LATE = {};
