import { Appearance } from 'react-native';

import type { ColorScheme } from './types';

/**
 * Makes light or dark what would otherwise follow the phone's night mode: the system's buttons below a modal (its window
 * takes no bar styles from the app), pickers, alerts and what web pages are told.
 */
export function setSystemUIColorScheme(scheme: ColorScheme) {
  Appearance.setColorScheme(scheme);
}
