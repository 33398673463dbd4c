import { setBackgroundColorAsync } from 'expo-system-ui';

/** Colours the window behind the app, which shows during rotations and transitions. */
export function setSystemUIBackgroundColor(color: string) {
  setBackgroundColorAsync(color).catch(() => {
    // Only a cosmetic loss: the app itself has its theme already.
  });
}
