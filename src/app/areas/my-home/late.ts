export const MY_HOME_LATE = {};
