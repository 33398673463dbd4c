import { parse } from 'graphql';

import { BUYER_DEMAND_DATA_QUERY } from '@/graphql';
import { client } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import { saveAttributes } from './requests';

const DETAILS = { bedrooms: 3, bathrooms: 2, livingRooms: 1, propertyType: 'Detached House' };

test.each([
  [false, true],
  [true, false],
])('a correction answered %p leaves the demand figures in the cache: %p', async (answer, stay) => {
  const demand = { query: BUYER_DEMAND_DATA_QUERY, variables: { uprn: '1', usePersonalisedEstimate: false } };
  const data = sampleAnswer(demand.query, { property: { uprn: '1' } }, demand.variables);
  client.writeQuery({ ...demand, data });
  const property = { uprn: '1', attributes: { ...DETAILS, bedrooms: 1, userSubmitted: DETAILS } };
  const requests = fakeApi(({ query, variables }) => {
    const given = { createUserSubmittedAttributes: answer, property };
    return jsonResponse({ data: sampleAnswer(parse(query), given, variables) });
  });

  await Promise.allSettled([saveAttributes('1', { bathrooms: 4 }, { reason: 'wrong' })]);

  // What the owner has not touched is sent as the server has it.
  const input = { ...DETAILS, bathrooms: 4, reason: 'wrong', uprn: '1' };
  expect(requests[1]).toMatchObject({
    operationName: 'CreateUserSubmittedAttributes',
    variables: { input },
  });
  expect(client.readQuery(demand) !== null).toBe(stay);
  if (stay) expect(requests).toHaveLength(2);
});
