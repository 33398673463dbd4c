import { AppState } from 'react-native';

import { TAP } from '@/utils/second-tap';

let lastPressed: object | undefined;
let departure: { control: object | undefined; time: number } | undefined;

AppState.addEventListener('change', (state) => {
  if (state === 'active') departure = undefined;
});

/**
 * Whatever puts another app before the user goes through here: the dialler, a browser, the settings. They take a
 * moment to come up, and until then another press of the control that led there does not count.
 */
export async function leaveApp(open: () => Promise<unknown>): Promise<void> {
  const current = { control: lastPressed, time: Date.now() };
  departure = current;
  try {
    await open();
  } catch (error) {
    if (departure === current) departure = undefined;
    throw error;
  }
}

/** Answers whether a control's press counts: once when it leads out of the app, however often the user taps until then. */
export function takePress(control: object): boolean {
  if (departure?.control === control && Date.now() - departure.time < TAP.COVERED) return false;
  lastPressed = control;
  return true;
}
