import { getInstallReferrerAsync } from 'expo-application';

import { QUARVO_API_BASE_URL } from '@/config';
import { trackEvent } from '@/services/analytics';
import { jsonResponse } from '@test/fake-api';
import { fakeWebSite } from '@test/fake-web-site';

import { resolveDeferredLink } from './resolve-deferred-link';

jest.mock('@/services/analytics');
jest.useFakeTimers();
beforeEach(() => jest.mocked(trackEvent).mockClear());

type Answer = () => Response | Promise<Response>;

const WITH_TOKEN = 'utm_source=site&deferred_link_token=abc';

const found = (body: unknown) => () => jsonResponse(body);
const unknown = () => jsonResponse({ destination: '/ignored' }, { status: 404 });
const offline = () => Promise.reject(new Error('offline'));
const hang = () => new Promise<Response>(() => {});
const matched = found({ destination: '/to-rent', token: 'print' });

test.each<[string, referrer: string | Error, byToken: Answer, byFingerprint: Answer, link?: string[]]>([
  ['a known token', WITH_TOKEN, found({ destination: 'for-sale' }), matched, ['/for-sale', 'abc']],
  ['an unknown token', WITH_TOKEN, unknown, matched, ['/to-rent', 'print']],
  ['a failed token request', WITH_TOKEN, offline, matched, ['/to-rent', 'print']],
  ['a referrer that cannot be read', new Error('no store'), hang, matched, ['/to-rent', 'print']],
  ['a match without a token', 'utm_source=site', hang, found({ destination: '/' }), ['/', 'unknown']],
  ['an answer of another form', '', hang, found({ destination: 7 })],
  ['no network', '', offline, offline],
  ['no answer within three seconds', WITH_TOKEN, hang, matched],
])('%s', async (...[_case, referrer, byToken, byFingerprint, expected]) => {
  const [path, token] = expected ?? [];
  jest
    .mocked(getInstallReferrerAsync)
    .mockImplementation(() =>
      referrer instanceof Error ? Promise.reject(referrer) : Promise.resolve(referrer),
    );
  fakeWebSite(({ search }) => (search === '?resolve=fingerprint' ? byFingerprint() : byToken()));

  const link = resolveDeferredLink();
  await jest.advanceTimersByTimeAsync(3000);

  expect(await link).toEqual(path ? { url: QUARVO_API_BASE_URL + path, token } : null);
  expect(jest.mocked(trackEvent).mock.calls).toMatchObject([
    [{ eventLabel: path ? 'success' : 'failure', taxonomy: { context_dim_1: token ?? null } }],
  ]);
});
