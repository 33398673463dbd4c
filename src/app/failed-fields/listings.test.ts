import { SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { testFailedFields } from '@test/failed-fields';

const WITH_EVERYTHING = '70000001';
const SOLD_SUBJECT_TO_CONTRACT = '70000017';

testFailedFields([
  {
    name: 'the page of a listing',
    account: 'newcomer',
    route: SCREEN.LISTING_DETAILS,
    params: { listingId: SOLD_SUBJECT_TO_CONTRACT },
    halves: ['getListingDetails'],
    // It only names the partner to a screen reader and in events.
    harmless: ['StaticWidget.meta'],
  },
  {
    name: 'the list of new listings',
    account: 'newcomer',
    route: SCREEN.NEW_LISTINGS,
    params: { listingIds: [WITH_EVERYTHING, SOLD_SUBJECT_TO_CONTRACT], alertId: '1' },
    halves: ['getListings'],
  },
  { name: 'the list of saved homes', account: 'owner', route: SCREEN.SAVED, halves: ['getListing'] },
  {
    name: 'the list of hidden homes',
    account: 'owner',
    route: SCREEN.HIDDEN_LISTINGS_SCREEN,
    halves: ['getListing'],
  },
  {
    name: 'the search home',
    account: 'owner',
    route: SCREEN.SEARCH_HOME,
    flags: [AmplitudeFlag.NEW_SEARCH_SCREEN_V3],
    halves: ['savedSearchSummaries', 'getSavedListingsSummaries'],
    harmless: [
      // The card of a saved search does well without a summary.
      'Query.savedSearchSummaries',
      ...['count', 'images', 'savedSearchId'].map((field) => `SavedSearchSummary.${field}`),
      // The feed is a choice of news.
      ...['SavedListingSummariesSuccess.savedListingSummaries', 'SavedListingSummary.savedDate'],
    ],
  },
  { name: 'the account', account: 'owner', route: SCREEN.ACCOUNT, halves: ['fetchUser'] },
]);
