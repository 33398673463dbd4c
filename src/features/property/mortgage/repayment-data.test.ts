import { storage } from '@/storage';
import { logger } from '@/utils/logger';

import { readRepaymentData, writeRepaymentData } from '.';

const logError = jest.spyOn(logger, 'error').mockImplementation();

beforeEach(() => {
  storage.clearAll();
  logError.mockClear();
});

const FIGURES = { loanTerm: 1, interestRate: '6.0', mortgageAmount: 900, homeValue: '1000' };
const STORED =
  '{"homeValue":"1000","mortgageAmount":900,"interestRate":"6.0","loanTerm":1,"deposit":100,"calculatedMonthlyRepayment":77}';

test('a record keeps typed figures as text, and belongs to one home and one of its owners', () => {
  writeRepaymentData('1', FIGURES, 7);
  expect(storage.getString('repayment-data:user:7:1')).toBe(STORED);
  expect(readRepaymentData('1', 7)).toEqual(JSON.parse(STORED));
  for (const other of [readRepaymentData('2', 7), readRepaymentData('1', 8), readRepaymentData('1')]) {
    expect(other).toBeUndefined();
  }
  expect(logError).not.toHaveBeenCalled();
});

test('a record of an earlier version, or of a user not known yet, counts until the next one', () => {
  writeRepaymentData('1', { ...FIGURES, loanTerm: 2 }, 7);
  writeRepaymentData('1', FIGURES);
  expect(storage.getString('repayment-data-1')).toBe(STORED);
  expect(readRepaymentData('1', 7)).toMatchObject({ loanTerm: 1 });

  writeRepaymentData('1', { ...FIGURES, loanTerm: 3 }, 7);
  expect(readRepaymentData('1', 7)).toMatchObject({ loanTerm: 3 });
  expect(storage.contains('repayment-data-1')).toBe(false);
});

test.each([
  '{"homeValue":',
  'null',
  '7',
  '{}',
  '{"homeValue":1000,"mortgageAmount":"lots","interestRate":6,"loanTerm":1,"calculatedMonthlyRepayment":77}',
])('%s reads as none, and is logged', (text) => {
  storage.set('repayment-data-1', text);

  expect(readRepaymentData('1')).toBeUndefined();
  expect(logError).toHaveBeenCalledTimes(1);
});
