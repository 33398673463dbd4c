/*
 * Runs whole searches through runSearch against the demo world and checks what comes back:
 * filters, paging and order, places, and the error codes for bad paths. Most filter expectations
 * are worked out from an unfiltered search, so they follow the data. Fixed counts, such as 130
 * homes in Oxford, depend on the listings of the demo world and have to change along with them.
 */
import polyline from '@mapbox/polyline';

import { daysAgo, daysAhead } from '../../world/clock';
import { LISTING_IDS, type Listing } from '../../world/listings';
import { runSearch } from './run-search';

const sale = (query = '', place = 'oxford') => runSearch(`/for-sale/property/${place}/?${query}`);
const ids = (listings: Listing[]) => listings.map(({ id }) => id);

/**
 * Gives undefined when the search succeeds, so a path that is wrongly accepted fails the
 * comparison with a code.
 */
function codeOf(path: string) {
  try {
    runSearch(path);
  } catch (error) {
    return (error as { extensions: { code: string } }).extensions.code;
  }
}

describe('filters', () => {
  // The last entry is the same test on a listing, written without the code under test. For the
  // weekly rent that means the monthly limit: 450 * 52 / 12 = 1950.
  const cases: [section: string, query: string, holds: (listing: Listing) => unknown][] = [
    ['for-sale', 'beds_min=2&beds_max=4', ({ bedrooms }) => bedrooms >= 2 && bedrooms <= 4],
    ['for-sale', 'beds_max=0', ({ title }) => title === 'Studio for sale'],
    ['for-sale', 'baths_min=3', ({ bathrooms }) => bathrooms >= 3],
    ['for-sale', 'price_min=300000&price_max=475000', ({ price }) => price >= 300_000 && price <= 475_000],
    ['for-sale', 'size_sqft=1500', ({ sizeSqft }) => Number(sizeSqft) >= 1500],
    [
      'for-sale',
      'property_sub_type=&property_sub_type=flats&property_sub_type=farms_land',
      ({ type }) => type === 'flat' || type === 'land',
    ],
    [
      'for-sale',
      'feature=has_garden&feature=has_parking_garage',
      ({ features }) => features.includes('garden') && features.includes('parking'),
    ],
    ['for-sale', 'tenure=share_of_freehold', ({ tenure }) => tenure === 'share_of_freehold'],
    ['for-sale', 'smart_tags=attributes.home_office', ({ features }) => features.includes('homeOffice')],
    ['for-sale', 'added=7_days', ({ publishedAt }) => publishedAt >= daysAgo(7)],
    ['for-sale', `added=${daysAgo(2).toISOString()}`, ({ publishedAt }) => publishedAt >= daysAgo(2)],
    ['for-sale', 'new_homes=only', ({ isNewHome }) => isNewHome],
    ['for-sale', 'new_homes=exclude', ({ isNewHome }) => !isNewHome],
    ['for-sale', 'is_auction=true', ({ isAuction }) => isAuction],
    ['for-sale', 'is_retirement_home=false', ({ isRetirementHome }) => !isRetirementHome],
    ['for-sale', 'chain_free=true', ({ isChainFree }) => isChainFree],
    ['for-sale', 'reduced_price_only=true', ({ priceChanges }) => priceChanges.length > 0],
    [
      'for-sale',
      'keywords=Conservatory, -garage',
      ({ features }) => features.includes('conservatory') && !features.includes('garage'),
    ],
    [
      'for-sale',
      'keywords=fireplace garage',
      ({ features }) => features.includes('fireplace') && features.includes('garage'),
    ],
    [
      'for-sale',
      'keywords=fireplace -"bay window" -studio',
      ({ features, title }) =>
        features.includes('fireplace') && !features.includes('bayWindow') && !title.includes('Studio'),
    ],
    [
      'for-sale',
      'keywords=fireplace "-garage" - conservatory',
      ({ features }) =>
        features.includes('fireplace') && !features.includes('garage') && !features.includes('conservatory'),
    ],
    [
      'for-sale',
      'keywords="Own New Rate Reducer" | "Deposit Unlock"',
      ({ incentives }) => /own_new|unlock/.test(incentives.join()),
    ],
    ['to-rent', 'furnished_state=furnished', ({ letting }) => letting?.furnishing === 'furnished'],
    ['to-rent', 'pets_allowed=true', ({ letting }) => letting?.allowsPets],
    ['to-rent', 'available_from=1months', ({ letting }) => letting!.availableFrom <= daysAhead(31)],
    ['to-rent', 'price_frequency=per_week&price_max=450', ({ price }) => price <= 1950],
  ];

  test.each(cases)('%s, %s: finds some homes, and exactly those that fit', (section, query, holds) => {
    // Filtering the plain search gives the expected homes in the expected order, so a change of
    // order fails as well.
    const all = runSearch(`/${section}/property/oxford/`).matches;
    const { matches } = runSearch(`/${section}/property/oxford/?${query}`);
    expect(ids(matches)).toEqual(ids(all.filter(holds)));
    // These two limits keep a case meaningful: a filter that finds nothing, or one that is
    // ignored, would prove little.
    expect(matches.length).toBeGreaterThan(0);
    expect(matches.length).toBeLessThan(all.length);
  });

  // The counts are those of a search without parameters, since each value sent here either equals
  // a default or asks for nothing.
  test('lets the defaults that the app sends narrow nothing', () => {
    expect(sale('chain_free=false&include_sold=false&new_homes=include&pn=1&q=Oxford').matches).toHaveLength(
      130,
    );
    const rent =
      '/to-rent/property/oxford/?furnished_state=Any&include_rented=false&price_frequency=per_month';
    expect(runSearch(rent).matches).toHaveLength(20);
  });

  // The flag lifts only the check on the status. Expired homes are absent from the advertised
  // listings that runSearch starts from.
  test('shows sold homes only on request, and expired ones never', () => {
    expect(ids(sale().matches)).not.toContain(LISTING_IDS.soldSubjectToContract);
    expect(ids(sale('include_sold=true').matches)).toContain(LISTING_IDS.soldSubjectToContract);
    expect(ids(sale('include_sold=true').matches)).not.toContain(LISTING_IDS.expired);
  });
});

