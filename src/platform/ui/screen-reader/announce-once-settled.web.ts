/** A browser's screen reader reads live regions. */
export const announceOnceSettled = () => () => {};
