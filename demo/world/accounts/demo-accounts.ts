export const DEMO_PASSWORD = 'Quarvo-demo-1';
export const DEMO_PASSCODE = '123456';

export interface DemoAccount {
  name:
    'owner' | 'newcomer' | 'collector' | 'landlord' | 'unlucky' | 'homeowner' | 'apple' | 'mover' | 'seller';
  userId: number;
  firstName: string;
  lastName: string;
  email: string;
  situation: string;
}

const PEOPLE = [
  ['owner', 'Olivia', 'Hart', 'Tracks three homes, with three saved searches and a few favourites.'],
  ['newcomer', 'Noah', 'Bennett', 'Has just signed up: nothing saved, tracked or said about marketing.'],
  ['collector', 'Chloe', 'Adeyemi', 'Twelve saved searches with every kind of alert, and many favourites.'],
  ['landlord', 'Liam', 'Kaur', 'Lets four homes and watches the rental market.'],
  ['unlucky', 'Una', 'Murphy', 'Can sign in and out, but every other request fails.'],
  ['homeowner', 'Hannah', 'Price', 'Owns one home, listed after one that she only watches.'],
  ['apple', 'Adam', 'Lindsay', 'Registered with Apple on another device.'],
  ['mover', 'Maya', 'Osei', 'Tracks 28 homes and owns two: one without details, one far down the list.'],
  ['seller', 'Sam', 'Whitlock', 'Has all three estimates for one home, and a mortgage deal that has ended.'],
] as const;

export const DEMO_ACCOUNTS: readonly DemoAccount[] = PEOPLE.map(
  ([name, firstName, lastName, situation], index) => ({
    name,
    userId: 1001 + index,
    firstName,
    lastName,
    email: `${name}@example.com`,
    situation,
  }),
);

/** Too short for the server, which asks for a new one before it lets its owner in. */
export const WEAK_PASSWORD = 'quarvo';

/** Accounts that exist only to show the ways in which a password sign-in can be refused. */
export const REFUSED_EMAILS = {
  weak: 'weak@example.com',
  locked: 'locked@example.com',
  unverified: 'unverified@example.com',
} as const;

/** No mail can be sent to this address. */
export const UNDELIVERABLE_EMAIL = 'undeliverable@example.com';
