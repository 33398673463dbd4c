export { Picker, PICKER_TEST_ID, type PickerProps } from './picker';
export type { PickerEntry } from './picker-field';
export { PICKER_RANGE_TEST_ID, PickerRange } from './picker-range';
