/** The tabs of My Home. Each value is a tab's key and its title, and names it in addresses. */
export const TAB_NAME = {
  Feed: 'Feed',
  Sell: 'Sell',
  Mortgage_Equity: 'Mortgage & Equity',
  LocalArea: 'Local Area',
} as const;

export type MyHomeTab = (typeof TAB_NAME)[keyof typeof TAB_NAME];

export const isValidTabName = (name: string): name is MyHomeTab =>
  Object.values<string>(TAB_NAME).includes(name);
