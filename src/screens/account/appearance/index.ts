export { AppearanceScreen } from './appearance-screen';
