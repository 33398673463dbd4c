import { dark, light } from './color-maps';
import { borderWidths, opacities, radii, sizes, space, timing } from './scales';
import { typography } from './typography';
import { vars } from './vars';

/** Tokens for use outside a style sheet. Its colours are the light ones, whichever theme is active. */
export const theme = { ...vars, colors: { ...vars.colors.theme, palette: vars.colors.palette } };

export const LightTheme = {
  colors: light,
  opacities,
  radii,
  sizes,
  space,
  borderWidths,
  typography,
  timing,
  /** Read it from `useTheme`: in the browser a style sheet keeps its first answer when the theme changes. */
  isDark: false,
};

export type AppTheme = typeof LightTheme;

export const DarkTheme: AppTheme = { ...LightTheme, colors: dark, isDark: true };
