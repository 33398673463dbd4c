/** Each value is both a tab's key and its title. */
export const TAB_NAME = {
  Feed: 'Feed',
  Sell: 'Sell',
  Mortgage_Equity: 'Mortgage & Equity',
  LocalArea: 'Local Area',
} as const;

export type TabName = (typeof TAB_NAME)[keyof typeof TAB_NAME];

export function isValidTabName(name: unknown): name is TabName {
  return Object.values(TAB_NAME).some((tabName) => tabName === name);
}
