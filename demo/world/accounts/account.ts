import { randomUUID } from 'node:crypto';

import type { SavedSearch } from './saved-search';

export type Relationship = 'HOMEOWNER' | 'INTERESTED' | 'INTERESTED_IN_BUYING' | 'LANDLORD' | 'TENANT';
export type EstimateKind = 'agent' | 'personalised' | 'priceBand' | 'quarvo';

export interface TrackedHome {
  trackedAt: Date;
  relationship: Relationship | null;
  emailAlerts: boolean;
  pushAlerts: boolean;
}

/** What a user has told us about a home. */
export interface HomeNotes {
  corrections?: {
    bedrooms: number;
    bathrooms: number;
    livingRooms: number;
    propertyType: string;
    createdAt: string;
  };
  finances?: { estimatedPrice: number; outstandingMortgage: number; securedLoan: number };
  mortgage?: { hasMortgage: boolean; mortgageEndDate: string | null; mortgageEndDateLastUpdated: string };
  agentValuation?: number;
  personalisedEstimate?: { estimate: number; date: string };
  preferredEstimate?: EstimateKind;
}

export interface Account {
  userId: number;
  userUuid: string;
  name: string | null;
  email: string;
  /** None for those who only ever came by passcode or through another provider. */
  password: string | null;
  prefersPasscode: boolean;
  source: 'KVR' | 'google' | 'apple';
  createdAt: Date;
  /** Every request but those about the session fails. */
  isUnlucky: boolean;
  /** The error code in which every password sign-in ends. */
  passwordRefusal: string | null;
  /** Answers by topic of the marketing settings; one never asked about is absent. */
  consents: Map<number, boolean>;
  /** Answers by question. */
  situation: Record<string, string | null>;
  /** The time of saving by listing id. */
  favourites: Map<string, Date>;
  hiddenListingIds: Set<string>;
  /** Newest first. */
  savedSearches: SavedSearch[];
  /** By UPRN. */
  trackedHomes: Map<string, TrackedHome>;
  homeNotes: Map<string, HomeNotes>;
}

export function createAccount(details: Pick<Account, 'userId' | 'email'> & Partial<Account>): Account {
  return {
    userUuid: randomUUID(),
    name: null,
    password: null,
    prefersPasscode: true,
    source: 'KVR',
    createdAt: new Date(),
    isUnlucky: false,
    passwordRefusal: null,
    consents: new Map(),
    situation: {},
    favourites: new Map(),
    hiddenListingIds: new Set(),
    savedSearches: [],
    trackedHomes: new Map(),
    homeNotes: new Map(),
    ...details,
  };
}
