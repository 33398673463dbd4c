export const LAUNCH_ADDRESS: string | undefined = window.location.pathname + window.location.search;
