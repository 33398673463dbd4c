import { handleDeepLink } from '@/services/deep-links';
import { drainQueuedIterableUrl, getLastPushPayload } from '@/services/messaging';

import { isSplashShowing } from './is-splash-showing';
import { openMessagingLink } from './open-messaging-link';

jest.mock('@/services/deep-links');
jest.mock('@/services/messaging');
jest.mock('./is-splash-showing');
jest.useFakeTimers();

test.each([
  ['nothing waiting', {}, false],
  ['a queued link that opens', { url: 'link', opens: true }, true],
  ['a queued link that opens nothing', { url: 'link' }, false],
  ['a push whose link arrives', { payload: {}, opens: true }, true],
  ['a push whose link never arrives', { payload: {} }, false],
])('%s', async (_situation, given: { url?: string; payload?: object; opens?: boolean }, expected) => {
  jest.mocked(drainQueuedIterableUrl).mockReturnValue(given.url ?? null);
  jest.mocked(getLastPushPayload).mockResolvedValue(given.payload ?? null);
  jest.mocked(handleDeepLink).mockResolvedValue(given.opens ?? false);
  jest.mocked(isSplashShowing).mockReturnValue(!given.opens);

  const opened = openMessagingLink();
  await jest.advanceTimersByTimeAsync(3000);

  expect(await opened).toBe(expected);
});
