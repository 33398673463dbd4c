export { ForceUpdateScreen } from './force-update-screen';
