// Kept, because a test may put the patient ones in their place.
const { setTimeout, setInterval } = globalThis;

const STEP_MS = 100;
const countSteps = (delay: number) => Math.max(1, Math.ceil(delay / STEP_MS));

/**
 * Timers that count a long wait in short ones, however late each ends. A busy machine thus gives the app the longer,
 * the less it gets to run, and none of the app's time limits passes for that alone.
 */
export const patientTimers = {
  setTimeout<Args extends unknown[]>(work: (...args: Args) => void, delay = 0, ...args: Args) {
    let left = countSteps(delay);
    const timer: NodeJS.Timeout = setTimeout(() => {
      left -= 1;
      if (left > 0) timer.refresh();
      else work(...args);
    }, delay / left);
    return timer;
  },
  setInterval<Args extends unknown[]>(work: (...args: Args) => void, delay = 0, ...args: Args) {
    const steps = countSteps(delay);
    let done = 0;
    return setInterval(() => {
      done += 1;
      if (done % steps === 0) work(...args);
    }, delay / steps);
  },
};
