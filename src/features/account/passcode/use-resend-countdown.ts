import { useEffect, useState } from 'react';

const WAIT_SECONDS = 60;

/**
 * The seconds until another passcode may be asked for. It goes by the clock and not by counting ticks,
 * because Android stops timers while the user is away in their mail app.
 */
export function useResendCountdown({ startsRunning = true } = {}) {
  const [secondsLeft, setSecondsLeft] = useState(startsRunning ? WAIT_SECONDS : 0);
  const [restarts, setRestarts] = useState(0);
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    let msLeft = WAIT_SECONDS * 1000;
    let lastTick = Date.now();

    const ticker = setInterval(() => {
      const now = Date.now();
      // A clock that has been set back does not stretch the wait.
      msLeft -= Math.max(0, now - lastTick);
      lastTick = now;
      setSecondsLeft(Math.max(0, Math.round(msLeft / 1000)));
    }, 1000);
    return () => clearInterval(ticker);
  }, [isRunning, restarts]);

  function restart() {
    setRestarts(restarts + 1);
    setSecondsLeft(WAIT_SECONDS);
  }

  /** "Send again" becomes "Send again (42s)" while the wait lasts. */
  const withSecondsLeft = (label: string) => (isRunning ? `${label} (${secondsLeft}s)` : label);

  return { isRunning, restart, withSecondsLeft };
}
