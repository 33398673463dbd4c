export { PropertyMapScreen } from './property-map-screen';
