export const SIGN_IN_LATE = {};
