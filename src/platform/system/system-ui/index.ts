export { setSystemUIColorScheme } from './color-scheme';
export { setSystemUIBackgroundColor } from './system-ui';
