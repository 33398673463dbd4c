export { LAUNCH_ADDRESS } from './launch-address';
