/** Who has taken over back in the browser, the newest last. */
export const handlers: (() => void)[] = [];
