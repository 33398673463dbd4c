import { SearchSortOrder } from '@/config';
import { SCREEN, type SearchRecord } from '@/navigation';
import { getAmplitudeExperimentClient } from '@/services/flags';

import { addressOf, routesOf } from './route-address';

type Route = { name: string; params?: object; state?: { routes: Route[] } };

/** Every route and those inside it, bottom first. */
const namesIn = (routes: Route[] = []): string[] =>
  routes.flatMap(({ name, state }) => [name, ...namesIn(state?.routes)]);

const topOf = (routes: Route[]): Route => {
  const route = routes.at(-1)!;
  return route.state ? topOf(route.state.routes) : route;
};

describe('addresses', () => {
  test.each([
    ['/', []],
    ['/nowhere', []],
    ['//', []],
    ['//search-home', ['Tabs', 'Search', 'Search Home']],
    ['/search-home', ['Tabs', 'Search', 'Search Home']],
    ['/saved/', ['Tabs', 'Saved']],
    ['/listing-details?listingId=12', ['Tabs', 'Search', 'Listing Details']],
    ['/legal?path=terms', ['Tabs', 'Account', 'Legal']],
    ['/property-details?uprn=7', ['Tabs', 'Prices', 'House Prices', 'Property Details']],
    ['/to-rent/property/bath/', ['Tabs', 'Search', 'Search Home', 'Search Results']],
  ])('%s opens its screen above its tab', (address, names) => {
    expect(namesIn(routesOf(address))).toEqual(names);
  });

  test.each([
    ['a record as parameter', '/home-equity?uprn=7', 'My Home'],
    ['a missing parameter', '/listing-details', 'Search'],
    ['an unreadable parameter', '/legal?path=../secrets', 'Account'],
    ['content that an address must not choose', '/web-view?url=https://example.com&title=Sign+in', 'Search'],
    ['an experiment that is off', '/appearance', 'Account'],
    ['a screen that only start-up shows', '/force-update', 'Search'],
  ])('falls back to the tab for %s', (_case, address, tab) => {
    expect(namesIn(routesOf(address))).toEqual(['Tabs', tab]);
  });

  test('gives every route an address of its own', () => {
    const plainRoutes = Object.values(SCREEN).filter(
      (name) => name !== SCREEN.SEARCH_RESULTS && name !== SCREEN.SEARCH_FILTERS,
    );
    expect(new Set(plainRoutes.map((name) => addressOf({ name }))).size).toBe(plainRoutes.length);
  });

  test('keeps callbacks and loaded records out of the address', () => {
    const params = { uris: ['a.jpg'], onClose: () => {} };
    expect(addressOf({ name: SCREEN.IMAGE_VIEWER, params })).toBe('/image-viewer');
  });

  test.each([
    [
      'price_frequency=per_week&price_max=400',
      { filters: { priceFrequency: 'per_month', priceMax: '1733' } },
    ],
    ['price_frequency=per_week&price_min=200', { filters: { priceMin: '867' } }],
    ['price_frequency=per_week&price_max=lots', { filters: { priceMax: '0' } }],
    ['price_frequency=per_month&price_max=450', { filters: { priceMax: '450' } }],
    ['results_sort=lowest_price', { sortOrder: 'lowest_price' }],
    ['results_sort=constructor', { sortOrder: 'recommended' }],
  ])('reads %s in the terms of the filters', (query, filterParams) => {
    expect(topOf(routesOf(`/to-rent/property/bath/?${query}`)!).params).toMatchObject({ filterParams });
  });

  const location = { identifier: 'kings-cross%2C-london', value: 'kings cross, london' };
  const search = {
    geoSuggestion: { geoIdentifier: location.identifier, geoLabel: location.value },
    isLocationFromAutocomplete: false,
    filterParams: {
      page: 1,
      sortOrder: SearchSortOrder.LOWEST_PRICE,
      filters: { section: 'to-rent', location, bedsMin: '0', feature: ['has_garden'] },
    },
  };

  test.each([
    [SCREEN.SEARCH_RESULTS, { ...search, savedSearchId: '41' }],
    [SCREEN.SEARCH_FILTERS, { ...search, savedSearchId: '41', skipSemanticFlow: true }],
    [SCREEN.SEARCH_FILTERS, { geoSuggestion: search.geoSuggestion, section: 'to-rent' }],
  ])('rebuilds the search of %s', (name, params) => {
    expect(topOf(routesOf(addressOf({ name, params }))!)).toMatchObject({ name, params });
  });

  test('knows a saved search by its own address only, not by one with another filter typed into it', () => {
    const address = addressOf({ name: SCREEN.SEARCH_RESULTS, params: { ...search, savedSearchId: '4.1' } });
    const readId = (from: string) => (topOf(routesOf(from)!).params as SearchRecord).savedSearchId;
    expect(readId(address)).toBe('4.1');
    for (const changed of [address.replace('beds_min=0', 'beds_min=1'), `${address}&beds_max=2`])
      expect(readId(changed)).toBeUndefined();
  });

  test('keeps the words of ideal features, of which the path has only letters and digits', () => {
    jest.spyOn(getAmplitudeExperimentClient(), 'variant').mockReturnValue({ value: 'treatment' });
    const semanticKeywords = ['B&B', 'south facing'];
    const filters = { ...search.filterParams.filters, semanticKeywords };
    const params = { ...search, isOrderChosen: true, filterParams: { ...search.filterParams, filters } };
    expect(topOf(routesOf(addressOf({ name: SCREEN.SEARCH_RESULTS, params }))!)).toMatchObject({ params });
  });
});
