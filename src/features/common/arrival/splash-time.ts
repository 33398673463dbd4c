import { shareTime } from '@/utils/async';

const LONGEST_SPLASH_MS = 5000;

let getTimeLeft = shareTime(0);

export function startSplashTime(): void {
  getTimeLeft = shareTime(LONGEST_SPLASH_MS);
}

/** How much longer the splash may stand, whatever it waits for. What is slower goes on above the first screen. */
export const getSplashTimeLeft = () => getTimeLeft();
