export { lockScreenOrientation, setupScreenOrientation, unLockScreenOrientation } from './orientation';
