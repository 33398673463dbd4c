export { PropertyEvChargingScreen } from './property-ev-charging-screen';
