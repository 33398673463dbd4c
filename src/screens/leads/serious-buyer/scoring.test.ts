import { initialNuskSBFormState, type NuskSBFormState, type ScoringResult } from '@/state/serious-buyer';

import { calculateScoringResults } from './scoring';

const READY: NuskSBFormState = {
  ...initialNuskSBFormState,
  purchaseType: 'first-time-buyer',
  needsToSell: 'no',
  proceedTime: 'asap',
  hasBorrowingEstimate: 'confirmed',
  usingBuyingScheme: 'no',
  badCredit: 'no',
  plansAfterViewing: 'ready-to-go',
  numberOfApplicants: 1,
  annualIncome: 50_000,
  depositAmount: 30_000,
};

const borrows = (quarvoBorrowingMin: number, quarvoBorrowingMax: number) => ({
  quarvoBorrowingMin,
  quarvoBorrowingMax,
});

it.each<[Partial<NuskSBFormState>, Partial<ScoringResult>]>([
  [{}, { score: 90, priority: 'P1', isAffordable: false, ...borrows(250_000, 267_839) }],
  [
    { numberOfApplicants: 2, annualIncomeTwo: 30_000 },
    { isAffordable: true, ...borrows(400_000, 440_000) },
  ],
  [{ numberOfApplicants: 3, annualIncomeTwo: 20_000 }, borrows(350_000, 385_000)],
  [{ numberOfApplicants: 1, annualIncomeTwo: 20_000 }, { quarvoBorrowingMin: 250_000 }],
  [{ depositAmount: 10_000, annualIncome: 40_000 }, borrows(190_000, 200_000)],
  [{ depositAmount: 10_000, annualIncome: 100_000 }, borrows(190_000, 190_000)],
  [{ depositAmount: 50_000, annualIncome: 100_000 }, borrows(500_000, 538_646)],
  [{ annualIncome: 10_000 }, borrows(0, 50_000)],
  [{ depositAmount: 250_000 }, { score: -10, priority: 'P2', isAffordable: true }],
  [{ depositAmount: 200_000 }, { score: 90 }],
  [
    { purchaseType: 'other', needsToSell: 'yes', hasBorrowingEstimate: 'estimated' },
    { score: 45, priority: 'P1' },
  ],
  [
    { purchaseType: 'other', needsToSell: 'yes', hasBorrowingEstimate: 'no' },
    { score: 40, priority: 'P2' },
  ],
  [{ wantsToView: true, saleStage: 'offer-accepted', hasCurrentMortgage: 'yes' }, { score: 110 }],
  [{ proceedTime: 'next-three-months', plansAfterViewing: 'comparison' }, { score: 70 }],
  [{ proceedTime: 'next-six-months', plansAfterViewing: 'early-stages' }, { score: 45 }],
  [{ proceedTime: 'next-twelve-months' }, { score: 60 }],
  [{ proceedTime: 'over-twelve-months' }, { score: -30 }],
  [{ usingBuyingScheme: 'yes' }, { score: -10 }],
  [{ badCredit: 'yes' }, { score: -10 }],
])('for a home at £300,000, %j gives %j', (changes, result) => {
  expect(calculateScoringResults({ ...READY, ...changes }, 300_000)).toMatchObject(result);
});

it('takes a home without a price for one that needs no loan', () => {
  expect(calculateScoringResults(READY, null)).toMatchObject({ score: -10, isAffordable: true });
});
