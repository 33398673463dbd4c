import { expect, test, type DemoSettings } from './support';

type Fault = NonNullable<NonNullable<DemoSettings['switches']>[string]>;

/** The operations behind the screens below. The user stays known, or sign-in would stand before them. */
const OPERATIONS = [
  'searchListingsApp',
  'getListingDetails',
  'recommendedListings',
  'getSavedListingsSummaries',
  'getListings',
  'myHomeTrackedProperties',
  'myHomeProperty',
  'buyerDemandData',
  'personalisedEstimate',
  'property',
  'housePricesTrackedProperties',
  'propertiesSearchResults',
];

const FAULTS: Fault[] = ['failing', 'empty', 'sparse', 'bare'];

const SCREENS = [
  '/for-sale/property/oxford/',
  '/my-home',
  '/property-details?uprn=105',
  '/listing-details?listingId=70000001',
];

const NONSENSE = /\b(undefined|NaN|Invalid Date|null)\b|\[object /;

for (const fault of FAULTS) {
  test(`screens full of data bear ${fault} answers`, async ({ app, page }) => {
    const switches = Object.fromEntries(OPERATIONS.map((operation) => [operation, fault]));
    await app.open('/search-home', { account: 'owner', switches });

    for (const address of SCREENS) {
      await page.goto(address);
      const wayOut = app.byId('search-tab').or(app.button('Go back').filter({ visible: true }));
      await expect(wayOut.first()).toBeVisible();
      await page.waitForLoadState('networkidle');

      await expect(app.byId(/skeleton|loading/i)).toHaveCount(0);
      await expect(app.byId('error-fallback-illustration')).toHaveCount(0);
      await expect(app.byText(NONSENSE)).toHaveCount(0);
    }
  });
}
