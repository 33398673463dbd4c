import { readAmount } from '@/utils/format';
import { useKeptState } from '@/utils/hooks';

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

type AmountName = 'price' | 'loan' | 'deposit';
type Money = { pounds: number | 'invalid'; text: string };

const toMoney = (pounds: number): Money => ({ pounds, text: String(Math.round(pounds)) });

const toPercentage = (share: number) => (Number.isFinite(share) ? Math.round(share * 100) : 0);

/** What the calculator's fields hold, and the result. The arguments count until the user has typed an amount. */
export function useCalculatorFigures(
  type: CalculatorType,
  startingPrice: number,
  { defaultInterestRate, defaultPercent, defaultTerm }: CalculatorConfig['defaults'],
) {
  const [changed, setAmounts] = useKeptState<Record<AmountName, Money> | undefined>(
    'calculator amounts',
    undefined,
  );
  const amounts = changed ?? {
    price: toMoney(startingPrice),
    loan: toMoney(getDefaultLoan(type, startingPrice)),
    deposit: toMoney(getDefaultDeposit(type, startingPrice)),
  };
  const [percentage, setPercentage] = useKeptState<number | undefined>(
    'calculator percentage',
    defaultPercent,
  );
  const [term, setTerm] = useKeptState<TermOption>('calculator term', defaultTerm);
  const [rate, setRate] = useKeptState('calculator rate', defaultInterestRate);
  const [rateText, setRateText] = useKeptState('calculator rate text', `${defaultInterestRate}%`);

  const changeAmount = (name: AmountName) => (text: string) => {
    const pounds = readAmount(text) ?? 0;
    if (pounds !== 'invalid' && pounds > MAX_AMOUNT) return;

    const next = { ...amounts, [name]: { pounds, text } };
    setAmounts(next);
    const part = type === 'remortgage' ? next.loan.pounds : next.deposit.pounds;
    const whole = next.price.pounds;
    setPercentage(part === 'invalid' || whole === 'invalid' ? undefined : toPercentage(part / whole));
  };

  /** Nothing is worked out from a text that is no amount. */
  function getResult(): number | undefined {
    const price = amounts.price.pounds;
    const loan = amounts.loan.pounds;
    const deposit = amounts.deposit.pounds;
    if (price === 'invalid' || loan === 'invalid' || deposit === 'invalid') return undefined;
    return getUpdatedFinanceFigure(type, { price, loan, deposit, years: Number(term.value), rate });
  }

  function onInterestRateChange(text: string) {
    const typed = getNumberValueFromInterestRate(text);
    const typedRate = Number.parseFloat(typed.replace(',', '.')) || 0;
    if (typedRate > MAX_INTEREST_RATE) return;

    setRate(typedRate);
    setRateText(typed);
  }

  return {
    price: amounts.price.text,
    loan: amounts.loan.text,
    deposit: amounts.deposit.text,
    percentage,
    term,
    rateText,
    result: getResult(),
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
