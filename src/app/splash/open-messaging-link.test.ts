import { startArrival } from '@/features/common/arrival';
import { handleDeepLink } from '@/features/links/intake';
import { isInRootStack } from '@/navigation';
import { setCookieConsent } from '@/services/cookie-consent';
import { completeIterableSetup, drainQueuedIterableUrl, getLastPushPayload } from '@/services/messaging';
import { delay } from '@/utils/async';

import { openMessagingLink } from './open-messaging-link';

jest.mock('@/features/links/intake', () => ({ handleDeepLink: jest.fn() }));
jest.mock('@/navigation/navigation-ref');
jest.mock('@/services/messaging');
jest.useFakeTimers();
beforeEach(() => setCookieConsent({ necessary: true, personalised: false, advertising: false }));

type Situation = { url?: string; payload?: object; opens?: boolean; setUpMs?: number };

function start(given: Situation) {
  jest.mocked(completeIterableSetup).mockReturnValue(delay(given.setUpMs ?? 0));
  jest.mocked(drainQueuedIterableUrl).mockReturnValue(given.url ?? null);
  jest.mocked(getLastPushPayload).mockResolvedValue(given.payload ?? null);
  jest.mocked(handleDeepLink).mockResolvedValue(given.opens ?? false);
  jest.mocked(isInRootStack).mockReturnValue(!given.opens);
  return openMessagingLink();
}

test.each<[string, Situation, boolean]>([
  ['nothing waiting', {}, false],
  ['a queued link that opens', { url: 'link', opens: true }, true],
  ['a queued link that opens nothing', { url: 'link' }, false],
  ['a queued link and a set-up that hangs', { url: 'link', opens: true, setUpMs: 1e6 }, true],
  ['a push whose link arrives', { payload: {}, opens: true }, true],
  ['a push whose link never arrives', { payload: {} }, false],
])('%s', async (_situation, given, expected) => {
  const opened = start(given);
  await jest.advanceTimersByTimeAsync(5000);

  expect(await opened).toBe(expected);
});

test('the question about consent does not wait for a push’s link', async () => {
  setCookieConsent({ necessary: false, personalised: false, advertising: false });
  const opened = start({ payload: {} });
  await jest.advanceTimersByTimeAsync(0);
  expect(await opened).toBe(false);
});

test('the splash waits for the search that a push has asked for', async () => {
  const search = startArrival();
  const answered = jest.fn();
  void start({ payload: {} }).then(answered);
  await jest.advanceTimersByTimeAsync(4000);
  expect(answered).not.toHaveBeenCalled();

  search.open(() => jest.mocked(isInRootStack).mockReturnValue(false));
  await jest.advanceTimersByTimeAsync(100);

  expect(answered).toHaveBeenCalledWith(true);
});

test('a link that is queued after start-up has stopped waiting opens when the set-up ends', async () => {
  const opened = start({ setUpMs: 8000 });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await opened).toBe(false);

  jest.mocked(drainQueuedIterableUrl).mockReturnValue('late');
  await jest.advanceTimersByTimeAsync(3000);

  expect(handleDeepLink).toHaveBeenLastCalledWith({ url: 'late', search_source: 'iterable' });
});
