/** "unspecified" is the device's own. */
export type ColorScheme = 'light' | 'dark' | 'unspecified';
