import type { ColorScheme } from './types';

/** Makes light or dark what the browser draws itself, and the web pages inside the app. */
export function setSystemUIColorScheme(scheme: ColorScheme) {
  document.documentElement.style.colorScheme = scheme === 'unspecified' ? 'light dark' : scheme;
}
