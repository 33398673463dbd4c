export { isCaretInside } from './is-caret-inside';
