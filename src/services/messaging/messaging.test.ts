import type * as Library from '@iterable/react-native-sdk';

import type * as Messaging from '.';

jest.useFakeTimers();

/** The service with its Android client, as a new run of a build with the given key has them. */
function start(key = 'key') {
  jest.resetModules();
  jest.doMock('@/config', () => ({ ...jest.requireActual('@/config'), ITERABLE_API_KEY: key }));
  const { Iterable }: typeof Library = require('@iterable/react-native-sdk');
  const messaging: typeof Messaging = require('.');
  const initialize = jest.mocked(Iterable.initialize);
  const handOver = (url: string) => initialize.mock.lastCall?.[1]?.urlHandler?.(url, undefined as never);
  return { ...messaging, Iterable, initialize, handOver };
}

test('keeps the later of two early links, and gives those after phase two to its handler', async () => {
  const run = start();
  const handler = jest.fn(() => true);

  await run.initializeIterableEarly();
  expect([run.handOver('first'), run.handOver('second')]).toEqual([true, true]);
  await run.completeIterableSetup(handler);
  run.handOver('third');

  expect([run.drainQueuedIterableUrl(), run.drainQueuedIterableUrl()]).toEqual(['second', null]);
  expect(handler).toHaveBeenCalledWith('third', undefined);
  expect(run.initialize.mock.calls).toMatchObject(Array(2).fill(['key', { autoPushRegistration: true }]));
});

test('phase two waits for a slow phase one, and survives its failure', async () => {
  const run = start();
  run.initialize.mockReturnValueOnce(new Promise((_, reject) => setTimeout(reject, 9000)));

  void run.initializeIterableEarly();
  const phaseTwo = run.completeIterableSetup(() => true);
  await jest.advanceTimersByTimeAsync(8000);
  expect(run.initialize).toHaveBeenCalledTimes(1);

  await jest.advanceTimersByTimeAsync(1000);
  await phaseTwo;
  expect(run.initialize).toHaveBeenCalledTimes(2);
});

test('sets and clears the address, once the client runs', async () => {
  const run = start();

  run.setIterableUser('early@example.com');
  await run.initializeIterableEarly();
  run.setIterableUser('ada@example.com');
  run.setIterableUser();

  expect(jest.mocked(run.Iterable.setEmail).mock.calls).toEqual([['ada@example.com'], [null]]);
});

test('reads the campaign of a push, which Android gives as JSON text', async () => {
  const run = start();
  jest.mocked(run.Iterable.getLastPushPayload).mockResolvedValue({ url: 'link', itbl: '{"campaignId":4}' });

  await run.initializeIterableEarly();

  expect(await run.getLastPushPayload()).toEqual({ url: 'link', itbl: { campaignId: 4 } });
});

test('keeps addresses, keys and pushes out of the phone’s log', async () => {
  const run = start();
  const onlyErrors = 3;

  await run.initializeIterableEarly();

  expect(run.initialize.mock.lastCall?.[1]).toMatchObject({
    logLevel: onlyErrors,
    logReactNativeSdkCalls: false,
  });
});

test('stays off without a key', async () => {
  const run = start('');

  await run.initializeIterableEarly();
  run.setIterableUser('ada@example.com');

  expect(await run.getLastPushPayload()).toBeNull();
  expect(run.initialize).not.toHaveBeenCalled();
  expect(run.Iterable.setEmail).not.toHaveBeenCalled();
});
