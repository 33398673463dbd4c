/** The path and query that the browser was opened at. The Android app has no address bar. */
export const LAUNCH_ADDRESS: string | undefined = undefined;
