export { InfoScreen } from './info-screen';
