/** A browser's screen reader stays where it is, and reads live regions. */
export const leadReaderTo = undefined;
