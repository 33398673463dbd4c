/*
 * Makes the full set of accounts that a sandbox starts with. seedAccounts joins each demo person
 * to the matching entry in BELONGINGS, then adds the accounts whose password sign-in is refused.
 * Both kinds pass through seedAccount, which lays its own defaults over those of createAccount and
 * the given details over both. BELONGINGS holds functions rather than values, so that Maps, Sets
 * and notes are built afresh for every account.
 */
import { daysAgo, monthsAgo, yearsAgo } from '../clock';
import { UPRNS } from '../sold-homes';
import { createAccount, type Account, type HomeNotes, type Relationship, type TrackedHome } from './account';
import {
  DEMO_ACCOUNTS,
  DEMO_PASSWORD,
  REFUSED_EMAILS,
  WEAK_PASSWORD,
  type DemoAccount,
} from './demo-accounts';
import { collectorFavourites, collectorHidden, ownerFavourites, ownerHidden } from './listing-seeds';
import { collectorSearches, homeownerSearches, landlordSearches, ownerSearches } from './saved-search-seeds';

/**
 * Homes are dated by position, 20, 65, 110 days ago and so on, so the first given is the most
 * recently tracked. The one alerts flag sets both e-mail and push, and is off when left out.
 */
function tracking(homes: [uprn: string, relationship: Relationship | null, alerts?: boolean][]) {
  return new Map(
    homes.map(([uprn, relationship, alerts = false], index): [string, TrackedHome] => [
      uprn,
      { trackedAt: daysAgo(20 + index * 45), relationship, emailAlerts: alerts, pushAlerts: alerts },
    ]),
  );
}

/** Her second home lies beyond the first page of twelve. */
function moverHomes() {
  // The flats take these in turn, so every fourth gets the same one; null stands for a home with
  // no stated relationship.
  const relationships = ['INTERESTED_IN_BUYING', 'INTERESTED', null, 'TENANT'] as const;
  const flats = Array.from({ length: 25 }, (_, index): [string, Relationship | null] => [
    String(300 + index),
    relationships[index % relationships.length] ?? null,
  ]);
  // 2 homes, 12 flats, 1 home and 13 flats make 28. The second owned home comes fifteenth, so
  // moving it or shortening the first slice could bring it onto the first page.
  const homes = tracking([
    [UPRNS.withEverything, 'INTERESTED'],
    [UPRNS.withoutDetails, 'HOMEOWNER'],
    ...flats.slice(0, 12),
    [UPRNS.soldForOverAMillion, 'HOMEOWNER', true],
    ...flats.slice(12),
  ]);
  // Gives this home e-mail alerts without push, which the flag of tracking cannot express.
  const newest = homes.get(UPRNS.withEverything);
  if (newest) newest.emailAlerts = true;
  return homes;
}

/**
 * A negative count looks ahead: this mortgage deal ends two months from now, while the one in
 * sellerNotes ended two months ago.
 */
const ownHomeNotes = (): HomeNotes => ({
  finances: { estimatedPrice: 445_000, outstandingMortgage: 325_000, securedLoan: 0 },
  mortgage: {
    hasMortgage: true,
    mortgageEndDate: monthsAgo(-2).toISOString(),
    mortgageEndDateLastUpdated: monthsAgo(8).toISOString(),
  },
});

const sellerNotes = (): HomeNotes => ({
  personalisedEstimate: { estimate: 480_000, date: daysAgo(12).toISOString() },
  agentValuation: 495_000,
  preferredEstimate: 'personalised',
  finances: { estimatedPrice: 480_000, outstandingMortgage: 160_000, securedLoan: 15_000 },
  mortgage: {
    hasMortgage: true,
    mortgageEndDate: monthsAgo(2).toISOString(),
    mortgageEndDateLastUpdated: monthsAgo(14).toISOString(),
  },
});

