import { AppState } from 'react-native';

import { getLastPressed, TAP } from '@/utils/second-tap';

let departure: { control: object | undefined; time: number } | undefined;

AppState.addEventListener('change', (state) => {
  if (state === 'active') departure = undefined;
});

/**
 * Opens another app: the dialler, a browser, the settings. They take a moment to come up, and until then the control
 * that led there ignores further presses.
 */
export async function leaveApp(open: () => Promise<unknown>): Promise<void> {
  const current = { control: getLastPressed(), time: performance.now() };
  departure = current;
  try {
    await open();
  } catch (error) {
    if (departure === current) departure = undefined;
    throw error;
  }
}

/** Whether a press on this control is opening another app right now. */
export const isLeavingAppBy = (control: object): boolean =>
  departure?.control === control && performance.now() - departure.time < TAP.INTERRUPTION;
