/** The handlers that take over back in the browser, the newest last. Only that one is called. */
export const handlers: (() => void)[] = [];
