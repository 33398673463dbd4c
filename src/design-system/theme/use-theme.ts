import { useSyncExternalStore } from 'react';
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';

import type { AppTheme } from '@/design-system/tokens';
import { createListeners } from '@/utils/listeners';

import { themes } from './themes';

const changes = createListeners();
let isListening = false;

function subscribe(listener: () => void) {
  if (!isListening) {
    isListening = true;
    StyleSheet.addChangeListener(() => changes.notify());
  }
  return changes.subscribe(listener);
}

/** The active theme, without following it. */
export function getTheme(): AppTheme {
  return themes[UnistylesRuntime.themeName ?? 'light'];
}

/**
 * The active theme, for colours that are passed as inputs. Prefer it to `useUnistyles`, which reads the
 * window's size on every render and so forces a layout in the browser.
 */
export function useTheme(): AppTheme {
  return useSyncExternalStore(subscribe, getTheme);
}
