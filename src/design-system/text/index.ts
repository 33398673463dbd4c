export { getFontScale, MAX_FONT_SCALE, Text, type TextProps } from './text';
export { TextColorContext } from './text-color-context';
