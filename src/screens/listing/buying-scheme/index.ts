export { BuyingSchemeScreen } from './buying-scheme-screen';
