import { Appearance } from 'react-native';

import type { ColorScheme } from './types';

/**
 * Of all that Android draws itself, which follows the phone's night mode otherwise: the buttons below a modal (its
 * window takes no bar styles from the app), pickers, alerts and what web pages are told.
 */
export function setSystemUIColorScheme(scheme: ColorScheme) {
  Appearance.setColorScheme(scheme);
}
