import {
  HOUSE_PRICES_CLIENT_PROPERTIES_QUERY,
  INSIGHTS,
  PROPERTIES_SEARCH_RESULTS_QUERY,
  Property,
  UPRN_PROPERTIES_IN_POSTCODE_QUERY,
} from '@/graphql';

import { runDemoForTests } from '../../testing';
import { monthsAgo } from '../../world/clock';
import { LISTINGS } from '../../world/listings';
import { findHome, knownHomes, UPRNS } from '../../world/sold-homes';

const demo = runDemoForTests();

async function search(variables: object) {
  const { data } = await demo
    .visitor()
    .send(PROPERTIES_SEARCH_RESULTS_QUERY, { isMapBoundedSearch: true, ...variables });
  return data!.propertiesMapSearch;
}

test('the flats of the tower come in pages, latest sale first, each once', async () => {
  const { latitude: lat, longitude: lon } = findHome('300')!.coordinates!;
  const tower = { exactCoordinates: { lat, lon }, first: 100 };
  const first = await search({ ...tower, after: '0' });
  if (!('edges' in first)) throw new Error('The first page was refused.');
  const second = await search({ ...tower, after: first.pageInfo.endCursor });
  if (!('edges' in second)) throw new Error('The second page was refused.');

  const homes = [...first.edges!, ...second.edges!].map((edge) => edge!.node!);
  const dates = homes.map(({ history }) => history?.historicSales?.[0]?.date);
  expect([first.pageInfo.hasNextPage, second.pageInfo.hasNextPage]).toEqual([true, false]);
  expect(new Set(homes.map(({ uprn }) => uprn)).size).toBe(120);
  expect(dates).toEqual([...dates].sort().reverse());
});

test.each([
  { geoIdentifier: 'atlantis' },
  { geoIdentifier: 'oxford', after: '-1' },
  { geoIdentifier: 'oxford', fromLastSaleDate: 'soon' },
])('%j answers the error record', async (variables) => {
  expect(await search(variables)).toMatchObject({ errors: [{ message: expect.any(String) }] });
});

test('an unknown UPRN is no property, and an unknown postcode is "Not Found"', async () => {
  const visitor = demo.visitor();
  expect(await visitor.send(Property, { uprn: UPRNS.unknown })).toEqual({ data: { property: null } });
  const { errors } = await visitor.send(UPRN_PROPERTIES_IN_POSTCODE_QUERY, { postcode: 'ZZ1 1ZZ' });
  expect(errors).toMatchObject([{ message: 'Not Found' }]);
});

test("every listing's UPRN leads to its home", () => {
  expect(LISTINGS.filter((listing) => listing.uprn && findHome(listing.uprn)?.listing !== listing)).toEqual(
    [],
  );
});

test('homes like the first one that a newcomer adds have sold nearby', async () => {
  const { data } = await demo.visitor().send(HOUSE_PRICES_CLIENT_PROPERTIES_QUERY, {
    uprn: '150',
    geoIdentifier: 'ab1',
    propertyTypeCode: 'S',
    fromLastSaleDate: monthsAgo(6).toISOString(),
  });
  expect(data?.yearSemiActivity?.data?.averagePricePaid).toBeGreaterThan(0);
  expect(data?.propertiesSearch).toMatchObject({ edges: expect.arrayContaining([expect.anything()]) });
});

test.each(['AB1', 'OX4'])(
  'in %s the figures for a home agree with the report on its area',
  async (outcode) => {
    const { uprn } = knownHomes().find(({ street }) => street.neighbourhood.outcode === outcode)!;
    const visitor = demo.visitor();
    const stats = await visitor.send(HOUSE_PRICES_CLIENT_PROPERTIES_QUERY, { uprn });
    const report = await visitor.send(INSIGHTS, { outcode });

    const days = stats.data?.homeCheckInsights?.medianTimeToSellLocalAuthorityInDays;
    expect(JSON.stringify(report)).toContain(`Homes take ${days} days to sell.`);
  },
);
