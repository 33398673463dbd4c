export { RepaymentCalculatorScreen } from './repayment-calculator-screen';
