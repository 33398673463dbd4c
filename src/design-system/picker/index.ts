export { Picker, type PickerProps } from './picker';
export type { PickerEntry } from './picker-field';
export { PickerRange } from './picker-range';
