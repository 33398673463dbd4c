export { canTurn, setupScreenOrientation, unLockScreenOrientation } from './orientation';
