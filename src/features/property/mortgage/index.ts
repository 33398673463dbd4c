export { formatExactPrice } from './calculator-maths';
export { MortgageCalculator } from './mortgage-calculator';
export { RepaymentBasis } from './repayment-basis';
export {
  readRepaymentData,
  toRepaymentData,
  writeRepaymentData,
  type RepaymentFigures,
} from './repayment-data';
export {
  calculateInterestRateForLtv,
  calculateLtvRatio,
  calculateTotalRepaid,
  formatYears,
  getMortgageTermOptions,
  isValidNumber,
  LONGEST_MORTGAGE_TERM,
  type Figure,
} from './repayment-maths';
export { MAX_AMOUNT } from './use-calculator-figures';
