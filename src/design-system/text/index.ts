export { ItalicText } from './italic-text';
export { Text, type TextProps } from './text';
export { TextColorContext } from './text-color-context';
