import { renderHook } from '@testing-library/react-native';

import { useAdsDisplay } from '@/features/common/ads';
import { mapListingToMobileResult } from '@/features/listing/model';
import * as device from '@/platform/system/device/use-is-tablet';
import { remoteConfigClient } from '@/platform/vendors/remote-config';

import { buildRows, getCombinedListings, hasNextPage, isInjectedRow } from './result-rows';

const run = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, n) => `R${from + n}`);
const listingsOf = (ids: string[]) => ids.map((listingId) => mapListingToMobileResult({ listingId }));

test.each([
  ['one leads each run of 25', run(0, 29), ['F0', 'F1', 'F2'], ['F0', ...run(0, 24), 'F1', ...run(25, 29)]],
  ['later runs may go without', run(0, 25), ['F0'], ['F0', ...run(0, 25)]],
  ['none shows without regular listings', [], ['F0'], []],
  ['one that is also regular shows once', ['R0', 'F0', 'R1', 'R0'], ['F0'], ['F0', 'R0', 'R1']],
  [
    'a repeated one takes no second place',
    run(0, 25),
    ['F0', 'F0', 'F1'],
    ['F0', ...run(0, 24), 'F1', 'R25'],
  ],
])('featured listings: %s', (_name, regular, featured, expected) => {
  const combined = getCombinedListings(listingsOf(regular), listingsOf(featured));

  expect(combined.map(({ listingId }) => listingId)).toEqual(expected);
});

type Situation = { carousel?: boolean; tablet?: boolean; remote?: Record<string, string> };

function getPlacement({ carousel, tablet = false, remote = {} }: Situation = {}) {
  jest.spyOn(device, 'useIsTablet').mockReturnValue(tablet);
  jest.spyOn(remoteConfigClient, 'getString').mockImplementation((key) => remote[key] ?? '');
  return renderHook(() => useAdsDisplay(carousel)).result.current;
}

const PARTNER = { display_experian_ad_units: 'true' };
const every = (value: string) => ({ remote: { in_search_ads_interval: value } });
const CAROUSEL = 'new_homes_listing_carousel_5';

test.each<[string, Situation, string[]]>([
  ['by default', {}, ['ad_index_3', 'ad_index_9', 'ad_index_16']],
  ['with the carousel', { carousel: true }, ['ad_index_3', CAROUSEL, 'ad_index_9', 'ad_index_16']],
  [
    'with the partner',
    { remote: PARTNER },
    ['ad_index_3', 'ad_index_9', 'experian_ad_index_11', 'ad_index_17'],
  ],
  [
    'with both',
    { carousel: true, remote: PARTNER },
    ['ad_index_3', CAROUSEL, 'ad_index_9', 'experian_ad_index_11', 'ad_index_17'],
  ],
  [
    'with the partner alone',
    { remote: { ...PARTNER, in_search_ads_enabled: 'false' } },
    ['experian_ad_index_9'],
  ],
  ['on a tablet', { carousel: true, tablet: true, remote: PARTNER }, []],
  ['where an ad wants the carousel’s place', { carousel: true, ...every('{"first":3}') }, ['ad_index_4']],
  ['with an interval of 0', every('{"first":2,"second":7,"interval":0}'), ['ad_index_3', 'ad_index_9']],
  ['with positions that are no JSON', every('{first'), ['ad_index_3', 'ad_index_9', 'ad_index_16']],
  ['without positions', every('{}'), []],
])('the rows between 15 listings %s', (_name, situation, expected) => {
  const rows = buildRows(listingsOf(run(0, 14)), getPlacement(situation));

  expect(rows.filter(isInjectedRow).map(({ listingId }) => listingId)).toEqual(expected);
  expect(rows).toHaveLength(15 + expected.length);
});

test.each([
  [{ section: 'for-sale', newHomes: 'include' }, 'sale'],
  [{ section: 'to-rent', newHomes: 'only' }, 'new'],
  [{ section: 'to-rent', newHomes: 'include' }, ''],
])('the ad unit of %j', (filters, expected) => {
  const placement = getPlacement({
    remote: { ad_unit_ids: '{"for_sale":"sale","new_homes":"new","to_rent":7}' },
  });

  expect(placement.getAdUnitForFilter(filters)).toBe(expected);
});

test('a searched listing is its own row', () => {
  const listings = listingsOf(['R0']);

  expect(buildRows(listings, getPlacement())[0]).toBe(listings[0]);
});

test.each([
  [52, 2, false],
  [53, 2, true],
  [53, 3, false],
  [0, 1, false],
])('%i results after page %i have a next page: %s', (totalResults, pageNumber, expected) => {
  expect(hasNextPage({ totalResults, pageNumber, totalResultsWasLimited: false })).toBe(expected);
});
