export { Text, type TextProps } from './text';
export { TextColorContext } from './text-color-context';
