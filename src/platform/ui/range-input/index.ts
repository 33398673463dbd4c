export { RangeInput } from './range-input';
export type { RangeInputProps } from './types';
