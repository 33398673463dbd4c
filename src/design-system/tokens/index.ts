export { dark, light, type ColorToken, type ThemeColors } from './color-maps';
export { palette } from './palette';
export { borderWidths, opacities, radii, sizes, space, timing, type SpaceToken } from './scales';
export { DarkTheme, LightTheme, theme, type AppTheme } from './themes';
export { fontGroups, fonts, italicFonts, type FontFamily, type FontGroup } from './typography';
