/*
 * Runs the countdown hook under fake timers and moves the clock apart from them.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useResendCountdown } from './use-resend-countdown';

const HOUR = 3_600_000;

test.each([
  ['the clock runs on', 0, 30],
  ['the clock is set back', -HOUR, 30],
  ['the phone sleeps for an hour', HOUR, 1],
])('when %s, the wait lasts no longer than a minute', (_, jump, secondsAfterwards) => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useResendCountdown());
  act(() => jest.advanceTimersByTime(30_000));
  expect(result.current.withSecondsLeft('Send again')).toBe('Send again (30s)');

  jest.setSystemTime(Date.now() + jump);
  // The extra second covers a clock set back: its first tick counts as 0 ms, and the next 30 take
  // off the 30 s left.
  act(() => jest.advanceTimersByTime(secondsAfterwards * 1000 + 1000));
  expect(result.current.isRunning).toBe(false);

  act(() => result.current.restart());
  expect(result.current.withSecondsLeft('Send again')).toBe('Send again (60s)');
});
