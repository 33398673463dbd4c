import { execute, type DocumentNode } from 'graphql';

import { GET_LISTINGS_DETAILS_QUERY, SEARCH_LISTINGS_QUERY } from '@/graphql';

import { LISTING_IDS, LISTINGS } from '../../world/listings';
import { createDemoSchema } from '../schema';

const schema = createDemoSchema();

async function ask(
  document: DocumentNode,
  variableValues: Record<string, unknown>,
  sandbox = { name: 'test' },
) {
  const contextValue = { origin: 'http://demo.test', sandbox, account: null };
  return execute({ schema, document, variableValues, contextValue });
}

test('presents every listing, as a card and in full, without an error', async () => {
  const places = new Set(LISTINGS.map(({ section, place }) => `/${section}/property/${place.identifier}/`));
  const answers = await Promise.all([
    ...[...places].map((path) =>
      ask(SEARCH_LISTINGS_QUERY, {
        input: { path: `${path}?view_type=map&include_sold=true&include_rented=true` },
      }),
    ),
    ...LISTINGS.map(({ id }) => ask(GET_LISTINGS_DETAILS_QUERY, { listingId: id, include: ['EXPIRED'] })),
  ]);
  expect(answers.flatMap(({ errors = [] }) => errors.map(({ message }) => message))).toEqual([]);
});

test.each([
  [LISTING_IDS.notFound, ['EXPIRED'], { errorCode: 'NOT_FOUND' }],
  [LISTING_IDS.expired, null, { errorCode: 'EXPIRED' }],
  [LISTING_IDS.expired, ['EXPIRED'], { publicationStatus: 'Expired' }],
  [LISTING_IDS.bare, null, { branchV2: null, propertyImage: [], location: { coordinates: null } }],
  [LISTING_IDS.priceOnApplication, null, { pricing: { label: 'POA', internalValue: null } }],
])('answers listing %i, including %j, with %j', async (listingId, include, expected) => {
  const { data } = await ask(GET_LISTINGS_DETAILS_QUERY, { listingId, include });
  expect(data?.listingDetails).toMatchObject(expected);
});

test("fails Abingdon's second page once in each sandbox", async () => {
  const input = { path: '/for-sale/property/abingdon/?pn=2' };
  const [first, second] = [{ name: 'first' }, { name: 'second' }];
  const failures = [];
  for (const sandbox of [first, first, second]) {
    failures.push((await ask(SEARCH_LISTINGS_QUERY, { input }, sandbox)).errors !== undefined);
  }
  expect(failures).toEqual([true, false, true]);
});
