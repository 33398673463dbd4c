export const DEMO_ORIGIN: string = window.location.origin;

/** The page comes from the demo server, so its requests are relative and work on any port. */
export const DEMO_REQUEST_ORIGIN: string = '';
