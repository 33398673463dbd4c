/** A browser's screen reader stays where it is and reads live regions, or follows the keyboard's focus into a sheet. */
export const leadReaderIntoSheet = undefined;
export const sendReaderTo = () => {};
