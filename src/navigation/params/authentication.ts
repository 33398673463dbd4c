import type { SheetRequest } from '@/design-system/sheet';
import type { SavedSearchChoices } from '@/features/account/alerts';
import type { StoredSavedSearch } from '@/features/search/labels';
import type { TrackedPropertyRelationship } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import type { SearchParams } from '@/state/search-filters';

import type { SCREEN } from '../screen';

/** Errands that are done in the background after sign-in, and open no screen. */
export type QuietErrand =
  | {
      type: 'save-listing';
      listingId: string;
      price?: number | null;
      index?: number;
      analytics?: Taxonomy;
      eventCategory?: string;
    }
  | { type: 'hide-listing'; listingId: string; analytics?: Taxonomy };

/** Errands that lead to a screen or a sheet. */
export type LeadingErrand =
  | {
      type: 'return-to-form';
      /** The one that was open. */
      sheet?: SheetRequest | null;
    }
  | { type: 'navigate-to-post-auth-deep-link'; url: string }
  | { type: 'navigate-to-authenticated-webview'; meta: { url: string } }
  | { type: 'navigate-to-remortgage'; meta: { uprn: string } }
  | { type: 'navigate-to-my-home' }
  | { type: 'navigate-to-my-home-listing-card'; listingId: string; uprn: string }
  | { type: 'navigate-to-local-market-stats' }
  | { type: 'navigate-to-my-home-local-activity-map' }
  | { type: 'navigate-to-account' }
  | { type: 'navigate-to-tracked-properties' }
  | { type: 'navigate-to-search' }
  | {
      type: 'save-search';
      filters: SearchParams['filters'];
      analyticsTaxonomy?: Taxonomy;
      /** The known saved search that was to be changed. */
      editSearch?: StoredSavedSearch;
      changes?: Partial<SavedSearchChoices>;
      /** Of the search on show that is to be saved. */
      searchKey?: string;
    }
  | {
      type: 'track-property';
      uprn: string;
      analytics: Taxonomy;
      relationship: TrackedPropertyRelationship | null;
      consent: { emailNotification: boolean; pushNotification: boolean };
      isMyHome: boolean;
      /** For a home that was tracked already: the switches that were touched, and all that is changed. */
      alerts?: { email?: boolean; push?: boolean };
    }
  | { type: 'new-listings-push-notification'; listingIds: string[]; alertId: string };

/** What the user was doing when asked to sign in; carried out once they have. */
export type PostAuthenticationAction = (QuietErrand | LeadingErrand) & {
  /** Of the user who began it. Missing if they were signed out. Then it is carried out for the next user to sign in. */
  userId?: number;
  /** What was pressed just before it: hearts can be pressed faster than sign-in covers them. */
  earlier?: PostAuthenticationAction;
};

export type AuthenticationRouteParams = {
  authenticationType: 'sign-in' | 'register';
  /** Without one, the screen goes back after signing in. */
  action?: PostAuthenticationAction;
  initialEmail?: string;
  /** The marketing opt-out, as it was left on the sign-in screen that this one replaces. */
  hasOptedOut?: boolean;
  showHeaderTitle?: boolean;
  customHeaderTitle?: string;
  showTitle?: boolean;
  title?: string;
  subtitle?: string;
};

export type AuthenticationParams = {
  [SCREEN.AUTHENTICATION]: AuthenticationRouteParams;
  [SCREEN.PASSWORD_AUTH]: AuthenticationRouteParams;
  [SCREEN.FORGOT_PASSWORD_SCREEN]: undefined;
  [SCREEN.CHANGE_PASSWORD]: { email: string };
};
