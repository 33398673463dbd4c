// Has to run before any module that declares a style sheet, so the entry imports it first.
import { StyleSheet } from 'react-native-unistyles';

import type { AppTheme } from '@/design-system/tokens';
import { tuneStyleEngine } from '@/platform/ui/style-engine';

import { getUserPreferredTheme } from './theme-config';
import { themes } from './themes';

declare module 'react-native-unistyles' {
  interface UnistylesThemes {
    light: AppTheme;
    dark: AppTheme;
  }
}

StyleSheet.configure({ themes, settings: { initialTheme: () => getUserPreferredTheme() } });
tuneStyleEngine();
