import { storage } from '@/storage';
import { logger } from '@/utils/logger';

import { readRepaymentData, writeRepaymentData } from '.';

const logError = jest.spyOn(logger, 'error').mockImplementation();

beforeEach(() => {
  storage.clearAll();
  logError.mockClear();
});

test('a record keeps typed figures as text, and belongs to one home', () => {
  writeRepaymentData('1', { loanTerm: 1, interestRate: '6.0', mortgageAmount: 900, homeValue: '1000' });

  const stored =
    '{"homeValue":"1000","mortgageAmount":900,"interestRate":"6.0","loanTerm":1,"deposit":100,"calculatedMonthlyRepayment":77}';
  expect(storage.getString('repayment-data-1')).toBe(stored);
  expect(readRepaymentData('1')).toEqual(JSON.parse(stored));
  expect(readRepaymentData('2')).toBeUndefined();
  expect(logError).not.toHaveBeenCalled();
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
