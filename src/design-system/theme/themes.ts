import { DarkTheme, LightTheme } from '@/design-system/tokens';

export const themes = { light: LightTheme, dark: DarkTheme };

export type ThemeName = keyof typeof themes;
