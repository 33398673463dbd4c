export { EquityCalculatorScreen } from './calculator/equity-calculator-screen';
export { HomeEquityScreen } from './home-equity/home-equity-screen';
export { MortgageAndEquity } from './tab/mortgage-and-equity';
