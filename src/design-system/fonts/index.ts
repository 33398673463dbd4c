export { useFonts } from './use-fonts';
