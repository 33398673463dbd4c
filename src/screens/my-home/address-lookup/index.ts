export { PropertyAddressLookupScreen } from './property-address-lookup-screen';
