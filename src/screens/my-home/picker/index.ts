export { PropertyPickerScreen } from './property-picker-screen';
