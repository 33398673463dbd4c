export const TEST_IDS = {
  wrapper: 'mortgage-calculator-wrapper',
  mortgageCalculatorPrice: 'mortgage-calculator-price',
  mortgageCalculatorRepayment: 'mortgage-calculator-repayment',
  mortgageCalculatorDeposit: 'mortgage-calculator-deposit',
  mortgageCalculatorDepositLabel: 'mortgage-calculator-deposit-label',
  mortgageCalculatorLoan: 'mortgage-calculator-loan',
  mortgageCalculatorLoanLabel: 'mortgage-calculator-loan-label',
  mortgageCalculatorInterest: 'mortgage-calculator-interest-rate',
  calculatorSaleResult: 'calculator-sale-result',
  calculatorRentResult: 'calculator-rent-result',
  calculatorRemortgageResult: 'calculator-remortgage-result',
  borrowButton: 'borrow-button',
} as const;