describe('pages', () => {
  // Sizes are regular plus featured homes per page. Oxford's 130 homes fill five pages of 26, and
  // the sixth is empty. Burford has 53: cutPage allows ceil(52 / 26) = 2 featured slots, so the
  // single home on page three is a regular one. The map has no featured slot and fits all 130 on
  // one page.
  test.each([
    ['oxford', '', ['25+1', '25+1', '25+1', '25+1', '25+1', '0+0']],
    ['woodstock', '', ['25+1', '25+1', '0+0']],
    ['burford', '', ['25+1', '25+1', '1+0']],
    ['oxford', 'view_type=map', ['130+0']],
  ])('%s %s: regular and featured homes make up the total, each once', (place, query, sizes) => {
    const pages = sizes.map((_, index) => sale(`${query}&pn=${index + 1}`, place));
    expect(pages.map(({ regular, featured }) => `${regular.length}+${featured.length}`)).toEqual(sizes);
    const shown = pages.flatMap(({ regular, featured }) => [...regular, ...featured]);
    // The matches of any page hold the whole result, so the first page will do. Both sides are
    // sorted the same way, and a home shown twice or left out makes the lists differ.
    expect(ids(shown).sort()).toEqual(ids(pages[0]!.matches).sort());
  });

  // Descending orders use a negated measure, so one ascending check serves all three.
  test.each<[string, (listing: Listing) => number]>([
    ['lowest_price', ({ price }) => price],
    ['highest_price', ({ price }) => -price],
    ['newest_listings', ({ publishedAt }) => -publishedAt.getTime()],
  ])('sorts by %s', (order, measure) => {
    const values = sale(`results_sort=${order}`).matches.map(measure);
    // Compares the measures and not the homes, which leaves homes with equal values free to come
    // in either order.
    expect(values).toEqual(values.toSorted((a, b) => a - b));
  });

  test('puts the eight best matches of ideal features first', () => {
    const { regular, idealMatches } = sale(
      'semantic_keywords=south_facing_garden&semantic_keywords=home_office&results_sort=sort_semantic',
    );
    // The index of the first home that is no match equals the number of matches before it. It can
    // be read from the regular homes because this order has no featured slot.
    expect(regular.findIndex((listing) => !idealMatches.has(listing))).toBe(8);
    expect(regular[0]!.features).toEqual(expect.arrayContaining(['southFacing', 'homeOffice']));
  });
});

