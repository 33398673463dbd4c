/** How much of the screen's height the sheet takes at rest. */
export const SHEET_PERCENT = { signedOut: 62, signedIn: 57, withSavedSearches: 45 } as const;
