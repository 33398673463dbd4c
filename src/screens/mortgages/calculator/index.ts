export { MortgageCalculatorScreen } from './mortgage-calculator-screen';