describe('places', () => {
  // Covers identifiers, labels with an escaped comma, and postcodes. The unknown postcode NW3-9ZZ
  // falls back to its outcode.
  test.each([
    ['london/camden-town', 'london/camden-town'],
    ['kings-cross%2C-london', 'london/kings-cross'],
    ['Bath%2C-Somerset', 'bath'],
    ['NW3-1AA', 'nw3-1aa'],
    ['NW3-9ZZ', 'nw3'],
    ['OX2', 'ox2'],
    ['Jericho', 'oxford/jericho'],
  ])('reads %s as %s', (place, identifier) => {
    expect(sale('', place).area.identifier).toBe(identifier);
  });

  // The same unfinished text is completed when typed and refused when it stands as an identifier.
  test('completes typed text only', () => {
    expect(runSearch('/for-sale/property/cambr/', { isTyped: true }).area.identifier).toBe('cambridge');
    expect(codeOf('/for-sale/property/cambr/')).toBe('GEO_NOT_FOUND');
  });

  // Seven is the most that widen returns. It returns nothing for a place that is not a village, or
  // when no candidate lies within 8 km.
  test.each([
    ['wytham', 7],
    ['kielder', 0],
    ['london/camden-town', 0],
  ])('has nothing in %s, and %i homes a little further away', (place, count) => {
    const { matches, extended } = sale('', place);
    expect([matches.length, extended.length]).toEqual([0, count]);
  });

  // Durations are in seconds. Cycling for 900 reaches 0.25 * 13 = 3.25 km and stays in Oxford,
  // while an hour of driving reaches 42 km.
  test.each([
    ['radius=5', ['abingdon', 'oxford', 'woodstock']],
    ['duration=900&transport_type=cycling', ['oxford']],
    ['duration=3600&transport_type=driving', ['abingdon', 'burford', 'oxford', 'woodstock']],
  ])('reaches beyond the place with %s', (query, places) => {
    expect([...new Set(sale(query).matches.map(({ place }) => place.identifier))].sort()).toEqual(places);
  });

  test('searches a map area, escaped twice, whatever the place', () => {
    // Corners are pairs of latitude and longitude, the order in which readOutline takes them
    // apart.
    const aroundBath = polyline.encode([
      [51.42, -2.3],
      [51.42, -2.42],
      [51.35, -2.42],
      [51.35, -2.3],
    ]);
    // Reading the query removes one layer of escaping and readOutline the other. The place is
    // never looked up, because an outline is handled first.
    const { matches } = sale(
      `polyenc=${encodeURIComponent(encodeURIComponent(aroundBath))}`,
      'custom_polygon',
    );
    expect(ids(matches)).toEqual(ids(sale('', 'bath').matches));
  });
});

// The less obvious cases: %E0%A4%A is a broken escape, "constructor" is a name that plain objects
// inherit and so must not pass as a choice, and the digits 123 lie outside the characters that
// readOutline accepts.
test.each([
  ['/for-sale/property/atlantis/?q=Atlantis', 'GEO_NOT_FOUND'],
  ['/for-sale/property//?', 'GEO_NOT_FOUND'],
  ['/for-sale/oxford', 'BAD_USER_INPUT'],
  ['/to-buy/property/oxford/', 'BAD_USER_INPUT'],
  ['/for-sale/property/%E0%A4%A/', 'BAD_USER_INPUT'],
  ['/for-sale/property/oxford/?pn=0', 'BAD_USER_INPUT'],
  ['/for-sale/property/oxford/?beds_min=two', 'BAD_USER_INPUT'],
  ['/for-sale/property/oxford/?tenure=constructor', 'BAD_USER_INPUT'],
  ['/for-sale/property/oxford/?polyenc=123', 'BAD_USER_INPUT'],
])('refuses %s with %s', (path, code) => {
  expect(codeOf(path)).toBe(code);
});
