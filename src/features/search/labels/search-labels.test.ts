/*
 * Checks the texts that the label functions give for a search, and the form that saved searches
 * take once they are read from a server answer. The labels run through tables of input and
 * expected text. The saved searches go through a helper that wraps bare filters in an answer and
 * hands back only the converted filters.
 */
import type { SavedSearchesQuery } from '@/graphql';

import {
  formatKeywords,
  formatPropertyType,
  getBathroomsLabel,
  getBedroomsLabel,
  getPriceRange,
  getPropertySubTypeLabel,
  getSearchQueryAsString,
  getSmartTagsTypeLabel,
  getTenureTypeLabel,
  getTravelLabel,
  transformToStoredSavedSearches,
} from '.';

test.each([
  ['', '', 'Any beds'],
  ['0', '0', 'Studio'],
  ['0', '', 'At least a studio'],
  ['', '0', 'At most a studio'],
  ['1', '', 'At least 1 bed'],
  ['', '2', 'At most 2 beds'],
  ['2', '2', '2 beds'],
  ['0', '2', 'studio - 2 beds'],
  ['2', '4', '2 - 4 beds'],
])('bedrooms from "%s" to "%s" read %s', (min, max, label) => {
  expect(getBedroomsLabel(min, max)).toBe(label);
});

// A "0" is no bound on either side, and rents without a frequency read as monthly.
test.each([
  ['0', '', 'to-rent', 'Any price'],
  ['500', '0', 'to-rent', 'At least £500 pcm'],
  ['', '400000', 'for-sale', 'Up to £400,000'],
  ['500', '1250', 'to-rent', '£500 - £1,250 pcm'],
])('prices from "%s" to "%s" %s read %s', (min, max, section, label) => {
  expect(getPriceRange(min, max, section)).toBe(label);
});

// A quote that is never closed still yields its word, a minus stays in front of its phrase when
// the quotes go, and separators alone give an empty text.
test.each([
  ['garden "south facing"', 'garden, south facing'],
  ['garden, pool', 'garden, pool'],
  ['"Own New Rate Reducer" | "Deposit Unlock"', 'Own New Rate Reducer, Deposit Unlock'],
  ['"light, airy", "open', 'light, airy, open'],
  ['garden -"busy road" -studio', 'garden, -busy road, -studio'],
  ['  , ', ''],
])('the keywords %s read %s', (keywords, label) => {
  expect(formatKeywords(keywords)).toBe(label);
});

// These labels are computed while the table is built, so one that throws stops the whole suite
// from loading instead of failing its own case. Values without a known label, such as "castle",
// are dropped.
test.each([
  [getBathroomsLabel('1', '3'), '1 - 3 baths'],
  [getPropertySubTypeLabel(['flats', 'castle', 'detached']), 'Detached, Flats'],
  [getPropertySubTypeLabel(['']), 'All properties'],
  [getTenureTypeLabel(['share_of_freehold', 'commonhold', 'freehold']), 'Share Of Freehold, Freehold'],
  [getSmartTagsTypeLabel(['patio'], []), ''],
  [getSmartTagsTypeLabel(['patio'], [{ key: 'patio', label: 'Patio' }]), 'Patio'],
  [getTravelLabel('3600', 'public_transport'), '1 hour by public transport'],
  [getTravelLabel('1200', 'driving'), '20 minutes by driving'],
  [getTravelLabel('3600', ''), ''],
  [formatPropertyType('Semi_detached, has_garden'), 'Semi-detached, has_garden'],
  [
    getSearchQueryAsString({
      section: 'for-sale',
      radius: '7',
      propertySubType: ['flats'],
      bedsMin: '2',
      priceMax: '400000',
    }),
    'For sale • Within 7 miles • Flats • At least 2 beds • Up to £400,000',
  ],
])('the label "%s"', (label, expected) => {
  expect(label).toBe(expected);
});

describe('saved searches', () => {
  // The position in the list serves as the id. A search that is left out makes the result shorter,
  // so positions in it need not match the arguments.
  const mapFilters = (...filters: (object | null)[]) => {
    const savedSearches = filters.map((fields, id) => ({ id: String(id), filters: fields }));
    return transformToStoredSavedSearches({ user: { savedSearches } } as SavedSearchesQuery).map(
      (search) => search.filters,
    );
  };

  // Only an empty value with its flag off becomes "false". A null is removed before the flag is
  // looked at, so it ends up undefined and not as an exclusion.
  test.each([
    ['', false, 'false'],
    ['', true, ''],
    ['true', false, 'true'],
    [null, false, undefined],
  ])(
    'three-way %p with its include flag %p becomes %p',
    (isRetirementHome, includeRetirementHomes, merged) => {
      expect(mapFilters({ isRetirementHome, includeRetirementHomes })[0]?.isRetirementHome).toBe(merged);
    },
  );

  test.each([
    ['isRetirementHome', 'includeRetirementHomes'],
    ['isSharedOwnership', 'includeSharedOwnership'],
    ['isSharedAccommodation', 'includeSharedAccommodation'],
  ])('%s alone is excluded by %s', (filter, includeFlag) => {
    const undecided = { isRetirementHome: '', isSharedOwnership: '', isSharedAccommodation: '' };
    const included = {
      includeRetirementHomes: true,
      includeSharedOwnership: true,
      includeSharedAccommodation: true,
    };
    // The computed key comes last, so it turns off one flag among three that are on. A mix-up
    // between the pairs would put "false" on the wrong filter.
    const [filters] = mapFilters({ ...undecided, ...included, [includeFlag]: false });
    expect(filters).toMatchObject({ ...undecided, [filter]: 'false' });
  });

  test('a search without filters is left out and the others get their defaults', () => {
    const chosen = {
      section: 'for-sale',
      newHomes: 'only',
      isAuction: 'true',
      isStudentAccommodation: 'false',
    };
    const open = { section: 'to-rent', newHomes: null, isAuction: null, sizeSqft: null };
    // `toEqual` ignores undefined keys, which the three-way filters have here because neither
    // search gives them a value.
    expect(mapFilters(null, chosen, open)).toEqual([
      chosen,
      { section: 'to-rent', newHomes: 'include', isAuction: '', isStudentAccommodation: '' },
    ]);
  });
});
