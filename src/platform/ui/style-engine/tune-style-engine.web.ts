import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';

import { addRulesOneByOne, type EngineRegistry } from './add-rules-one-by-one';
import { rememberClasses, type EngineShadowRegistry } from './remember-classes';

type Engine = { services: { registry: EngineRegistry; shadowRegistry: EngineShadowRegistry } };

/** Call it once the themes are configured, and before the first style is used. */
export function tuneStyleEngine() {
  const { registry, shadowRegistry } = (UnistylesRuntime as unknown as Engine).services;

  // Each theme is there a second time for following the system, which the app does by setting the theme.
  const themes = [...registry.css.themesCSS].filter(([name]) => !name.startsWith('media '));
  appendStyleElement(themes.map(([, variables]) => variables).join(''));

  const { sheet } = appendStyleElement('');
  if (sheet) addRulesOneByOne(registry, sheet);

  const forgetClasses = rememberClasses(shadowRegistry);
  // In another theme or window, the same entries may say something else.
  StyleSheet.addChangeListener(forgetClasses);
}

function appendStyleElement(textContent: string) {
  return document.head.appendChild(Object.assign(document.createElement('style'), { textContent }));
}
