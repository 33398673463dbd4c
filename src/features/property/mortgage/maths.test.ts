import { getUpdatedFinanceFigure } from './calculator-maths';
import { toRepaymentData } from './repayment-data';
import {
  calculateInterestRateForLtv,
  calculateLtvRatio,
  calculateTotalRepaid,
  isValidNumber,
} from './repayment-maths';

test.each([
  // 61.97 and 46.48 are rounded down, 600.95 to the nearest pound.
  ['mortgage', { price: 800, deposit: 80 }, 61],
  ['remortgage', { loan: 540 }, 46],
  ['rent', { price: 50, deposit: 20 }, 601],
  ['mortgage', { price: 800, deposit: 900 }, 0],
  ['mortgage', { price: 800, rate: 0 }, 0],
  ['remortgage', { loan: 0 }, 0],
  ['rent', { price: 50, deposit: 20, rate: 0 }, 0],
] as const)('%s with %j gives %i', (type, figures, result) => {
  const rest = { price: 0, loan: 0, deposit: 0, years: 1, rate: 6 };
  expect(getUpdatedFinanceFigure(type, { ...rest, ...figures })).toBe(result);
});

test.each([
  [900, 6, 1, 77, 924],
  [900, 6, 2, 39, 936],
  ['900', '0.0', 1, 75, 900],
  [250_000, 0, 40, 520, 250_000],
  [250_000, 4.05, 40, 1052, 504_960],
  [0, 4.05, 25, 0, 0],
  // Rounding down must not make the interest negative, nor an absurd rate the repayment infinite.
  [1000, 0.5, 25, 3, 1000],
  [250_000, 4000, 40, 0, 250_000],
])(
  '£%s at %s percent over %i years is £%i a month, £%i in all',
  (mortgageAmount, interestRate, loanTerm, monthly, total) => {
    const record = toRepaymentData({ homeValue: '300000', mortgageAmount, interestRate, loanTerm });

    expect(record.calculatedMonthlyRepayment).toBe(monthly);
    expect(calculateTotalRepaid(mortgageAmount, interestRate, monthly, loanTerm)).toBe(total);
  },
);

test.each([
  [10_100, 5],
  [9500, 4.97],
  [9000, 4.59],
  [8500, 4.26],
  [8000, 4.21],
  [6001, 3.93],
  [6000, 3.75],
])('a loan of %i on 10000 typically costs %f percent', (loan, rate) => {
  expect(calculateInterestRateForLtv(10_000, loan)).toBe(rate);
});

test.each([
  [0, 900],
  ['', 900],
  ['1000', '0'],
  ['abc', 900],
])('%j and %j have no loan-to-value ratio', (value, loan) => {
  expect(calculateLtvRatio(value, loan)).toBeUndefined();
  expect(calculateInterestRateForLtv(value, loan)).toBe(3.75);
});

test('a number is read whole', () => {
  expect([0, '12.5', ' 4. ', '.5', '-1e3', ' '].filter((value) => !isValidNumber(value))).toEqual([]);
  expect(
    [undefined, null, '', '.', '1,000', '£5', '0x1f', '1e999', Number.NaN].filter(isValidNumber),
  ).toEqual([]);
});
