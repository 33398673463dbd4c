import { useState } from 'react';

import { getNumberValueFromCurrencyString } from '@/utils/format';

import {
  getDefaultDeposit,
  getDefaultLoan,
  type CalculatorConfig,
  type CalculatorType,
  type TermOption,
} from './calculator-config';
import { getNumberValueFromInterestRate, getUpdatedFinanceFigure } from './calculator-maths';

const MAX_INTEREST_RATE = 15;
/** The most that fits a money field. Pasted digits come without commas, so its length limit lets more through. */
export const MAX_AMOUNT = 999_999_999;

/** What the calculator's fields hold, and the result. The arguments give the starting figures only. */
export function useCalculatorFigures(
  type: CalculatorType,
  startingPrice: number,
  { defaultInterestRate, defaultPercent, defaultTerm }: CalculatorConfig['defaults'],
) {
  const [amounts, setAmounts] = useState({
    price: startingPrice,
    loan: getDefaultLoan(type, startingPrice),
    deposit: getDefaultDeposit(type, startingPrice),
    percentage: defaultPercent,
  });
  const [term, setTerm] = useState<TermOption>(defaultTerm);
  const [rate, setRate] = useState(defaultInterestRate);
  const [rateText, setRateText] = useState(`${defaultInterestRate}%`);

  const changeAmount = (name: 'price' | 'loan' | 'deposit') => (text: string) => {
    const amount = getNumberValueFromCurrencyString(text);
    if (amount > MAX_AMOUNT) return;

    setAmounts((before) => {
      const next = { ...before, [name]: amount };
      const share = (type === 'remortgage' ? next.loan : next.deposit) / next.price;
      return { ...next, percentage: Number.isFinite(share) ? Math.round(share * 100) : 0 };
    });
  };

  function onInterestRateChange(text: string) {
    const typed = getNumberValueFromInterestRate(text);
    const typedRate = Number.parseFloat(typed) || 0;
    if (typedRate > MAX_INTEREST_RATE) return;

    setRate(typedRate);
    setRateText(typed);
  }

  return {
    ...amounts,
    term,
    rateText,
    result: getUpdatedFinanceFigure(type, { ...amounts, years: Number(term.value), rate }),
    onPriceChange: changeAmount('price'),
    onLoanChange: changeAmount('loan'),
    onDepositChange: changeAmount('deposit'),
    onRepaymentTermChange: setTerm,
    onInterestRateChange,
    onInterestRateFocus: () => setRateText(String(rate)),
    onInterestRateBlur: () => setRateText(`${rate}%`),
  };
}

export type CalculatorFigures = ReturnType<typeof useCalculatorFigures>;
