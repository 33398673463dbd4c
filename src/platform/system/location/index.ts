export { getDevicePosition } from './get-device-position';
