import { BUYER_DEMAND_DATA_QUERY, CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION } from '@/graphql';
import { client } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer, sampleVariables } from '@test/sample-answers';

import { saveAttributes } from './requests';

test.each([
  [false, true],
  [true, false],
])('a correction answered %p leaves the demand figures in the cache: %p', async (answer, stay) => {
  const demand = { query: BUYER_DEMAND_DATA_QUERY, variables: { uprn: '1', usePersonalisedEstimate: false } };
  const data = sampleAnswer(demand.query, { property: { uprn: '1' } }, demand.variables);
  client.writeQuery({ ...demand, data });
  const requests = fakeApi(() =>
    jsonResponse({ data: { createUserSubmittedAttributes: answer, property: null } }),
  );

  const { input } = sampleVariables(CREATE_USER_SUBMITTED_ATTRIBUTES_MUTATION);
  await Promise.allSettled([saveAttributes(input as Parameters<typeof saveAttributes>[0])]);

  expect(client.readQuery(demand) !== null).toBe(stay);
  if (stay) expect(requests).toHaveLength(1);
});
