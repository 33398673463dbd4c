import { UnistylesRuntime } from 'react-native-unistyles';

type EngineInternals = {
  services?: { registry?: { css?: { themesCSS?: Map<string, string>; recreate: () => void } } };
};

/**
 * Unistyles rewrites its one style element for every style that comes or goes, and that element also holds
 * 110 KB of theme variables. Moved to an element of their own they are parsed once.
 * This reaches into the engine and does nothing if that changes. Remove it when rules are added one by one.
 */
export function isolateThemeVariables() {
  const css = (UnistylesRuntime as EngineInternals).services?.registry?.css;
  if (!css?.themesCSS) return;

  const element = document.createElement('style');
  element.textContent = [...css.themesCSS.values()].join('');
  document.head.append(element);

  css.themesCSS.clear();
  css.recreate();
}
