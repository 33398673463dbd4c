import { setTimeout as wait } from 'node:timers/promises';

const STEP_MS = 25;

/**
 * Looks again and again until it holds, and answers whether it did. A busy machine gets more time: the limit counts
 * how often the app got to run, not what the clock says.
 */
export async function until(holds: () => boolean, longest = 10_000): Promise<boolean> {
  for (let waited = 0; waited < longest; waited += STEP_MS) {
    if (holds()) return true;
    await wait(STEP_MS);
  }
  return holds();
}

/** Whether it held at every look for a while. */
export function steadily(holds: () => boolean, howLong: number): () => boolean {
  let held = 0;
  return () => {
    held = holds() ? held + STEP_MS : 0;
    return held > howLong;
  };
}
