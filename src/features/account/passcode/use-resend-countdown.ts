import { useEffect, useState } from 'react';

const WAIT_SECONDS = 60;

const endOfWait = (seconds: number) => Date.now() + seconds * 1000;

/**
 * The seconds until another passcode may be asked for. It goes by the clock and not by counting ticks,
 * because Android stops timers while the user is away in their mail app.
 */
export function useResendCountdown({ startsRunning = true } = {}) {
  const [secondsLeft, setSecondsLeft] = useState(startsRunning ? WAIT_SECONDS : 0);
  const [deadline, setDeadline] = useState(() => endOfWait(secondsLeft));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setSecondsLeft(Math.max(0, Math.round((deadline - Date.now()) / 1000)));
    const ticker = setInterval(tick, 1000);
    return () => clearInterval(ticker);
  }, [deadline, isRunning]);

  function restart() {
    setDeadline(endOfWait(WAIT_SECONDS));
    setSecondsLeft(WAIT_SECONDS);
  }

  /** "Send again" becomes "Send again (42s)" while the wait lasts. */
  const withSecondsLeft = (label: string) => (isRunning ? `${label} (${secondsLeft}s)` : label);

  return { isRunning, restart, withSecondsLeft };
}
