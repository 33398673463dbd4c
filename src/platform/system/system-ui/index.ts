export { setSystemUIBackgroundColor } from './system-ui';
