export { ValuationPropertySelectScreen } from './valuation-property-select-screen';
