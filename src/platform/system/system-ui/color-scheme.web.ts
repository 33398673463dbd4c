import type { ColorScheme } from './types';

/** Of what the browser draws itself, and of the web pages inside the app. */
export function setSystemUIColorScheme(scheme: ColorScheme) {
  document.documentElement.style.colorScheme = scheme === 'unspecified' ? 'light dark' : scheme;
}
