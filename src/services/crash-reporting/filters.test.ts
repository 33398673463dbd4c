import { remoteConfigClient } from '@/platform/vendors/remote-config';
import type { CrashEvent } from '@/platform/vendors/sentry';
import { TimeoutError } from '@/utils/async';

import { filterBlockedEvents, filterBreadcrumb } from './filters';

const thrown = (...texts: string[]) => ({ exception: { values: texts.map((value) => ({ value })) } });

test.each<[string, CrashEvent, boolean]>([
  ['', thrown('Wrapper', 'TypeError: Network Request Failed'), false],
  ['', thrown('undefined is not a function'), true],
  ['', thrown(new TimeoutError(5000).message), false],
  ['', {}, true],
  ['[]', thrown('Network request failed'), true],
  ['["BORING"]', { message: 'a boring message' }, false],
  ['[7, null, "boring"]', { message: 'error 7' }, true],
])('with the block list %j, %j is sent: %s', (list, event, isSent) => {
  jest.spyOn(remoteConfigClient, 'getString').mockReturnValue(list);
  expect(filterBlockedEvents(event)).toBe(isSent ? event : null);
});

test('the words of the server stay on the phone, also as the cause of another error', () => {
  const values = [
    { type: 'Error', value: 'Error fetching auth config' },
    { type: 'CombinedGraphQLErrors', value: 'ada@example.com is unknown' },
  ];
  expect(JSON.stringify(filterBlockedEvents({ exception: { values } }))).not.toContain('ada@example.com');
});

test("only a request's breadcrumb loses its query text", () => {
  const data = { url: '/graphql', 'graphql.document': 'query { user }' };
  expect(filterBreadcrumb({ category: 'xhr', data }).data).toEqual({ url: '/graphql' });
  expect(filterBreadcrumb({ category: 'console', data }).data).toEqual(data);
});