/** What each named account starts with. A record that a screen needs in an account belongs here. */
const BELONGINGS: Record<DemoAccount['name'], () => Partial<Account>> = {
  owner: () => ({
    prefersPasscode: true,
    favourites: ownerFavourites(),
    hiddenListingIds: ownerHidden(),
    savedSearches: ownerSearches(),
    trackedHomes: tracking([
      [UPRNS.familySemi, 'HOMEOWNER', true],
      [UPRNS.flatWithoutEstimate, 'LANDLORD'],
      [UPRNS.rentedTerrace, 'TENANT'],
    ]),
    homeNotes: new Map([[UPRNS.familySemi, ownHomeNotes()]]),
  }),
  // The empty consents replace the three default answers, so every topic counts as never asked
  // about.
  newcomer: () => ({
    prefersPasscode: true,
    source: 'google',
    createdAt: daysAgo(1),
    consents: new Map(),
  }),
  collector: () => ({
    favourites: collectorFavourites(),
    hiddenListingIds: collectorHidden(),
    savedSearches: collectorSearches(),
    trackedHomes: tracking([
      [UPRNS.withEverything, 'INTERESTED', true],
      [UPRNS.cottage, null],
    ]),
  }),
  landlord: () => ({
    savedSearches: landlordSearches(),
    trackedHomes: tracking([
      [UPRNS.rentedTerrace, 'LANDLORD', true],
      [UPRNS.cottage, 'LANDLORD'],
      [UPRNS.withEverything, 'LANDLORD'],
      [UPRNS.withoutEstimateOrHistory, 'LANDLORD'],
    ]),
  }),
  unlucky: () => ({ isUnlucky: true }),
  // The empty situation removes the default answer about the property goal.
  homeowner: () => ({
    situation: {},
    savedSearches: homeownerSearches(),
    trackedHomes: tracking([
      [UPRNS.withEverything, 'INTERESTED'],
      [UPRNS.cottage, 'HOMEOWNER', true],
    ]),
  }),
  apple: () => ({ prefersPasscode: true, source: 'apple' }),
  mover: () => ({ trackedHomes: moverHomes() }),
  seller: () => ({
    trackedHomes: tracking([[UPRNS.familySemi, 'HOMEOWNER', true]]),
    homeNotes: new Map([[UPRNS.familySemi, sellerNotes()]]),
  }),
};

/**
 * The weak account differs by its password alone; the other two keep the usual password and carry
 * an error code.
 */
const REFUSED: [email: string, details: Partial<Account>][] = [
  [REFUSED_EMAILS.weak, { password: WEAK_PASSWORD }],
  [REFUSED_EMAILS.locked, { passwordRefusal: 'MAX_ATTEMPTS_EXCEEDED' }],
  [REFUSED_EMAILS.unverified, { passwordRefusal: 'EMAIL_VERIFICATION_NEEDED' }],
];

/**
 * Replaces the random UUID with one derived from the id, so it stays the same from one seeding to
 * the next: 1001 ends in 000000001001. The details are spread last and override whole fields, so a
 * given Map replaces the default one rather than merging with it.
 */
function seedAccount(userId: number, email: string, details: Partial<Account>): Account {
  return createAccount({
    userId,
    userUuid: `7c1f0b52-4d3a-4e8b-9a60-${String(userId).padStart(12, '0')}`,
    email,
    password: DEMO_PASSWORD,
    prefersPasscode: false,
    createdAt: yearsAgo(3),
    consents: new Map([
      [18, true],
      [19, false],
      [20, false],
    ]),
    situation: { situationWhatIsYourCurrentPropertyGoal: 'buy_a_property' },
    ...details,
  });
}

/** The accounts of a new sandbox, made anew at every call so that no two sandboxes share a record. */
export function seedAccounts(): Account[] {
  // Demo accounts take ids 1001 to 1009 and refused ones start at 2001, so up to a thousand demo
  // people fit before the two meet.
  return [
    ...DEMO_ACCOUNTS.map(({ name, userId, firstName, lastName, email }) =>
      seedAccount(userId, email, { name: `${firstName} ${lastName}`, ...BELONGINGS[name]() }),
    ),
    ...REFUSED.map(([email, details], index) => seedAccount(2001 + index, email, details)),
  ];
}
