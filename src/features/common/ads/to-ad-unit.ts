/** The units are typed by hand into a console: one that is missing or no text stands for "no ad". */
export const toAdUnit = (entry: unknown): string => (typeof entry === 'string' ? entry : '');
