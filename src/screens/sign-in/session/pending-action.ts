import type { SheetManager } from '@/design-system/sheet';
import { tellFailure } from '@/features/common/saving';
import { navigateDeepLink } from '@/features/links/routing';
import { hideListing } from '@/features/listing/hidden';
import { handleToggleSaveListing } from '@/features/listing/saved';
import { PropertyConsentType, updatePermissions } from '@/features/property/tracking';
import { SAVE_SEARCH_SHEET_ID } from '@/features/search/saved';
import { inTabs, navigate, SCREEN, type PostAuthenticationAction } from '@/navigation';
import { showHome } from '@/services/current-user';
import { isMyHomeRelationship } from '@/services/property';

import { closeSignIn, leaveConsent, resetTo } from './leave-sign-in';

type ActionOf<Type> = Extract<PostAuthenticationAction, { type: Type }>;

function openLink(url: string) {
  if (closeSignIn()) navigateDeepLink({ url, authenticated: true, isIterable: false });
}

/** Saves or hides the home that led to the sign-in. It needs no screen, so no question has to come first. */
export async function changeListing(
  action: PostAuthenticationAction | undefined,
  savedListingIds: readonly string[],
): Promise<void> {
  if (action?.type === 'hide-listing') {
    hideListing(action.listingId);
  } else if (action?.type === 'save-listing' && !savedListingIds.includes(action.listingId)) {
    const { type: _type, analytics = {}, ...listing } = action;
    await handleToggleSaveListing({ ...listing, analytics, listingStatus: 'un-saved' });
  }
}

function reopenSaveSearch({ type: _type, ...search }: ActionOf<'save-search'>, sheets: SheetManager) {
  const { value, identifier } = search.filters.location;
  const geoSuggestion = { geoLabel: value, geoIdentifier: identifier };
  const title = search.editSearch && 'Search updates';
  if (closeSignIn()) sheets.showSheet(SAVE_SEARCH_SHEET_ID, { title, payload: { geoSuggestion, ...search } });
}

async function trackProperty({
  uprn,
  analytics,
  relationship,
  consent,
  isMyHome,
  alerts,
}: ActionOf<'track-property'>) {
  try {
    await updatePermissions({
      uprn,
      analytics,
      ...(alerts
        ? { type: PropertyConsentType.PERMISSIONS, alerts }
        : { type: PropertyConsentType.TRACK_PROPERTY, relationship, isMyHome, consent }),
    });
  } catch (error) {
    tellFailure(error);
    // The consent screen beneath still holds the choices, and can try again.
    closeSignIn();
    return;
  }
  const next = isMyHome ? ({ name: SCREEN.MORTGAGE_SITUATION, params: { uprn } } as const) : undefined;
  if (leaveConsent(uprn, next) && !alerts && isMyHomeRelationship(relationship)) showHome(uprn);
}

/** Finishes what the user was doing when they were asked to sign in. Every case leaves the sign-in screen. */
export async function carryOutPendingAction(
  action: PostAuthenticationAction | undefined,
  sheets: SheetManager,
): Promise<void> {
  switch (action?.type) {
    case 'save-search':
      return reopenSaveSearch(action, sheets);
    case 'track-property':
      return trackProperty(action);
    case 'new-listings-push-notification':
      return resetTo({
        name: SCREEN.NEW_LISTINGS,
        params: { listingIds: action.listingIds, alertId: action.alertId },
      });

    case 'navigate-to-post-auth-deep-link':
      return openLink(action.url);
    case 'navigate-to-authenticated-webview':
      return openLink(action.meta.url);
    case 'navigate-to-remortgage':
      if (closeSignIn()) navigate(SCREEN.REMORTGAGE_DATA_CAPTURE, { uprn: action.meta.uprn });
      return;

    case 'navigate-to-search':
      return resetTo(inTabs(SCREEN.SEARCH_HOME));
    case 'navigate-to-account':
      return resetTo(inTabs(SCREEN.ACCOUNT));
    case 'navigate-to-my-home':
      return resetTo(inTabs(SCREEN.MY_HOME, { isDeepLink: true }));
    case 'navigate-to-tracked-properties':
      return resetTo(
        inTabs(SCREEN.HOUSE_PRICES_HOME, { searchValue: '', remainOnHome: true, isDeepLink: true }),
      );

    case 'navigate-to-my-home-listing-card':
      return resetTo(inTabs(SCREEN.MY_HOME), {
        name: SCREEN.MY_HOME_LISTING_CARD,
        params: { listingId: action.listingId, uprn: action.uprn },
      });
    case 'navigate-to-local-market-stats':
      return resetTo(inTabs(SCREEN.MY_HOME), {
        name: SCREEN.LOCAL_MARKET_STATS,
        params: { insights: { isFromDeepLink: true }, property: { isFromDeepLink: true } },
      });
    case 'navigate-to-my-home-local-activity-map':
      return resetTo(inTabs(SCREEN.MY_HOME), { name: SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP });

    // Done by `changeListing` already.
    case 'save-listing':
    case 'hide-listing':
    case undefined:
      closeSignIn();
  }
}
