import { parse } from 'graphql';

import { setItem, StorageKeys } from '@/storage';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import { saveAttributes } from './requests';

const DETAILS = { bedrooms: 3, bathrooms: 2, livingRooms: 1, propertyType: 'Semi-Detached House' };

test.each([
  [true, 'fulfilled'],
  [false, 'rejected'],
])('a correction answered %p is %s', async (answer, status) => {
  const property = {
    uprn: '1',
    attributes: {
      bedrooms: 1,
      bathrooms: 1,
      livingRooms: 5,
      propertyType: 'Flat',
      userSubmitted: { ...DETAILS, propertyType: 'Semi-detached house' },
    },
  };
  const requests = fakeApi(({ query, variables }) => {
    const given = { createUserSubmittedAttributes: answer, property };
    return jsonResponse({ data: sampleAnswer(parse(query), given, variables) });
  });

  setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
  const correction = saveAttributes('1', { bathrooms: 4 }, { reason: 'wrong' });
  expect(await Promise.allSettled([correction])).toMatchObject([{ status }]);

  // What the owner has not touched is sent as it was corrected last, but the type always in title case.
  const input = { ...DETAILS, bathrooms: 4, reason: 'wrong', uprn: '1' };
  expect(requests[1]).toMatchObject({
    operationName: 'CreateUserSubmittedAttributes',
    variables: { input },
  });
});
