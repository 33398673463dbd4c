// Never run. `npm run types` fails as soon as one of these mistakes compiles.
import type { Area } from '@/app/areas/area';
import { late } from '@/app/late-code';
import type { SheetManager } from '@/design-system/sheet';
import { navigate, openAbove, SCREEN, type ScreenProps } from '@/navigation';

declare const sheets: SheetManager;
declare const onResults: ScreenProps<typeof SCREEN.SEARCH_RESULTS>['navigation'];
declare const onListing: ScreenProps<typeof SCREEN.LISTING_DETAILS>['navigation'];

// @ts-expect-error A misspelt screen.
late('InfoScren');

export const area: Area = {
  root: {
    // @ts-expect-error A screen with other parameters.
    [SCREEN.PROPERTY_MAP]: { screen: late('InfoScreen'), address: 'in-memory' },
    // @ts-expect-error An address that leaves a needed parameter out.
    [SCREEN.LISTING_DETAILS]: { address: {} },
  },
  // @ts-expect-error A sheet's content that takes another payload.
  sheets: { 'sort-results-action-sheet': { title: '', getContent: late('InfoScreen') } },
};

// @ts-expect-error An unknown sheet.
sheets.showSheet('sort-result-action-sheet', { payload: {} });
// @ts-expect-error Another sheet's payload.
sheets.showSheet('hidden-listing-reason-action-sheet', { payload: { matchType: 'PARTIAL' } });

// @ts-expect-error A route of another tab's stack.
onResults.navigate(SCREEN.HOUSE_PRICES_PROPERTY_DETAILS, { uprn: '1' });
// @ts-expect-error The same, opened above.
openAbove(onResults, SCREEN.HOUSE_PRICES_PROPERTY_DETAILS, { uprn: '1' });
// @ts-expect-error A route of a tab's stack, from the root stack.
onListing.navigate(SCREEN.SEARCH_LOCATIONS);
// @ts-expect-error The same, from outside any screen.
navigate(SCREEN.SEARCH_LOCATIONS);

// @ts-expect-error A listing id that is no string.
navigate(SCREEN.LISTING_DETAILS, { listingId: 1 });
