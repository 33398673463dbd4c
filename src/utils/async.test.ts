/*
 * Checks the time-out and the debounce on a fake clock, where time passes only when a test moves
 * it.
 */
import { debounce, TimeoutError, withTimeout } from './async';

jest.useFakeTimers();

test('an answer in time leaves no timer behind, and a late one is a failure', async () => {
  await expect(withTimeout(Promise.resolve('answer'), 100)).resolves.toBe('answer');
  // The race does not stop its loser, so the timer of 100 ms is gone only because `withTimeout`
  // clears it.
  expect(jest.getTimerCount()).toBe(0);

  const late = withTimeout(new Promise(() => {}), 100);
  jest.advanceTimersByTime(100);
  await expect(late).rejects.toBeInstanceOf(TimeoutError);
});

test('only the last call of a burst runs', () => {
  const search = jest.fn();
  const type = debounce(search, 100);
  for (const text of ['o', 'ox', 'oxf']) {
    type(text);
    // The calls come at 0, 60 and 120 ms, each before the wait of 100 is over, so one run is left,
    // at 220 ms.
    jest.advanceTimersByTime(60);
  }
  jest.runAllTimers();

  expect(search.mock.calls).toEqual([['oxf']]);
});
